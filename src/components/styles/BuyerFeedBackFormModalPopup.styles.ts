/*
 * Styles a feedback dialog: two raised white cards, a product row, a bar of rating cells, round
 * radio marks, a text box and the buttons. Fixed sizes sit in an exported table, and the sheet
 * mixes them with small shared fragments for text, rows and rings. The fragments are spread into
 * the styles, so editing one changes each style built on it.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { raised } from '@/theme/shadows';
import { tones } from '@/theme/tones';

/**
 * Shared by both dialog cards, which differ only in minimum height: 280 for `modalReturnStyle`,
 * 250 for `modalSubmitStyle`.
 */
const card = { width: widthPixels(328), borderRadius: widthPixels(10), ...raised() };

/**
 * The name has a small b in `Feedback`, unlike `BuyerFeedBackstyles`, so imports must spell each
 * as it stands. `as const` keeps 'center' a literal type, which `StyleSheet.create` needs because
 * `ratingTouchable` is passed on unchanged.
 */
export const BuyerFeedbackstaticNumber = {
  modalReturnStyle: { ...card, minHeight: heightPixels(280) },
  gradiantTouchableMainStyle: { width: widthPixels(134), height: heightPixels(50) },
  textRatingFontSize: scaledFont(12),
  ratingTouchable: { flex: 1, alignItems: 'center', paddingVertical: heightPixels(10) },
  numberLineOne: 1,
  numberLineTwo: 2,
} as const;
const numbers = BuyerFeedbackstaticNumber;

/**
 * Spread after the card in both dialog styles, so this white background wins if `raised()` sets
 * one too.
 */
const spread = { justifyContent: 'space-between', backgroundColor: colors.white } as const;
const medium = { fontFamily: fonts.Medium, color: colors.darkBlue };
const regular = { fontFamily: fonts.Regular, color: colors.darkBlue };
const row = { flexDirection: 'row' } as const;
/**
 * Outline of both radio states; the two styles add only the border colour. The radius is at least
 * half the side, which turns the square into a circle. Before scaling, a border of 1 on each side
 * leaves 18 inside, the size of `selectedRadioView`, whose own white border of 4 leaves an orange
 * dot 10 wide (18 - 8).
 */
const ring = {
  width: widthPixels(20),
  height: widthPixels(20),
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: widthPixels(1),
  borderRadius: widthPixels(20),
} as const;

export const BuyerFeedBackstyles = StyleSheet.create({
  modalReturnStyle: { ...numbers.modalReturnStyle, ...spread },
  modalSubmitStyle: { ...card, ...spread, minHeight: heightPixels(250) },
  headingText: { ...medium, fontSize: scaledFont(14) },
  thatsGreatText: { ...medium, fontSize: scaledFont(16), textAlign: 'center' },
  liklyMainText: { ...medium, fontSize: scaledFont(16), textAlign: 'center' },
  imageStyle: { width: widthPixels(54), height: widthPixels(54) },
  imageProductName: { ...regular, width: widthPixels(188), fontSize: scaledFont(14) },
  productPostedDateText: {
    width: widthPixels(187),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(10),
    color: colors.cyanBlue,
  },
  gradiantTouchableMainStyle: numbers.gradiantTouchableMainStyle,
  buttonTextStyle: { letterSpacing: 0, color: colors.lightNessBlue },
  widthTwel: { width: widthPixels(12) },
  skipContainer: { alignSelf: 'flex-end', marginTop: heightPixels(50) },
  skipText: { fontFamily: fonts.Regular, fontSize: scaledFont(14), color: tones.linkBlue },
  notSelectedRadio: { ...ring, borderColor: colors.cyanBlue },
  selectedRadioTouchable: { ...ring, borderColor: colors.tagOrange },
  selectedRadioView: {
    width: widthPixels(18),
    height: widthPixels(18),
    borderWidth: widthPixels(4),
    borderColor: colors.white,
    borderRadius: widthPixels(18),
    backgroundColor: colors.tagOrange,
  },
  circleImageText: { ...regular, width: widthPixels(269), fontSize: scaledFont(14) },
  textInputField: {
    width: widthPixels(289),
    minHeight: heightPixels(78),
    borderWidth: 1,
    borderColor: tones.fieldBorder,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  likelyScrollView: {
    ...row,
    width: '100%',
    borderWidth: 1,
    borderColor: tones.boxBorder,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  RatingTouchable: numbers.ratingTouchable,
  textRating: {
    fontFamily: fonts.SemiBold,
    fontSize: numbers.textRatingFontSize,
    textAlign: 'center',
    color: colors.textBlack,
  },
  categoryContainer: { marginTop: heightPixels(103) },
  likelyContainer: { ...row, justifyContent: 'space-between' },
  likeDislikeText: { ...regular, fontSize: scaledFont(12) },
  exploreSellerContainer: {
    width: widthPixels(296),
    height: heightPixels(54),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.containsBlue,
    borderRadius: widthPixels(4),
  },
  exploreSellerText: { fontFamily: fonts.Regular, fontSize: scaledFont(16), color: colors.containsBlue },
});
