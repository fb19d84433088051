import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { SuccessScreenFromTitle } from '@/constants/options';
import { useAppStore } from '@/state';
import { setError } from '@/state/api/slice';
import { clearIncompletePbr } from '@/state/home/slice';
import { clearCatResponse, clearFinalPostByResponse, requestPostByReqSingle } from '@/state/requirement/slice';
import { clearSearchData } from '@/state/search/slice';
import { showGenericError } from '@/state/worker';
import { quantityError } from '@/utils/validation';
import { productNames, useNameSuggestions } from './useNameSuggestions';
import { useRequest } from './useRequest';

const emptyForm = { productName: '', quantity: '', unit: '' };
type Values = typeof emptyForm;

const firstError = ({ productName, quantity, unit }: Values): Partial<Values> | undefined =>
  productName.trim() ? quantityError(quantity, unit) : { productName: 'Please enter product name' };

interface RequirementFormOptions {
  /** Receives the params of the success page. Not called if the screen has lost focus by then. */
  onPosted: (params: { from: string; msg: string; keyword: string }) => void;
  /** Called as the request goes out. */
  onSubmit?: () => void;
}

/** The fields, validation and request of a buy requirement. The caller renders them. */
export function useRequirementForm({ onPosted, onSubmit }: RequirementFormOptions) {
  const navigation = useNavigation();
  const { dispatch, getState } = useAppStore();
  const { send, isPending } = useRequest();
  const suggestions = useNameSuggestions(productNames);
  const [values, setValues] = useState(emptyForm);
  const [errors, setErrors] = useState(emptyForm);

  const setField = (field: keyof Values, value: string) => {
    setValues(current => ({ ...current, [field]: value }));
    setErrors(current => ({ ...current, [field]: '' }));
  };

  const singleRequest = async () => {
    const { productName, quantity, unit } = values;
    const mobile = getState().authReducer.profileData?.default_mobile;
    const posting = send(requestPostByReqSingle({ product_name: productName.trim(), quantity, unit, mobile }));
    onSubmit?.();
    const { status, response } = await posting;
    if (status !== 'success') return;
    if (response.data == null) return void dispatch(response.msg ? setError(response.msg) : showGenericError());

    // The next requirement may have been typed meanwhile.
    setValues(current => (current === values ? emptyForm : current));
    dispatch(clearFinalPostByResponse());
    // The focused screen may be using the suggestions and categories by now.
    const isFocused = navigation.isFocused();
    if (isFocused) [clearSearchData(), clearCatResponse()].forEach(dispatch);
    dispatch(clearIncompletePbr());
    if (isFocused) onPosted({ from: SuccessScreenFromTitle.Pbr, msg: response.msg, keyword: productName });
  };

  return {
    values,
    /** An error stays until its own field changes. */
    errors,
    /** For `NameSuggestionList`, with `pickSuggestion`. */
    suggestions: suggestions.entries,
    isPending,
    getProduct: (text: string) => {
      setField('productName', text);
      [clearSearchData(), clearCatResponse()].forEach(dispatch);
      suggestions.update(text);
    },
    pickSuggestion: (name: string) => {
      setField('productName', name);
      suggestions.pick(name);
    },
    setQuantity: (quantity: string) => setField('quantity', quantity),
    setUnit: (unit: string) => setField('unit', unit),
    submit: () => {
      if (isPending) return;
      const error = firstError(values);
      if (error) setErrors(current => ({ ...current, ...error }));
      else void singleRequest();
    },
  };
}
