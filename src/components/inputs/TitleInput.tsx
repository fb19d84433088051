import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { errorFor, type FieldError } from '@/utils/validation';
import { CustomText } from '../base/CustomText';
import { CustomTextInput } from './CustomTextInput';

interface TitleInputProps {
  title: string;
  value?: string;
  onChangeText?: (text: string) => void;
  maxLength?: number;
  error?: FieldError | null;
}

export const TitleInput = ({ title, error, value, onChangeText, maxLength }: TitleInputProps) => (
  <View style={styles.container}>
    <CustomText style={styles.title}>{title}</CustomText>
    <CustomTextInput
      aria-label={title}
      value={value}
      onChangeText={onChangeText}
      maxLength={maxLength}
      error={errorFor(error, title)}
      style={styles.input}
    />
  </View>
);

const numbers = {
  titleFontSize: scaledFont(12),
  input: { height: heightPixels(50), width: widthPixels(328), borderWidth: heightPixels(1) },
  gap: heightPixels(16),
};

const styles = StyleSheet.create({
  container: { marginBottom: numbers.gap },
  title: { fontFamily: fonts.Medium, fontSize: numbers.titleFontSize, color: colors.headingtext },
  input: { ...numbers.input, minHeight: numbers.input.height, borderRadius: 8 },
});

/** @public */
export { numbers as TitleInputstaticNumber, styles as TitleInputstyles };
