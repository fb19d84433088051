/*
 * Styles a short sheet with a description, a note in another colour and two buttons sharing a row
 * equally.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont } from '@/theme/scaling';

export const WrongProductComponentstaticNumber = { rbSheetHeight: heightPixels(310) };

/**
 * Font size and line height use the same scale, so they grow together.
 */
const small = { fontFamily: fonts.Regular, fontSize: scaledFont(12), lineHeight: scaledFont(16) };
/**
 * Used as it is for one button; the other adds its own colour.
 */
const buttonText = { letterSpacing: 0, lineHeight: heightPixels(22) };

/** The title row is styled by `Sheet`. */
export const WrongProductComponentstyles = StyleSheet.create({
  wrongKeywordDescription: { ...small, color: colors.darkBlue },
  noteStyle: { ...small, color: colors.starRed },
  flexRow: { flexDirection: 'row' },
  buttonStyle: { flex: 1, marginTop: heightPixels(38) },
  closeTextStyle: { ...buttonText, color: colors.containsBlue },
  markIncorrectTextStyle: buttonText,
});
