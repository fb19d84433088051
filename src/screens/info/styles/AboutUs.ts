import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const AboutusstaticNumbers = {
  /** How far a drag must move sideways before the carousel takes it. */
  activeOffSetPostive: 10,
  /** The carousel is as high as the window's width divided by this. */
  carousalHeight: 1,
  scrollAnimationDuration: 1000,
  autoPlayInterval: 4000,
  carousalWidth: widthPixels(360),
  aboutUsHouseImageHeight: widthPixels(156),
  aboutUsHouseImageWidth: widthPixels(328),
  aboutUsMaskGrupHeight: widthPixels(133),
  aboutUsMaskGrupWidth: widthPixels(360),
  aboutUsUpArrowBlurHeight: widthPixels(34),
  aboutUsUpArrowBlurWidth: widthPixels(34),
};

const { sideMargin } = commonLayouts;
const portraitSize = widthPixels(112);
const voicePictureSize = heightPixels(102);

export const AboutUsstyles = StyleSheet.create({
  content: { paddingBottom: heightPixels(32) },
  section: { gap: heightPixels(12), marginTop: heightPixels(24), marginHorizontal: sideMargin },
  spaced: { marginTop: heightPixels(8) },

  tagline: { position: 'absolute', top: heightPixels(24), left: widthPixels(16) },
  hashtag: { alignSelf: 'flex-start', maxWidth: widthPixels(96), marginLeft: 0, backgroundColor: colors.borderGrey },
  hashtagText: { paddingHorizontal: widthPixels(8), fontSize: scaledFont(12), lineHeight: scaledFont(22) },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: widthPixels(16) },
  figure: {
    width: widthPixels(156),
    height: heightPixels(124),
    alignItems: 'center',
    justifyContent: 'center',
    gap: heightPixels(4),
    borderRadius: 8,
    backgroundColor: colors.lightgrey,
  },

  carousel: { marginHorizontal: -sideMargin },
  memberCard: {
    flex: 1,
    alignSelf: 'center',
    alignItems: 'center',
    gap: heightPixels(4),
    width: widthPixels(316),
    marginTop: widthPixels(56),
    paddingHorizontal: widthPixels(20),
    borderRadius: 12,
    backgroundColor: colors.lightgrey,
  },
  biography: { marginTop: heightPixels(8), textAlign: 'center' },
  portrait: { width: portraitSize, height: portraitSize, marginTop: -portraitSize / 2, marginBottom: heightPixels(16) },

  step: { alignItems: 'center' },
  stepArtwork: { width: widthPixels(328), height: heightPixels(602) },
  upArrow: { position: 'absolute', top: heightPixels(8) },
  downArrow: { position: 'absolute', bottom: heightPixels(25) },

  voiceCard: {
    justifyContent: 'center',
    minHeight: heightPixels(102),
    marginTop: heightPixels(16),
    paddingVertical: heightPixels(12),
    paddingLeft: widthPixels(100),
    paddingRight: widthPixels(12),
    borderRadius: 20,
    backgroundColor: colors.searchBackGround,
  },
  voicePicture: {
    position: 'absolute',
    top: -heightPixels(22),
    left: -widthPixels(4),
    width: voicePictureSize,
    height: voicePictureSize,
  },
});
