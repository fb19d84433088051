import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

export const tagcolor = colors.tagHexGreen;

export const Planscreenstyles = StyleSheet.create({
  content: { gap: heightPixels(14), padding: commonLayouts.sideMargin },
  benefits: { gap: heightPixels(8) },
  plans: { gap: heightPixels(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  bar: { width: 1, height: heightPixels(14), backgroundColor: colors.textBlackLight },
  card: {
    gap: heightPixels(4),
    padding: widthPixels(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.OvGrey,
    backgroundColor: colors.white,
  },
  selectedCard: { borderColor: tones.pillText, backgroundColor: tones.pillBackground },
  badge: { width: widthPixels(104), height: heightPixels(26), marginLeft: 'auto' },
  listPrice: { textDecorationLine: 'line-through' },
  pill: { alignSelf: 'flex-start', marginHorizontal: 0 },
});
