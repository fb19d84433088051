import Heart from 'lucide-react-native/icons/heart';
import { useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { IconButton } from '@/components/buttons/IconButton';
import { productEventFlags } from '@/constants/events';
import { images } from '@/constants/images';
import { useResponse } from '@/hooks/useResponse';
import type { ProductKey } from '@/services/product';
import { useAppDispatch, useAppSelector } from '@/state';
import * as product from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { analyticsTracker } from '@/utils/analytics';
import { sameId } from '@/utils/records';
import { productDetailsStaticNumber as numbers, ProductDetailstyles as styles } from '../styles';

/** Saves the product, or takes it off the wishlist. */
export function WishButton({ product_id, source }: ProductKey) {
  const dispatch = useAppDispatch();
  const isListed = useAppSelector(state =>
    state.productReducer.wishListIDData.some(saved => sameId(saved.product_id, product_id)),
  );
  const isBusy = useAppSelector(state => state.apiReducer.loading);
  const answer = useAppSelector(state => state.productReducer.addRemoveWishList);
  const isAsked = useRef(false);
  const [answered, setAnswered] = useState<boolean>();
  const isSaved = answered ?? isListed;

  // An answer doesn't tell its product: one that nobody here has asked for belongs to the product shown before.
  useResponse(answer, product.clearAddRemoveWishListResponse, ({ isEnable }) => {
    if (isEnable === undefined || !isAsked.current) return;
    setAnswered(isEnable);
    dispatch(product.clearWishListIDResponse());
    dispatch(product.requestWishListID());
  });

  const toggle = () => {
    isAsked.current = true;
    dispatch(product.requestAddRemoveWishList({ product_id, source }));
    analyticsTracker('whishlist_product_details', { page_name: 'Product Detail Page', ...productEventFlags });
  };

  return (
    <IconButton
      label={isSaved ? 'Remove from wishlist' : 'Add to wishlist'}
      size={numbers.roundButton}
      style={styles.roundButton}
      onPress={toggle}
    >
      <Picture
        source={isSaved ? images.RedHeartImage : images.likeImage}
        size={numbers.roundButtonIcon}
        drawing={
          <Heart size={numbers.roundButtonIcon} color={colors.heartRed} fill={isSaved ? colors.heartRed : 'none'} />
        }
      />
      {isBusy && (
        <View style={styles.busy}>
          <ActivityIndicator size="small" color={colors.pbrGrey} />
        </View>
      )}
    </IconButton>
  );
}
