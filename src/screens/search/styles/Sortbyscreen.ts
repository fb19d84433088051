import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const Sortbyscreenstyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  head: {
    height: commonLayouts.headerHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: commonLayouts.sideMargin,
  },
  title: { fontFamily: fonts.SemiBold, fontSize: scaledFont(18), color: colors.darkBlue },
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
  name: { fontFamily: fonts.Regular, fontSize: scaledFont(14), color: colors.placeholder },
  chosenName: { fontFamily: fonts.SemiBold, color: colors.BlueWhole },
});
