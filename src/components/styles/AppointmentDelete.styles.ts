/*
 * Sets the width, corner radius and shadow of a popup card, its message text and its button width.
 * The sizes are exported apart from the sheet, which reuses them and adds the text colour.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { scaledFont, widthPixels } from '@/theme/scaling';
import { raised } from '@/theme/shadows';

/** @public */
export const AppointmentDeletestaticNumber = {
  modalReturnStyle: { width: widthPixels(328), borderRadius: widthPixels(10), ...raised() },
  registrationSucessText: { fontSize: scaledFont(12) },
  gradiantTouchableMainStyle: { width: widthPixels(142) },
};
/**
 * An alias, not a copy: the sheet below reads the exported sizes themselves.
 */
const numbers = AppointmentDeletestaticNumber;

/** Laid over `PopupCard`, which supplies the image, the title and the button row. */
export const AppointmentDeletestyles = StyleSheet.create({
  modalReturnStyle: numbers.modalReturnStyle,
  registrationSucessText: { ...numbers.registrationSucessText, color: colors.cyanBlue },
  gradiantTouchableMainStyle: numbers.gradiantTouchableMainStyle,
});
