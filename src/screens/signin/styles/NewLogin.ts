import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, screenHeight, widthPixels } from '@/theme/scaling';

export const NewLoginstaticNumbers = {
  rbSheetOpenDuration: 250,
  mobileLength: 10,
  actionSheetHeight: screenHeight / 2,
  logo: widthPixels(102),
  button: { width: widthPixels(328), height: heightPixels(50) },
  arrow: widthPixels(20),
};

/** The pages before the home: frame, fields and buttons. */
export const NewLoginstyles = StyleSheet.create({
  content: {
    alignItems: 'center',
    minHeight: heightPixels(502),
    paddingTop: heightPixels(45),
    paddingBottom: heightPixels(24),
  },
  back: { position: 'absolute', top: heightPixels(16), left: commonLayouts.sideMargin },
  title: {
    marginTop: heightPixels(20),
    fontFamily: fonts.SemiBold,
    fontSize: scaledFont(18),
    textAlign: 'center',
    color: colors.darkBlue,
  },
  text: {
    maxWidth: widthPixels(296),
    marginTop: heightPixels(6),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(14),
    lineHeight: scaledFont(21),
    textAlign: 'center',
    color: colors.cyanBlue,
  },
  form: { width: NewLoginstaticNumbers.button.width, marginTop: heightPixels(28) },
  fields: { gap: heightPixels(12) },
  fieldBox: { gap: heightPixels(4) },
  field: { minHeight: heightPixels(60), backgroundColor: colors.white },
  error: {
    marginTop: heightPixels(6),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(12),
    color: colors.textError,
  },
  button: { ...NewLoginstaticNumbers.button, marginTop: heightPixels(24) },
  secondButton: { marginTop: heightPixels(16) },
  buttonText: { letterSpacing: 0.5, fontFamily: fonts.Medium },
  arrow: { marginLeft: widthPixels(10) },
  link: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, marginTop: heightPixels(4) },
  linkText: { fontFamily: fonts.Regular, fontSize: scaledFont(14), color: colors.black },
  subHeading: {
    marginBottom: heightPixels(12),
    fontFamily: fonts.Medium,
    fontSize: scaledFont(20),
    color: colors.containsBlue,
  },
  hints: { gap: heightPixels(4), marginTop: heightPixels(16), marginRight: -commonLayouts.sideMargin },
  hint: { fontFamily: fonts.Regular, fontSize: scaledFont(12), color: colors.textBlackLight },
  version: {
    paddingVertical: heightPixels(14),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(14),
    textAlign: 'center',
    color: colors.cyanBlue,
  },
});
