import { Dimensions, PixelRatio } from 'react-native';

import { raised } from './shadows';

/** Read once at start-up; sizes don't react to window resizes. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');

/** Sizes are given in design units, on a 360 × 800 canvas. */
export const widthPixels = (width: number, canvas = 360) => (width * screenWidth) / canvas;
export const heightPixels = (height: number, canvas = 800) => (height * screenHeight) / canvas;
export const scaledFont = (size: number) => Math.round(PixelRatio.roundToNearestPixel((size * screenHeight) / 800));

const percentOf = (whole: number) => (percentage: number | string) =>
  PixelRatio.roundToNearestPixel((whole * parseFloat(String(percentage))) / 100);
/** @public */
export const wp = percentOf(screenWidth);
export const hp = percentOf(screenHeight);

export const commonLayouts = {
  headerHeight: heightPixels(56),
  /** The tab bar overlays the home screens. */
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
  yellowShadows: raised(12, '#E9AC1A'),
};
