import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const NewOtpstaticNumbers = { codeLength: 4, seconds: 60, cell: widthPixels(65), widestCell: 150 };

export const NewOtpstyles = StyleSheet.create({
  cells: { flexDirection: 'row', justifyContent: 'space-evenly' },
  cell: { width: NewOtpstaticNumbers.cell, maxWidth: NewOtpstaticNumbers.widestCell, aspectRatio: 1 },
  digit: {
    width: '100%',
    height: '100%',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.inputBorderGrey,
    backgroundColor: colors.white,
    fontFamily: fonts.SemiBold,
    fontSize: scaledFont(22),
    textAlign: 'center',
    color: colors.darkBlue,
  },
  filled: { borderColor: colors.containsBlue },
  cover: { position: 'absolute', inset: 0 },
  resendRow: { flexDirection: 'row', alignItems: 'center', marginTop: heightPixels(20) },
  resend: { textDecorationLine: 'underline' },
  seconds: { flex: 1, fontVariant: ['tabular-nums'], textAlign: 'right' },
});
