import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

export const SuccessStorystaticNumbers = {
  /** `onEndReachedThreshold`, in screen heights. */
  reachedThresold: 0.2,
  numberLineOne: 1,
} as const;

export const SuccessStorystyles = StyleSheet.create({
  list: { gap: heightPixels(16), paddingVertical: heightPixels(20) },
  placeholders: { gap: heightPixels(16) },
  card: {
    gap: heightPixels(12),
    marginHorizontal: commonLayouts.sideMargin,
    padding: widthPixels(16),
    borderRadius: widthPixels(12),
    backgroundColor: colors.white,
    boxShadow: `0 2px 12px ${tones.cardShadow}14`,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(12) },
  portrait: { width: widthPixels(52), height: widthPixels(52), borderRadius: widthPixels(8) },
  fill: { flex: 1 },
  link: { textDecorationLine: 'underline' },
  markShimmer: { width: widthPixels(16), height: widthPixels(16) },
  nameShimmer: { width: widthPixels(140), marginBottom: heightPixels(8) },
  companyShimmer: { width: widthPixels(180), height: heightPixels(12) },
  messageShimmer: { alignSelf: 'center', width: widthPixels(256), height: heightPixels(36) },
  closingShimmer: { alignSelf: 'flex-end' },
  addressShimmer: { width: widthPixels(90), marginRight: 'auto' },
  linkShimmer: { width: widthPixels(76) },
});
