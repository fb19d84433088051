/*
 * Styles a form in a sheet: a list of reasons with radio marks, an error text, an input and a
 * submit button. The chosen and unchosen marks differ only in fill colour, so switching between
 * them moves nothing.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const IrrelevantComponentstaticNumber = { rbSheetHeight: heightPixels(450) };

/**
 * Side and radius of the radio marks. Width and height both use the height scale, which keeps the
 * mark square; the radius then makes the outer view a circle, and its hidden overflow trims the
 * square fill inside.
 */
const radio = heightPixels(20);

/** The title row is styled by `Sheet`. */
export const IrrelevantComponentstyles = StyleSheet.create({
  paddingView: { padding: widthPixels(16) },
  relevancyTitleStyle: {
    height: heightPixels(24),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(16),
    color: colors.darkBlue,
  },
  reasonRenderItemStyle: { flexDirection: 'row', alignItems: 'center' },
  reasonRenderItemTouchableStyle: {
    width: radio,
    height: radio,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radio,
  },
  reasonRadioBlueStyle: { width: radio, height: radio, backgroundColor: colors.blue },
  reasonRadioWhiteStyle: { width: radio, height: radio, backgroundColor: colors.white },
  errrStyle: { color: colors.pbrRed },
  customInputContainerStyle: { alignSelf: 'center', width: widthPixels(328) },
  submitButtonStyle: { width: '100%', marginTop: heightPixels(38) },
  submitButtonImageStyle: { width: widthPixels(14), height: widthPixels(14) },
});
