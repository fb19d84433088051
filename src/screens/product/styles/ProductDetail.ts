import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const productDetailsStaticNumber = {
  pictureHeight: heightPixels(260),
  pictureRadius: 6,
  roundButton: widthPixels(36),
  roundButtonIcon: widthPixels(18),
  rowIcon: widthPixels(16),
  bullet: widthPixels(5),
  lineHeight: scaledFont(20),
};
const numbers = productDetailsStaticNumber;

export const ProductDetailstyles = StyleSheet.create({
  content: { gap: heightPixels(16), paddingVertical: heightPixels(12) },
  section: { gap: heightPixels(10), paddingHorizontal: commonLayouts.sideMargin },

  picture: {
    height: numbers.pictureHeight,
    marginHorizontal: commonLayouts.sideMargin,
    borderWidth: 1,
    borderRadius: numbers.pictureRadius,
    borderColor: colors.borderGrey,
  },

  nameRow: { flexDirection: 'row', alignItems: 'flex-start', gap: widthPixels(8) },
  name: { flex: 1, lineHeight: scaledFont(24) },
  roundButton: {
    width: numbers.roundButton,
    height: numbers.roundButton,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: numbers.roundButton / 2,
    borderColor: colors.borderGrey,
    backgroundColor: colors.white,
  },
  busy: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: numbers.roundButton / 2,
    backgroundColor: `${colors.white}cc`,
    pointerEvents: 'none',
  },
  iconRow: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  company: { flexShrink: 1 },
  city: { alignSelf: 'flex-start', margin: 0 },
  price: { lineHeight: scaledFont(28) },

  bulletRow: { flexDirection: 'row', gap: widthPixels(10) },
  bullet: {
    width: numbers.bullet,
    height: numbers.bullet,
    marginTop: (numbers.lineHeight - numbers.bullet) / 2,
    borderRadius: numbers.bullet / 2,
    backgroundColor: colors.containsBlue,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 0, rowGap: heightPixels(14) },
  cell: { width: '50%', paddingRight: widthPixels(12) },

  supplier: {
    gap: heightPixels(14),
    marginHorizontal: commonLayouts.sideMargin,
    padding: widthPixels(14),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrey,
    backgroundColor: colors.backgraundColorCateogry,
  },
  columns: { flexDirection: 'row', gap: widthPixels(8) },
  fact: { flex: 1, flexDirection: 'row', gap: widthPixels(8) },
  factTexts: { flex: 1 },
  button: { width: '100%', height: heightPixels(40) },
  buttonText: { fontFamily: fonts.Medium, fontSize: scaledFont(13), letterSpacing: 0 },

  railHeading: { marginTop: heightPixels(4), marginHorizontal: commonLayouts.sideMargin },
  railCards: { paddingHorizontal: widthPixels(8) },

  bar: {
    paddingHorizontal: commonLayouts.sideMargin,
    paddingVertical: heightPixels(12),
    backgroundColor: colors.white,
    boxShadow: `0 -2px 10px ${colors.darkBlue}1f`,
  },
});
