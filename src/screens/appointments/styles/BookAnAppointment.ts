import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const BookAnAppointmentstyles = StyleSheet.create({
  content: { flexGrow: 1, gap: heightPixels(14), paddingTop: heightPixels(16) },
  heading: { marginHorizontal: commonLayouts.sideMargin },
  panel: {
    flexGrow: 1,
    gap: heightPixels(14),
    padding: commonLayouts.sideMargin,
    backgroundColor: colors.backgraundColorCateogry,
  },
  divider: { backgroundColor: colors.borderGrey },
  description: { minHeight: heightPixels(86), paddingVertical: heightPixels(12), backgroundColor: colors.white },
  placeholder: { flex: 1, gap: heightPixels(16), padding: commonLayouts.sideMargin, overflow: 'hidden' },
  squares: { flexDirection: 'row', justifyContent: 'space-between' },
  square: { width: widthPixels(158), height: widthPixels(158) },
  strip: { width: '100%', height: heightPixels(60) },
  block: { width: '100%', height: heightPixels(86) },
});
