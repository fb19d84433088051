import { StyleSheet } from 'react-native';

import { heightPixels, widthPixels } from '@/theme/scaling';

/** @public */
export { category_tag as tag_color } from './NewCollection';

export const staticNumber = { sellerImageWidth: widthPixels(360), sellerImageHeight: widthPixels(180) };

export const MyProductstyles = StyleSheet.create({
  artwork: { position: 'absolute', top: -heightPixels(30), pointerEvents: 'none' },
  tabs: { marginBottom: heightPixels(4) },
});
