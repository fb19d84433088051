import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { errorFor } from '@/utils/validation';
import { CustomText } from '../base/CustomText';
import { changeHandler, contentOf, type CustomTextInputProps, ErrorText, wholeText } from './CustomTextInput';
import { GrowingInput } from './GrowingInput';

interface CustomTextInputWithTitleProps extends Omit<CustomTextInputProps, 'textColor'> {
  /** Also identifies the field in the form's error. */
  title: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CustomTextInputWithTitle(props: CustomTextInputWithTitleProps) {
  const { title, error, containerStyle, style, children, ...rest } = props;
  const fieldError = errorFor(error, title);

  return (
    <>
      <View style={[styles.container, containerStyle, fieldError ? styles.wrongBorder : styles.border]}>
        <CustomText style={[styles.title, fieldError && styles.wrongText]}>{title}</CustomText>
        <GrowingInput
          aria-label={title}
          multiline
          scrollEnabled={!wholeText}
          {...rest}
          onChangeText={changeHandler(rest)}
          style={[styles.input, style, wholeText, fieldError ? styles.wrongText : styles.text]}
        >
          {contentOf(rest.value, children)}
        </GrowingInput>
      </View>
      {fieldError && <ErrorText style={styles.errorText}>{fieldError.errorDesc}</ErrorText>}
    </>
  );
}

const numbers = {
  containerMinHeight: heightPixels(56),
  titleFontSize: scaledFont(12),
  titleLineHeight: scaledFont(16),
  inputFontSize: scaledFont(14),
  inputMinHeight: heightPixels(40),
  inputMaxHeight: heightPixels(100),
};

const styles = StyleSheet.create({
  container: {
    backgroundColor: colors.white,
    borderWidth: 1,
    borderRadius: 8,
    minHeight: numbers.containerMinHeight,
    paddingTop: heightPixels(8),
    paddingHorizontal: widthPixels(12),
  },
  border: { borderColor: colors.inputBorderGrey },
  wrongBorder: { borderColor: colors.textError },
  title: {
    fontFamily: fonts.Regular,
    fontSize: numbers.titleFontSize,
    lineHeight: numbers.titleLineHeight,
    color: colors.textBlackLight,
  },
  input: {
    fontFamily: fonts.Regular,
    fontSize: numbers.inputFontSize,
    minHeight: numbers.inputMinHeight,
    maxHeight: numbers.inputMaxHeight,
    paddingHorizontal: 0,
    paddingVertical: heightPixels(8),
  },
  text: { color: colors.black },
  wrongText: { color: colors.textError },
  errorText: { marginHorizontal: commonLayouts.sideMargin },
});

/** @public */
export { numbers as CustomTextInputWithTitlestaticNumber, styles as CustomTextInputWithTitlestyles };
