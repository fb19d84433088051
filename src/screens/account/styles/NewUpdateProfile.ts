import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const NewUpdateProfilestaticNumber = {
  nameMaxLenght: 15,
  phoneMaxLength: 13,
  HEADER_HEIGHT: heightPixels(84),
  STICKY_HEIGHT: heightPixels(56),
};
const { HEADER_HEIGHT, STICKY_HEIGHT } = NewUpdateProfilestaticNumber;

export const NewUpdateProfilestyles = StyleSheet.create({
  content: { paddingBottom: 100 },
  header: { paddingHorizontal: commonLayouts.sideMargin, backgroundColor: colors.white },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    height: HEADER_HEIGHT - STICKY_HEIGHT,
    marginTop: heightPixels(30),
  },
  tabs: { height: STICKY_HEIGHT + 20, alignItems: 'center' },
  tab: { height: heightPixels(37) },
  selectedTab: { backgroundColor: `${colors.tabFocusYellow}14` },
  divider: { width: '90%', alignSelf: 'center', marginTop: heightPixels(8) },
  sections: { paddingHorizontal: commonLayouts.sideMargin },
  fields: { gap: heightPixels(14), paddingBottom: heightPixels(20) },
});
