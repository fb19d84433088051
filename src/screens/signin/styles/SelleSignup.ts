import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, screenWidth, widthPixels } from '@/theme/scaling';

export const staticNumber = {
  overlap: heightPixels(64),
  progress: { width: screenWidth - 40, height: heightPixels(10), borderRadius: heightPixels(5) },
  tile: { width: widthPixels(156), height: heightPixels(64) },
  tick: widthPixels(16),
  logo: widthPixels(96),
  camera: widthPixels(32),
  check: widthPixels(96),
};

export const SelleSignupstyles = StyleSheet.create({
  content: { alignItems: 'center', paddingBottom: heightPixels(32) },
  title: { marginTop: heightPixels(8) },
  text: { lineHeight: scaledFont(21) },
  centred: { width: widthPixels(260), marginTop: heightPixels(4), textAlign: 'center' },

  progressTexts: {
    width: staticNumber.progress.width,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: heightPixels(24),
    marginBottom: heightPixels(8),
  },
  track: { ...staticNumber.progress, overflow: 'hidden', backgroundColor: colors.lightGrey },
  progress: { height: '100%', borderRadius: staticNumber.progress.borderRadius, backgroundColor: colors.tagOrange },

  step: { width: widthPixels(328), marginTop: heightPixels(24) },
  heading: { marginBottom: heightPixels(16) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: heightPixels(16) },
  tile: {
    ...staticNumber.tile,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.inputBorderGrey,
    backgroundColor: colors.white,
  },
  chosenTile: { borderColor: colors.tabFocusYellow, backgroundColor: colors.lightGolden },
  tick: { position: 'absolute', top: heightPixels(6), left: widthPixels(6) },
  logistics: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(10), marginTop: heightPixels(24) },
  logo: { alignSelf: 'center', marginBottom: heightPixels(16) },
  camera: { position: 'absolute', right: -staticNumber.camera / 4, bottom: -staticNumber.camera / 4 },
  button: { width: widthPixels(328), marginTop: heightPixels(24), borderRadius: 8 },
  buttonText: { fontFamily: fonts.Medium },

  popup: {
    width: widthPixels(300),
    alignItems: 'center',
    padding: widthPixels(24),
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  popupText: { marginVertical: heightPixels(16), lineHeight: scaledFont(24), textAlign: 'center' },
  popupButton: { width: '100%', borderRadius: 8 },
});
