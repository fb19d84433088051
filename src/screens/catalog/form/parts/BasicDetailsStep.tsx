import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { NameSuggestionList } from '@/components/forms/NameSuggestionList';
import { CustomTextInputWithTitle } from '@/components/inputs/CustomTextInputWithTitle';
import { type Form, useFieldError, useFormValue } from '@/hooks/useForm';
import { productNames, useNameSuggestions } from '@/hooks/useNameSuggestions';
import { useAppDispatch } from '@/state';
import { clearCatResponse } from '@/state/requirement/slice';
import { Addnewprductstyles as styles } from '../../styles/AddNewProduct';
import { type BasicDetails, titles } from '../basicDetails';
import { useCategoryLookup } from '../useCategoryLookup';
import { CategoryFields } from './CategoryFields';
import { DetailsHeading } from './DetailsHeading';
import { ProductImage } from './ProductImage';
import { Button } from './StepButtons';

interface DetailsProps {
  details: Form<BasicDetails>;
}

export function BasicDetailsStep({ details, onPress }: DetailsProps & { onPress: () => void }) {
  const scroll = useRef<ScrollView>(null);
  const save = () => {
    onPress();
    // The button is at the bottom, where the first fields' errors are out of sight.
    const { errorOnTitle } = details.getError();
    if (errorOnTitle && errorOnTitle !== titles.image) scroll.current?.scrollTo({ y: 0 });
  };

  return (
    <CustomScrollView ref={scroll} contentContainerStyle={styles.step}>
      <DetailsHeading heading="Basic Details" />
      <NameField details={details} />
      <TextField details={details} name="description" multiline />
      <TextField details={details} name="code" />
      <CategoryFields details={details} />
      <TextField details={details} name="brand" />
      <ProductImage details={details} />
      <Button onPress={save} />
    </CustomScrollView>
  );
}

interface TextFieldProps extends DetailsProps {
  name: 'name' | 'description' | 'code' | 'brand';
  multiline?: boolean;
  onTyped?: (text: string) => void;
  onBlur?: () => void;
}

function TextField({ details, name, multiline = false, onTyped, onBlur }: TextFieldProps) {
  const value = useFormValue(details, name);
  const error = useFieldError(details, titles[name]);
  const onChangeText = (text: string) => {
    if (error) details.clearError();
    details.set({ [name]: text });
    onTyped?.(text);
  };

  return (
    <View>
      <CustomTextInputWithTitle
        title={titles[name]}
        value={value}
        error={error}
        multiline={multiline}
        returnKeyType={multiline ? undefined : 'done'}
        onChangeText={onChangeText}
        onBlur={onBlur}
      />
    </View>
  );
}

/** A featured product's category list follows from its name. */
function NameField({ details }: DetailsProps) {
  const dispatch = useAppDispatch();
  const isFeatured = useFormValue(details, 'catalogId') === 0;
  const suggestions = useNameSuggestions(productNames);
  const lookUpCategories = useCategoryLookup(details);

  const clearCategories = () => {
    dispatch(clearCatResponse());
    details.set({ category: 0 });
  };

  const onTyped = (text: string) => {
    if (!isFeatured) return;
    clearCategories();
    suggestions.update(text);
  };

  const onPick = (name: string) => {
    if (details.getError().errorOnTitle === titles.name) details.clearError();
    details.set({ name });
    clearCategories();
    suggestions.pick(name);
  };

  return (
    <View>
      <TextField details={details} name="name" onTyped={onTyped} onBlur={isFeatured ? lookUpCategories : undefined} />
      {isFeatured && <NameSuggestionList entries={suggestions.entries} onPick={onPick} />}
    </View>
  );
}
