import { StyleSheet } from 'react-native';

import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const PbrBySellerstaticNumber = { numberLine: 1, imageSize: widthPixels(32) };

export const PbrBySellerstyles = StyleSheet.create({
  band: { height: heightPixels(70) },
  row: {
    flexDirection: 'row',
    gap: widthPixels(12),
    paddingHorizontal: commonLayouts.sideMargin,
    paddingVertical: heightPixels(14),
  },
  lines: { flex: 1, gap: heightPixels(2) },
  line: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  shrinking: { flexShrink: 1 },
  atEnd: { marginLeft: 'auto' },
});
