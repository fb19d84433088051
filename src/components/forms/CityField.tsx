import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { type Form, type TextFieldName, useFieldError, useFormValue } from '@/hooks/useForm';
import type { CityRecord } from '@/services/product';
import { colors } from '@/theme/colors';
import { heightPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { CitySheet } from '../inputs/CitySheet';
import { ErrorText, inputBox } from '../inputs/CustomTextInput';
import type { SheetHandle } from '../overlays/Sheet';
import { FieldLabel } from './FormField';

interface CityFieldProps<Values extends object> {
  form: Form<Values>;
  /** The value that holds the city's name. */
  name: TextFieldName<Values>;
  title: string;
  /** What a picked city changes in the form. */
  valuesOf: (city: CityRecord) => Partial<Values>;
}

/** Looks like a text input, but opens the city search. */
export function CityField<Values extends object>({ form, name, title, valuesOf }: CityFieldProps<Values>) {
  const sheet = useRef<SheetHandle>(null);
  const city = useFormValue(form, name) as string;
  const error = useFieldError(form, title);

  const onCitySelect = (picked: CityRecord) => {
    form.clearError();
    form.set(valuesOf(picked));
  };

  return (
    <View style={styles.field}>
      <FieldLabel title={title} />
      <Touch
        label={city ? `${title}: ${city}` : title}
        style={[styles.box, error && styles.wrong]}
        onPress={() => sheet.current?.open()}
      >
        <CustomText
          size={14}
          weight="Regular"
          color={error ? colors.textError : city ? colors.darkBlue : colors.placeholder}
        >
          {city || title}
        </CustomText>
      </Touch>
      {error && <ErrorText>{error.errorDesc}</ErrorText>}
      <CitySheet ref={sheet} onCitySelect={onCitySelect} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: heightPixels(4) },
  box: { ...inputBox, justifyContent: 'center' },
  wrong: { borderColor: colors.textError },
});
