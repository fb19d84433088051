/*
 * Lays out a titled phone number row: a country box of fixed width holding a round flag and the
 * dial code, then an input that takes the rest of the row. The exported sizes feed the sheet,
 * which adds colours and alignment.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, widthPixels } from '@/theme/scaling';

/** @public */
export const CustomTitleInputOnBordingstaticNumber = {
  titleFontSize: heightPixels(12),
  imageWidth: widthPixels(25),
  countryCodeFontSize: widthPixels(12),
  countryViewContainer: {
    width: widthPixels(92),
    minHeight: heightPixels(56),
    borderWidth: heightPixels(1),
    borderRadius: 7,
  },
  inputContainerPaddingLeft: widthPixels(5),
  numberBox: { width: '100%', marginTop: heightPixels(2) },
} as const;
/**
 * `as const` above keeps '100%' a literal type; widened to a plain string, `StyleSheet.create`
 * would reject it as a width.
 */
const numbers = CustomTitleInputOnBordingstaticNumber;

/**
 * One number serves as the flag's width, height and radius, so it stays round, and `overflow`
 * clips the picture's corners.
 */
export const CustomTitleInputOnBordingstyles = StyleSheet.create({
  mobileNum: {
    alignSelf: 'stretch',
    fontFamily: fonts.SemiBold,
    fontSize: numbers.titleFontSize,
    color: colors.cyanBlue,
  },
  numberBox: { ...numbers.numberBox, flexDirection: 'row' },
  countryViewContainer: {
    ...numbers.countryViewContainer,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: widthPixels(6),
    borderColor: colors.inputBorderGrey,
    backgroundColor: colors.white,
  },
  imageStyle: {
    width: numbers.imageWidth,
    height: numbers.imageWidth,
    overflow: 'hidden',
    borderRadius: numbers.imageWidth,
  },
  countryCodeTextStyle: { flex: 1, fontSize: numbers.countryCodeFontSize, textAlign: 'center' },
  inputContainer: { flex: 1, paddingLeft: numbers.inputContainerPaddingLeft },
});
