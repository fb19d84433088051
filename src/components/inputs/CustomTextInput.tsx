import type { ReactNode, Ref } from 'react';
import { type KeyboardTypeOptions, Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { latinDigits, typedAmount } from '@/utils/text';
import type { FieldError } from '@/utils/validation';
import { webFocus } from '../base/browserStyles';
import { CustomText } from '../base/CustomText';

export interface CustomTextInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** Any error object marks the field as invalid. */
  error?: FieldError | null;
  /** Shown in the field while there is no value. */
  children?: ReactNode;
}

export const CustomTextInput = ({ error, style, children, ...rest }: CustomTextInputProps) => (
  <>
    <TextInput
      allowFontScaling={false}
      {...rest}
      scrollEnabled={!wholeText}
      numberOfLines={wholeText ? undefined : rest.numberOfLines}
      onChangeText={changeHandler(rest)}
      placeholderTextColor={colors.placeholder}
      style={[
        styles.input,
        webFocus,
        style,
        wholeText,
        error ? styles.invalid : [styles.valid, rest.editable === false && styles.readOnly],
      ]}
    >
      {contentOf(rest.value, children)}
    </TextInput>
    {error && <ErrorText>{error.errorDesc}</ErrorText>}
  </>
);

/** iOS scrolls the page to a multiline field only if the field can't scroll itself, so it must show its whole text. */
export const wholeText = Platform.OS === 'ios' && { maxHeight: undefined };

const readers: Partial<Record<KeyboardTypeOptions, (text: string) => string>> = {
  'number-pad': latinDigits,
  'phone-pad': latinDigits,
  'decimal-pad': typedAmount,
  numeric: typedAmount,
};

/** Normalizes the digits and separators that a number keyboard types. */
export function changeHandler({ keyboardType = 'default', onChangeText }: TextInputProps) {
  const read = readers[keyboardType];
  return read && onChangeText ? (text: string) => onChangeText(read(text)) : onChangeText;
}

/** Children replace a missing value. A browser's input can't have children. */
export const contentOf = (value: string | undefined, children: ReactNode) =>
  Platform.OS === 'web' || value != null ? undefined : children;

export const ErrorText = ({ style, children }: { style?: object; children: string }) =>
  !!children && (
    <CustomText role="alert" style={[styles.errorText, style]}>
      {children}
    </CustomText>
  );

const numbers = { fontSize: scaledFont(14), errorFontSize: scaledFont(12), minHeight: heightPixels(56) };

/** Also for buttons that look like an input. */
export const inputBox = {
  borderWidth: 1,
  borderRadius: 8,
  borderColor: colors.inputBorderGrey,
  minHeight: numbers.minHeight,
  paddingHorizontal: widthPixels(12),
};

const styles = StyleSheet.create({
  input: {
    fontFamily: fonts.Regular,
    fontSize: numbers.fontSize,
    ...inputBox,
  },
  valid: { borderColor: colors.inputBorderGrey, color: colors.darkBlue },
  readOnly: { color: colors.placeholder },
  invalid: { borderColor: colors.textError, color: colors.textError },
  errorText: { fontFamily: fonts.Regular, fontSize: numbers.errorFontSize, color: colors.textError },
});

/** @public */
export { numbers as CustomTextInputstaticNumber, styles as CustomTextInputstyles };
