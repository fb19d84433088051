import { View } from 'react-native';

import { ErrorText } from '@/components/inputs/CustomTextInput';
import { DropDown } from '@/components/inputs/DropDown';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { type Form, useFieldError, useFormValue } from '@/hooks/useForm';
import { useRead } from '@/hooks/useRead';
import { useAppDispatch, useAppSelector } from '@/state';
import * as product from '@/state/product/slice';
import { sameId } from '@/utils/records';
import { AddnewproductstaticNumbers as numbers, Addnewprductstyles as styles } from '../../styles/AddNewProduct';
import { type BasicDetails, titles } from '../basicDetails';
import { DetailsHeading } from './DetailsHeading';

interface DetailsProps {
  details: Form<BasicDetails>;
}

export function CategoryFields({ details }: DetailsProps) {
  const catalogId = useFormValue(details, 'catalogId');
  return catalogId > 0 ? (
    <CatalogCategories details={details} catalogId={catalogId} />
  ) : (
    <FeaturedCategory details={details} />
  );
}

function FeaturedCategory({ details }: DetailsProps) {
  const rows = useAppSelector(state => state.postbyreqReducer.catResponse);
  return <CategoryField details={details} name="category" options={rows.map(row => option(row.id, row.text))} />;
}

function CatalogCategories({ details, catalogId }: DetailsProps & { catalogId: number }) {
  const dispatch = useAppDispatch();
  const categoryId = useFormValue(details, 'catalogCategory');
  const categories = useAppSelector(state => state.productReducer.sellerCategory);
  const privateCategories = useAppSelector(
    state => state.productReducer.sellerPrivateCategoryDetail.private_cat_details,
  );
  const readCategories = useRead();
  const readPrivate = useRead();

  // Each list is emptied first, so that another catalogue's or category's rows can't be picked meanwhile.
  useFocusLoad(
    () => {
      dispatch(product.setSellerCategory([]));
      readCategories.start(product.getSellerCategory(catalogId), ignoreResult);
    },
    readCategories.cancel,
    catalogId,
  );
  useFocusLoad(
    () => {
      dispatch(product.setSellerPrivateCategory({}));
      if (categoryId > 0) readPrivate.start(product.getSellerPrivateCategory(catalogId, categoryId), ignoreResult);
    },
    readPrivate.cancel,
    `${catalogId} ${categoryId}`,
  );

  return (
    <>
      <CategoryField
        details={details}
        name="catalogCategory"
        options={categories.map(row => option(row.cat_id, row.cat_name))}
        resets={noPrivateCategory}
      />
      <CategoryField
        details={details}
        name="privateCategory"
        options={privateCategories?.map(row => option(row.p_cat_id, row.p_cat_name)) ?? []}
      />
    </>
  );
}

const ignoreResult = () => {};
const noPrivateCategory = { privateCategory: 0 };
const option = (value: number, label: string) => ({ value, label });

interface CategoryFieldProps extends DetailsProps {
  name: 'category' | 'catalogCategory' | 'privateCategory';
  options: ReturnType<typeof option>[];
  /** Applied when another option is picked. */
  resets?: Partial<BasicDetails>;
}

function CategoryField({ details, name, options, resets }: CategoryFieldProps) {
  const isPrivate = name === 'privateCategory';
  const title = isPrivate ? titles.privateCategory : titles.category;
  const id = useFormValue(details, name);
  const error = useFieldError(details, title);
  const errorText = error && <ErrorText>{error.errorDesc}</ErrorText>;
  if (isPrivate && options.length === 0) return errorText;

  const onChange = ({ value }: { value: number }) => {
    if (error) details.clearError();
    if (!sameId(value, id)) details.set({ ...resets, [name]: value });
  };

  return (
    <View style={styles.field}>
      <DetailsHeading isField heading={isPrivate ? 'Select Private Category *' : 'Select Category *'} />
      <DropDown
        placeholder={isPrivate ? 'Select Private Category' : 'Select Category'}
        data={options}
        value={options.find(({ value }) => sameId(value, id))?.value}
        isInvalid={!!error}
        maxHeight={numbers.dropDownMaxHeight}
        onChange={onChange}
      />
      {errorText}
    </View>
  );
}
