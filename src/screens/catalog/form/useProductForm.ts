import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { Source } from '@/constants/options';
import { useForm } from '@/hooks/useForm';
import { useRequest } from '@/hooks/useRequest';
import type { ScreenParams } from '@/navigation/routes';
import { alert } from '@/platform/dialogs';
import type { CustomFieldForm, ProductKey } from '@/services/product';
import { useAppDispatch } from '@/state';
import * as product from '@/state/product/slice';
import { clearCatResponse } from '@/state/requirement/slice';
import { clearSearchData } from '@/state/search/slice';
import { reportFailure } from '@/state/worker';
import {
  type BasicDetails,
  basicDetailsBody,
  basicDetailsError,
  detailsOf,
  emptyDetails,
  fieldCategoryOf,
} from './basicDetails';
import {
  type Answers,
  customFieldsBody,
  type FieldLists,
  fieldListsOf,
  missingAnswer,
  startingAnswers,
} from './customFields';
import { useProductType } from './useProductType';
import { useStoredProduct } from './useStoredProduct';

export const steps = { basicDetail: 0, pricing: 2, specification: 3 };

type AddNewProductScreenParams = NonNullable<ScreenParams['AddNewProductScreen']>;

const clears = [
  product.clearBasicResponse,
  product.clearAvailbilityResponse,
  product.clearCustomFieldResponse,
  product.clearPostCustomFieldResponse,
  product.cleartGetProductDetailResponse,
  clearSearchData,
  clearCatResponse,
];

/** The three steps of adding or editing a product. Each acts only on the responses to its own requests. */
export function useProductForm(params: AddNewProductScreenParams, onSaved: () => void) {
  const dispatch = useAppDispatch();
  const isEditing = params.from === 'list';
  const startSource = params.isCatalog ? Source.catalog : Source.featuredProduct;
  const details = useForm<BasicDetails>({ ...emptyDetails, source: startSource, catalogId: params.catalogId ?? 0 });
  const answers = useForm<Answers>({});
  const request = useRequest();
  const [step, setStep] = useState(steps.basicDetail);
  const [savedKey, setSavedKey] = useState<Required<ProductKey>>();
  const [fields, setFields] = useState<{ category: number; lists: FieldLists }>();

  useEffect(() => {
    const clear = () => clears.forEach(action => dispatch(action()));
    clear();
    return clear;
  }, [dispatch]);

  /** Resolves to false if the request fails. Only a stored category can do without a pricing section. */
  const fetchFields = async (category: number, { product_id, source = '' }: ProductKey, isStored: boolean) => {
    const result = await request.send<CustomFieldForm>(product.getCustomFieldResponse(category, product_id, source));
    if (result.status !== 'success' && result.status !== 'noData') return false;
    const form = result.status === 'success' ? result.response.data : {};
    if (!isStored && !form.Price_And_Quantity) {
      if (result.status === 'noData') dispatch(reportFailure(result.response));
      return false;
    }
    const lists = fieldListsOf(form);
    answers.set(startingAnswers(lists, answers.getValues(), isEditing));
    setFields({ category, lists });
    return true;
  };

  const editedKey = { product_id: params.productId ?? '', source: params.source || startSource };
  const stored = useStoredProduct(isEditing ? editedKey : undefined, row => {
    details.set(detailsOf(row));
    const category = fieldCategoryOf(details.getValues());
    if (category > 0) void fetchFields(category, row, true);
  });

  const type = useProductType(details, {
    isStored: isEditing || !!savedKey,
    isUnknown: stored.isMissing,
    onChanged: () => setStep(steps.basicDetail),
  });

  const saveBasicDetails = async () => {
    if (type.lacksCatalog) return type.openSheet();
    const values = details.getValues();
    const error = basicDetailsError(values);
    if (error) return details.setError(error);

    const body = basicDetailsBody(values, stored.product);
    const id = (stored.product ?? savedKey)?.product_id;
    const { status, response } = await request.send<ProductKey>(product.addProductBasicDetailsRequest(body, id));
    if (status !== 'success') return;
    const key = { product_id: response.data.product_id, source: response.data.source || body.source };
    setSavedKey(key);

    const category = fieldCategoryOf(values);
    const isStored = !!stored.product && category === fieldCategoryOf({ ...values, ...detailsOf(stored.product) });
    const hasFields = (isEditing && fields?.category === category) || (await fetchFields(category, key, isStored));
    if (hasFields) setStep(steps.pricing);
  };

  const saveCustomFields = async () => {
    if (!fields || !savedKey) return;
    const { pricing, specifications, trade } = fields.lists;
    const isPricing = step === steps.pricing;
    const missing = missingAnswer(isPricing ? pricing : [...specifications, ...trade], answers.getValues(), isPricing);
    if (missing) return alert(missing);
    if (isPricing) return setStep(steps.specification);

    const body = customFieldsBody(fields.lists, answers.getValues());
    const post = product.postCustomFieldResponse(fields.category, savedKey.product_id, savedKey.source, body);
    if ((await request.send(post)).status === 'success') onSaved();
  };

  const nextPress = () => {
    // The loader doesn't block typing, and text typed during a save would never be sent.
    Keyboard.dismiss();
    void (step === steps.basicDetail ? saveBasicDetails() : saveCustomFields());
  };

  return {
    step,
    details,
    answers,
    lists: fields?.lists,
    stored,
    type,
    isPending: request.isPending,
    nextPress,
    previousPress: () => setStep(step === steps.specification ? steps.pricing : steps.basicDetail),
  };
}
