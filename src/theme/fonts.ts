/** Font family names, by weight. */
export const fonts = {
  Black: 'Poppins-Black',
  Bold: 'Poppins-Bold',
  ExtraBold: 'Poppins-ExtraBold',
  ExtraLight: 'Poppins-ExtraLight',
  Light: 'Poppins-Light',
  Medium: 'Poppins-Medium',
  Regular: 'Poppins-Regular',
  SemiBold: 'Poppins-SemiBold',
  Thin: 'Poppins-Thin',
};
