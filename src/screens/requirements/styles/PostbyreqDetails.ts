import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { PbrBySellerstyles } from './PbrBySeller';

export const PostbyreqDetailsstaticNumber = { numberLineOne: 1, imageSize: widthPixels(70) };

/** The connected sellers' layout, with a slimmer band and a larger image. */
export const PostbyreqDetailsstyles = StyleSheet.create({
  ...PbrBySellerstyles,
  band: { height: heightPixels(44) },
  row: {
    alignSelf: 'center',
    width: widthPixels(328),
    height: heightPixels(87),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(8),
    borderBottomWidth: 1,
    borderColor: colors.borderGrey,
  },
});
