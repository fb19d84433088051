import { colors } from './colors';

/** Colours of the status tag in the seller's product list. */
export const productStatusColors: Partial<Record<string, string>> = {
  DELETED: '#E1771A',
  DEL_BY_USER: '#E1771A',
  APPROVED: '#4BBF4D',
  EXPIREDE: '#D8AD3F',
  REJECTED: '#C60007',
  INCOMPLETE: '#C60007',
};
export const otherStatusColor = '#0000ff';

export const avatarColors = [
  'powderblue',
  'pink',
  'bisque',
  'rosybrown',
  'cornflowerblue',
  'crimson',
  'darkcyan',
  'darkgrey',
  'darkkhaki',
  'darkolivegreen',
  'darksalmon',
  'darkseagreen',
  'indianred',
];

/** Too light for a white initial. */
export const paleAvatarColors = ['powderblue', 'pink', 'bisque', 'darkgrey', 'darkkhaki', 'darksalmon', 'darkseagreen'];

/** The palette of the bundled illustrations. */
export const paints = {
  white: colors.white,
  ink: colors.darkBlue,
  blue: colors.blue,
  sky: colors.containsBlue,
  yellow: colors.tabFocusYellow,
  orange: colors.tagOrange,
  green: colors.tagHexGreen,
  red: colors.starRed,
  grey: colors.textBlackLight,
  mist: '#e3ebf3',
  haze: '#f1f6fb',
  cream: '#fdf1dc',
  sand: '#f2c9a0',
  clay: '#b97c50',
  hair: '#3b2a25',
  silver: '#c9d0d8',
};
