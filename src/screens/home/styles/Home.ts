import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

export const HomeScreenstaticNumbers = {
  /** Milliseconds. */
  autoPlayIntervalBaner: 2500,
  carouselWidth: widthPixels(342),
  carouselHeight: widthPixels(178),
  searchDataHeight: heightPixels(350),
  activeOpacityOne: 1,
  categoryItemBorderRadius: 5,
  categoryNameFontSize: scaledFont(12),
  categoryNameMarginTop: heightPixels(5),
  parentFullDimension: '100%',
} as const;

const numbers = HomeScreenstaticNumbers;
/** Lets the last line scroll clear of the tab bar and of "Need Help". */
const footerSpace = commonLayouts.tabBarHeight + 32;

const fullSize = { width: numbers.parentFullDimension, height: numbers.parentFullDimension } as const;

export const HomeScreenstyles = StyleSheet.create({
  container: { flex: 1 },
  scrollContainer: { width: numbers.parentFullDimension },
  headerBackground: { position: 'absolute', top: 0, width: widthPixels(360), height: heightPixels(416) },

  carouselRenderItemStyle: { ...fullSize, overflow: 'hidden', borderRadius: widthPixels(8) },
  carouselBackgroundContainer: fullSize,

  themeContainer: {
    alignSelf: 'center',
    width: widthPixels(328),
    height: widthPixels(52),
    marginTop: heightPixels(16),
    overflow: 'hidden',
    borderRadius: 12,
  },
  themeImage: fullSize,

  getBestPriceNewImageMainContainer: {
    alignSelf: 'center',
    width: widthPixels(328),
    height: heightPixels(102),
    marginTop: heightPixels(24),
    marginBottom: heightPixels(40),
  },
  widgetImageStyle: { ...fullSize, overflow: 'hidden', borderRadius: 12 },
  threeBoxImageStyle: {
    position: 'absolute',
    right: widthPixels(8),
    bottom: heightPixels(4),
    width: widthPixels(108),
    height: heightPixels(88),
  },
  getBestPriceTouchableContainer: { position: 'absolute', left: widthPixels(18), bottom: -heightPixels(16) },
  pbrNewDesignImageStyle: { width: widthPixels(132), height: widthPixels(36) },

  categoryItemContainer: {
    alignItems: 'center',
    width: widthPixels(80),
    minHeight: widthPixels(75),
    marginTop: heightPixels(12),
    marginBottom: heightPixels(22),
    marginRight: widthPixels(12),
    padding: widthPixels(5),
    paddingTop: 0,
    borderRadius: numbers.categoryItemBorderRadius,
  },
  firstCategoryItem: { marginLeft: commonLayouts.sideMargin },
  shadowCategoryContainer: {
    borderRadius: widthPixels(24),
    backgroundColor: colors.white,
    boxShadow: `0 4px 12px ${tones.cardShadow}1a`,
  },
  categoryImageStyle: { width: widthPixels(78), height: widthPixels(78), borderRadius: widthPixels(24) },
  categoryNameStyle: {
    width: numbers.parentFullDimension,
    minWidth: widthPixels(84), // reaches into the gaps, so that a word like "Construction" isn't cut
    marginTop: numbers.categoryNameMarginTop,
    fontFamily: fonts.Regular,
    fontSize: numbers.categoryNameFontSize,
    textAlign: 'center',
    color: colors.darkBlue,
  },

  // Extends under the tab bar.
  sabVenzoContainer: { marginTop: heightPixels(30), backgroundColor: tones.homeEnd },
  belowBar: { height: footerSpace },
  sabVenzoImageStyle: { width: widthPixels(360), height: widthPixels(369) },
  // Completes the sentence in the image, and scales with it.
  sellBuyRow: {
    position: 'absolute',
    right: widthPixels(35),
    bottom: widthPixels(90) + footerSpace,
    flexDirection: 'row',
    alignItems: 'center',
  },
  inBulk: {
    marginLeft: widthPixels(5),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(12),
    color: colors.darkBlue,
  },

  fab: {
    position: 'absolute',
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    height: 70,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: colors.white,
    boxShadow: `0 2px 8px ${colors.black}33`,
  },
  fabText: {
    width: widthPixels(50),
    fontFamily: fonts.Medium,
    fontSize: scaledFont(12),
    lineHeight: scaledFont(15),
    textAlign: 'center',
    color: colors.darkBlue,
  },
  overlayNew: { position: 'absolute', inset: 0, zIndex: 1, backgroundColor: `${colors.black}cc` },
  actionButton: {
    position: 'absolute',
    right: 10,
    bottom: 80,
    zIndex: 2,
  },
  actionRow: { flexDirection: 'row', alignItems: 'center' },
  subButton: { width: widthPixels(40), height: widthPixels(40) },
  labelnew: {
    marginRight: widthPixels(10),
    fontFamily: fonts.ExtraBold,
    fontSize: scaledFont(12),
    color: colors.white,
  },
});
