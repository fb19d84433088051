import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';

/** Deliberately not scaled to the screen. */
export const CommonAlertstyles = StyleSheet.create({
  container: {
    position: 'absolute',
    inset: 0,
    zIndex: 10000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.white}80`,
  },
  alertBox: {
    width: '85%',
    alignItems: 'center',
    gap: 10,
    padding: 20,
    borderRadius: 5,
    backgroundColor: colors.white,
    boxShadow: `0 4px 24px ${colors.black}30`,
  },
  alertHeading: { fontFamily: fonts.SemiBold, fontSize: 16, color: colors.textBlack },
  errorStyle: { marginHorizontal: 10, fontFamily: fonts.Regular, fontSize: 14, textAlign: 'center' },
  gradientButtonStyle: { width: '100%', maxWidth: 200 },
});
