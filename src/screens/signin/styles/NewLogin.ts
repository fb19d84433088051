import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenHeight } from '@/theme/scaling';

export const NewLoginstaticNumbers = {
  rbSheetOpenDuration: 250,
  mobileLength: 10,
  actionSheetHeight: screenHeight / 2,
};

/** The fields of the sign-in screens. */
export const NewLoginstyles = StyleSheet.create({
  fields: { gap: heightPixels(12) },
  fieldBox: { gap: heightPixels(4) },
  field: { minHeight: heightPixels(60), backgroundColor: colors.white },
  error: { marginTop: heightPixels(6) },
  link: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, marginTop: heightPixels(4) },
  subHeading: { marginBottom: heightPixels(12) },
  hints: { gap: heightPixels(4), marginTop: heightPixels(16), marginRight: -commonLayouts.sideMargin },
});
