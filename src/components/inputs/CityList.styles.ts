import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, scaledFont } from '@/theme/scaling';

export const CityListstyles = StyleSheet.create({
  button: {
    width: '100%',
    flexDirection: 'row',
    paddingHorizontal: heightPixels(10),
    paddingVertical: heightPixels(7),
  },
  text: { flex: 1, fontSize: scaledFont(18), color: colors.darkBlue },
});
