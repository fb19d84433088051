import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { ErrorText } from '@/components/inputs/CustomTextInput';
import { DropDown } from '@/components/inputs/DropDown';
import { type Form, useFieldError, useFormValue } from '@/hooks/useForm';
import { type Load, useLoad } from '@/hooks/useLoad';
import { useAppSelector } from '@/state';
import * as product from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { sameId } from '@/utils/records';
import { AddnewproductstaticNumbers as numbers, Addnewprductstyles as styles } from '../../styles/AddNewProduct';
import { type BasicDetails, titles } from '../basicDetails';
import { useCategoryLookup } from '../useCategoryLookup';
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
  const options = rows.map(row => option(row.id, row.text));
  const lookUpCategories = useCategoryLookup(details);
  return <CategoryField details={details} name="category" options={options} onOpen={lookUpCategories} />;
}

interface CatalogProps extends DetailsProps {
  catalogId: number;
}

function CatalogCategories({ details, catalogId }: CatalogProps) {
  const categoryId = useFormValue(details, 'catalogCategory');
  const rows = useAppSelector(state => state.productReducer.sellerCategory);
  const load = useLoad({
    request: () => product.getSellerCategory(catalogId),
    clear: () => product.setSellerCategory([]),
    key: catalogId,
  });
  const options = rows.map(row => option(row.cat_id, row.cat_name));

  return (
    <>
      <CategoryField
        details={details}
        name="catalogCategory"
        options={options}
        load={load}
        resets={noPrivateCategory}
      />
      {categoryId > 0 && <PrivateCategories details={details} catalogId={catalogId} categoryId={categoryId} />}
    </>
  );
}

function PrivateCategories({ details, catalogId, categoryId }: CatalogProps & { categoryId: number }) {
  const rows = useAppSelector(state => state.productReducer.sellerPrivateCategoryDetail.private_cat_details);
  const load = useLoad({
    request: () => product.getSellerPrivateCategory(catalogId, categoryId),
    clear: () => product.setSellerPrivateCategory({}),
    key: `${catalogId} ${categoryId}`,
  });
  const options = rows?.map(row => option(row.p_cat_id, row.p_cat_name)) ?? [];
  return <CategoryField details={details} name="privateCategory" options={options} load={load} />;
}

const noPrivateCategory = { privateCategory: 0 };
const option = (value: number, label: string) => ({ value, label });

interface CategoryFieldProps extends DetailsProps {
  name: 'category' | 'catalogCategory' | 'privateCategory';
  options: ReturnType<typeof option>[];
  /** The request for the options. */
  load?: Load;
  /** Applied when another option is picked. */
  resets?: Partial<BasicDetails>;
  onOpen?: () => void;
}

function CategoryField({ details, name, options, load, resets, onOpen }: CategoryFieldProps) {
  const isPrivate = name === 'privateCategory';
  const title = isPrivate ? titles.privateCategory : titles.category;
  const id = useFormValue(details, name);
  const error = useFieldError(details, title);
  const errorText = error && <ErrorText>{error.errorDesc}</ErrorText>;
  const hasFailed = load?.status === 'failed';
  if (isPrivate && options.length === 0 && !hasFailed) return errorText;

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
        onOpen={onOpen}
        onChange={onChange}
      />
      {errorText}
      {hasFailed && <Retry onPress={load.reload} />}
    </View>
  );
}

const Retry = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.retry}>
    <ErrorText>Something went wrong!</ErrorText>
    <Touch hitSlop={12} onPress={onPress}>
      <CustomText size={13} weight="Medium" color={colors.containsBlue}>
        Retry
      </CustomText>
    </Touch>
  </View>
);
