import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const category_tag = colors.tagOrange;

export const Newcollectionstyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    height: heightPixels(112),
    paddingHorizontal: commonLayouts.sideMargin,
  },
  picture: { width: widthPixels(70), height: widthPixels(70), borderRadius: 4 },
  details: { flex: 1, justifyContent: 'space-between', minHeight: heightPixels(70) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: widthPixels(8) },
  name: { flex: 1 },
  price: { flexShrink: 1 },
  categoryTag: { alignSelf: 'flex-start', marginLeft: 0 },
  tagText: { fontSize: scaledFont(12), lineHeight: scaledFont(20) },
});
