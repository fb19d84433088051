import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont } from '@/theme/scaling';

export const CityListstyles = StyleSheet.create({
  button: { width: '100%', paddingHorizontal: commonLayouts.sideMargin, paddingVertical: heightPixels(11) },
  text: { fontSize: scaledFont(15), lineHeight: scaledFont(22), color: colors.darkBlue },
});
