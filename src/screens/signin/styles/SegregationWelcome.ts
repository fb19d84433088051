import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

/** White is hard to read on the yellow tile without a shadow. */
const onColour = {
  color: colors.white,
  textShadowColor: `${colors.black}59`,
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 2,
};

export const SegregationWelcomestyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tones.registrationPage },
  content: { flexGrow: 1, alignItems: 'center', paddingTop: heightPixels(50), paddingBottom: heightPixels(32) },
  welcome: { fontFamily: fonts.Medium, fontSize: scaledFont(18), color: colors.cyanBlue },
  brand: { fontFamily: fonts.SemiBold, fontSize: scaledFont(36), lineHeight: scaledFont(48), color: colors.darkBlue },
  explore: {
    marginTop: heightPixels(12),
    marginBottom: heightPixels(16),
    fontFamily: fonts.SemiBold,
    fontSize: scaledFont(18),
    color: colors.lightNessBlue,
  },
  text: {
    width: widthPixels(304),
    marginTop: heightPixels(8),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(14),
    lineHeight: scaledFont(21),
    textAlign: 'center',
    color: colors.cyanBlue,
  },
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
  tileLabel: { ...onColour, fontFamily: fonts.Medium, fontSize: scaledFont(18) },
  tileVerb: { fontFamily: fonts.SemiBold, color: colors.white },
  hindi: { ...onColour, fontFamily: fonts.Medium, fontSize: scaledFont(16) },
});
