import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { errorFor, type FieldError } from '@/utils/validation';
import { CustomText } from '../base/CustomText';
import { CustomTextInput } from './CustomTextInput';

const lines = [
  { placeholder: 'firstLine', value: 'value1', change: 'onChangeText1' },
  { placeholder: 'secondLine', value: 'value2', change: 'onChangeText2' },
  { placeholder: 'thirdLine', value: 'value3', change: 'onChangeText3', keyboardType: 'numeric', maxLength: 6 },
  { placeholder: 'forthLine', value: 'value4', change: 'onChangeText4' },
] as const;
type Line = (typeof lines)[number];

interface TitleAddressProps
  extends Partial<Record<Line['value'], string>>, Partial<Record<Line['change'], (text: string) => void>> {
  /** The placeholders also identify the fields in the form's error. */
  titleAndSubTitle: { title: string; subTitle: Record<Line['placeholder'], string> };
  error?: FieldError | null;
}

export function TitleAddress(props: TitleAddressProps) {
  const { title, subTitle } = props.titleAndSubTitle;

  return (
    <>
      <CustomText style={styles.title}>{title}</CustomText>
      {lines.map(({ placeholder, value, change, ...field }) => (
        <View key={value} style={styles.field}>
          <CustomTextInput
            {...field}
            placeholder={subTitle[placeholder]}
            value={props[value]}
            onChangeText={props[change]}
            error={errorFor(props.error, subTitle[placeholder])}
            style={styles.input}
          />
        </View>
      ))}
    </>
  );
}

const numbers = {
  titleFontSize: scaledFont(12),
  input: { height: heightPixels(56), width: widthPixels(327), borderWidth: heightPixels(1) },
  gap: heightPixels(16),
};

const styles = StyleSheet.create({
  title: { fontFamily: fonts.Medium, fontSize: numbers.titleFontSize, color: colors.placeholder },
  field: { marginBottom: numbers.gap },
  input: { ...numbers.input, borderRadius: 8 },
});

/** @public */
export { numbers as TitleAddressstaticNumber, styles as TitleAddressstyles };
