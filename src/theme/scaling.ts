import { Dimensions, PixelRatio } from 'react-native';

/** Read once: a later change of the window changes no size. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');

/** Sizes are drawn on a canvas of 360 × 800. */
export const widthPixels = (width: number, canvas = 360) => (width * screenWidth) / canvas;
export const heightPixels = (height: number, canvas = 800) => (height * screenHeight) / canvas;
export const scaledFont = (size: number) => Math.round(PixelRatio.roundToNearestPixel((size * screenHeight) / 800));

const percentOf = (whole: number) => (percentage: number | string) =>
  PixelRatio.roundToNearestPixel((whole * parseFloat(String(percentage))) / 100);
export const wp = percentOf(screenWidth);
export const hp = percentOf(screenHeight);

export const commonLayouts = {
  headerHeight: heightPixels(56),
  /** The tabs of the homes, which lie over the page. */
  tabBarHeight: widthPixels(65),
  sideMargin: widthPixels(16),
  widthAfterSideMargin: screenWidth,
  shadowIos: {
    shadowColor: '#000',
    shadowOffset: { width: -2, height: 4 },
    shadowRadius: 3,
    shadowOpacity: 0.2,
  },
  rippleRadius: 400,
  buttonHeight: { large: heightPixels(50), medium: heightPixels(38), small: heightPixels(32) },
  yellowShadows: { elevation: 12, shadowColor: '#E9AC1A' },
};
