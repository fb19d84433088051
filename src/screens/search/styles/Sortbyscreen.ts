import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const Sortbyscreenstyles = StyleSheet.create({
  head: {
    height: commonLayouts.headerHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: commonLayouts.sideMargin,
  },
  options: { gap: heightPixels(10), padding: commonLayouts.sideMargin },
  option: {
    height: heightPixels(50),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: widthPixels(14),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrey,
    backgroundColor: colors.white,
  },
});
