import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const AddProductstaticNumbers = {
  picture: widthPixels(84),
  defaultPicture: widthPixels(40),
  badge: widthPixels(24),
  pen: widthPixels(14),
  arrow: widthPixels(20),
};
const { picture, badge } = AddProductstaticNumbers;

const card = { width: widthPixels(328), height: heightPixels(140), gap: heightPixels(20) };
const box = { height: heightPixels(42), gap: heightPixels(10) };
const units = { width: widthPixels(105), height: heightPixels(40) };

export const AddProductstyles = StyleSheet.create({
  page: { marginTop: heightPixels(30) },
  content: { alignItems: 'center', paddingBottom: heightPixels(24) },
  aboveKeyboard: { paddingBottom: 100 },
  congratulation: {
    width: widthPixels(260),
    marginBottom: heightPixels(20),
    lineHeight: scaledFont(24),
    textAlign: 'center',
  },

  // The unit list overhangs the card. Padding keeps it inside the parent, where it can receive touches.
  place: { paddingBottom: card.gap },
  card: {
    width: card.width,
    height: card.height,
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(16),
    paddingHorizontal: widthPixels(16),
    borderRadius: 26,
    backgroundColor: colors.white,
    boxShadow: `0 2px 8px ${colors.black}0f`,
  },
  pictureBox: {
    width: picture,
    height: picture,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dotted',
    borderRadius: 16,
    borderColor: colors.textBlackLight,
  },
  picture: { borderRadius: 16 },
  defaultPicture: { borderRadius: 8 },
  badge: { position: 'absolute', right: -badge / 3, bottom: -badge / 3 },
  fields: { flex: 1, gap: box.gap },
  box: {
    height: box.height,
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(6),
    paddingHorizontal: widthPixels(10),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.inputBorderGrey,
  },
  wrongBox: { borderColor: colors.textError },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: 0,
    paddingVertical: 0,
    fontFamily: fonts.Regular,
    fontSize: scaledFont(13),
    color: colors.darkBlue,
  },
  divider: { width: 1, height: '60%', backgroundColor: colors.inputBorderGrey },
  units: {
    position: 'absolute',
    top: card.height / 2 + box.height + box.gap / 2,
    right: widthPixels(16),
    ...units,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.inputBorderGrey,
    backgroundColor: colors.white,
  },
  unit: { height: units.height - 2, justifyContent: 'center', paddingHorizontal: widthPixels(10) },
  unitText: { lineHeight: scaledFont(15) },

  button: { width: widthPixels(266), marginTop: heightPixels(8), borderRadius: 8 },
  buttonText: { letterSpacing: 0.5, fontFamily: fonts.Medium },
});
