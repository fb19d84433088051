import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, screenWidth, widthPixels } from '@/theme/scaling';

export const OnBoardingstaticNumbers = {
  picture: { width: widthPixels(308), height: widthPixels(250) },
  disc: widthPixels(257),
  dot: { width: widthPixels(12), height: heightPixels(4), borderRadius: heightPixels(2) },
  currentDot: widthPixels(24),
  arrow: widthPixels(20),
};
const numbers = OnBoardingstaticNumbers;

/** Four lines high, so that the images of all pages line up. */
const text = { marginTop: heightPixels(32), lineHeight: scaledFont(27), minHeight: 4 * scaledFont(27) };

export const OnBoardingstyles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: commonLayouts.sideMargin,
    marginTop: heightPixels(12),
  },
  skip: { justifyContent: 'center', minWidth: 44, minHeight: 44 },
  dots: { flexDirection: 'row', gap: widthPixels(6) },
  dot: { ...numbers.dot, backgroundColor: colors.lightGrey },
  currentDot: { width: numbers.currentDot, backgroundColor: colors.containsBlue },
  pages: { flex: 1, justifyContent: 'center' },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: numbers.disc,
    height: numbers.disc,
    borderRadius: numbers.disc,
    marginBottom: text.marginTop + text.minHeight, // centres it behind the images
    backgroundColor: colors.lightgrey,
  },
  item: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: screenWidth,
    paddingHorizontal: commonLayouts.sideMargin,
  },
  description: { ...text, textAlign: 'center' },
  button: {
    alignSelf: 'center',
    width: screenWidth - 2 * commonLayouts.sideMargin,
    marginTop: heightPixels(16),
    marginBottom: heightPixels(24),
  },
});
