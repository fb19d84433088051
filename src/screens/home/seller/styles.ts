import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

/** The look that the seller homes' sections share. */
export const sellerHomeStyles = StyleSheet.create({
  /** Sections carry their own gap, so a hidden one leaves none. */
  block: { marginBottom: heightPixels(24) },
  card: {
    marginHorizontal: commonLayouts.sideMargin,
    borderRadius: 22,
    backgroundColor: colors.white,
    boxShadow: `0 4px 12px ${tones.cardShadow}14`,
  },
  /** A row of a list inside a card. */
  listRow: {
    marginHorizontal: commonLayouts.sideMargin,
    paddingVertical: heightPixels(12),
    borderBottomWidth: 1,
    borderColor: tones.cardDivider,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  fill: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  centredText: { textAlign: 'center' },
  outlinedButton: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.containsBlue,
    backgroundColor: colors.white,
  },
  callPill: { backgroundColor: tones.callButton },
  buttonText: { fontFamily: fonts.Medium, fontSize: scaledFont(14), letterSpacing: 0 },
});
