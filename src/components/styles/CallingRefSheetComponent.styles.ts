/*
 * Gives a sheet its height and its message text, with containers that stretch to fill it.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { scaledFont, screenHeight } from '@/theme/scaling';

/**
 * Worked out once, at load: a screen 900 high gives 300.
 */
export const CallingRefSheetComponentstaticNumber = { rbSheetHeight: screenHeight / 3 };

/** The title row is styled by `Sheet`. */
export const CallingRefSheetComponentstyles = StyleSheet.create({
  container: { flex: 1 },
  scrollContainer: { flex: 1 },
  messageStyle: { fontFamily: fonts.Medium, fontSize: scaledFont(16), color: colors.cyanBlue },
});
