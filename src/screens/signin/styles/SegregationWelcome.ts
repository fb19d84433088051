import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

export const SegregationWelcomestyles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', paddingTop: heightPixels(50), paddingBottom: heightPixels(32) },
  brand: { lineHeight: scaledFont(48) },
  explore: { marginTop: heightPixels(12), marginBottom: heightPixels(16) },
  text: { width: widthPixels(304), marginTop: heightPixels(8), lineHeight: scaledFont(21), textAlign: 'center' },
  tiles: { flexDirection: 'row', gap: widthPixels(20), marginTop: heightPixels(80) },
  tile: {
    width: widthPixels(146),
    height: heightPixels(183),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  buyTile: { backgroundColor: colors.yellowGradient },
  sellTile: { backgroundColor: tones.sellTile },
  picture: { width: widthPixels(76), height: heightPixels(68), marginBottom: heightPixels(14) },
  // White is hard to read on the yellow tile without a shadow.
  tileText: { textShadowColor: `${colors.black}59`, textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 2 },
});
