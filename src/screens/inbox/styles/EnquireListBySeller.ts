import { StyleSheet } from 'react-native';

import { heightPixels, widthPixels } from '@/theme/scaling';

/** @public */
export { MessagecommonLayouts as EnquireListBySellercommonLayouts } from '@/components/inbox/Message.styles';

/** @public */
export const EnquireListBySellerstaticNumber = {
  reachedThresold: 0.1,
  numberLineTwo: 2,
  numberLineOne: 1,
  paddingSpaceForTab: heightPixels(50),
};

/**
 * An older layout of the inquiry list.
 * @public
 */
export const EnquireListBySellerstyles = StyleSheet.create({
  avatar: { width: widthPixels(60), height: widthPixels(60) },
  searchBox: { width: widthPixels(266) },
  filterBox: { width: widthPixels(50), height: widthPixels(50) },
});
