import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

const page = {
  content: { gap: heightPixels(16), padding: commonLayouts.sideMargin },
  picture: { alignSelf: 'center', width: widthPixels(200), height: widthPixels(173), marginVertical: heightPixels(12) },
} as const;

export const ReferEarnRewardsstyles = StyleSheet.create({
  ...page,
  centred: { textAlign: 'center' },
  codeBox: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: heightPixels(52),
    paddingHorizontal: widthPixels(16),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: colors.containsBlue,
  },
  steps: { gap: heightPixels(16), padding: widthPixels(16), borderRadius: 8, backgroundColor: colors.lightgrey },
  step: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(12) },
  stepText: { flex: 1 },
});

export const ReferralCodestyles = StyleSheet.create({
  ...page,
  apply: { width: '100%' },
  applyText: { letterSpacing: 0 },
  reward: { paddingHorizontal: widthPixels(16) },
  rewardPicture: { width: widthPixels(158), height: widthPixels(152) },
});
