import Heart from 'lucide-react-native/icons/heart';
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { IconButton } from '@/components/buttons/IconButton';
import { productEventFlags } from '@/constants/events';
import { images } from '@/constants/images';
import { useRequest } from '@/hooks/useRequest';
import type { ProductKey } from '@/services/product';
import { useAppDispatch, useAppSelector } from '@/state';
import * as product from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { analyticsTracker } from '@/utils/analytics';
import { sameId } from '@/utils/records';
import { productDetailsStaticNumber as numbers, ProductDetailstyles as styles } from '../styles';

/** Adds the product to the wishlist, or removes it. */
export function WishButton({ product_id, source }: ProductKey) {
  const dispatch = useAppDispatch();
  const isListed = useAppSelector(state =>
    state.productReducer.wishListIDData.some(saved => sameId(saved.product_id, product_id)),
  );
  const { send, isPending } = useRequest();
  const [confirmed, setConfirmed] = useState<boolean>();
  const isSaved = confirmed ?? isListed;

  const toggle = async () => {
    analyticsTracker('whishlist_product_details', { page_name: 'Product Detail Page', ...productEventFlags });
    const change = async () => {
      const request = product.requestAddRemoveWishList({ product_id, source });
      const { status, response } = await send<unknown, { isEnable?: boolean }>(request);
      return status === 'success' ? response.isEnable : undefined;
    };
    let isEnabled = await change();
    if (isEnabled === undefined) return;
    // The service only toggles. Without the saved products' ids, the heart may have shown the wrong state.
    if (isEnabled === isSaved) isEnabled = (await change()) ?? isEnabled;
    setConfirmed(isEnabled);
    dispatch(product.clearWishListIDResponse());
    dispatch(product.requestWishListID());
  };

  return (
    <IconButton
      label={isSaved ? 'Remove from wishlist' : 'Add to wishlist'}
      size={numbers.roundButton}
      style={styles.roundButton}
      onPress={() => void toggle()}
    >
      <Picture
        source={isSaved ? images.RedHeartImage : images.likeImage}
        size={numbers.roundButtonIcon}
        drawing={
          <Heart size={numbers.roundButtonIcon} color={colors.heartRed} fill={isSaved ? colors.heartRed : 'none'} />
        }
      />
      {isPending && (
        <View style={styles.busy}>
          <ActivityIndicator size="small" color={colors.pbrGrey} />
        </View>
      )}
    </IconButton>
  );
}
