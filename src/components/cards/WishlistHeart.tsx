import Heart from 'lucide-react-native/icons/heart';
import { StyleSheet } from 'react-native';

import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { sameId } from '@/utils/records';
import { IconButton } from '../buttons/IconButton';
import { discShape } from './cardShapes';
import type { Id } from './records';

interface WishlistHeartProps {
  productID?: Id | null;
  onPress: () => void;
}

/** Reflects the wishlist in the store; `onPress` is responsible for changing it. */
export function WishlistHeart({ productID, onPress }: WishlistHeartProps) {
  const isSaved = useAppSelector(({ productReducer: { wishListIDData, wishtListData } }) => {
    // Without the saved products' ids, the wishlist's own rows tell what is saved.
    const saved = wishListIDData.length ? wishListIDData : wishtListData.map(row => row.product_data);
    return saved.some(({ product_id }) => sameId(product_id, productID));
  });
  return (
    <IconButton
      label={isSaved ? 'Remove from wishlist' : 'Add to wishlist'}
      size={widthPixels(20)}
      style={styles.button}
      onPress={onPress}
    >
      <Heart size={widthPixels(15)} color={colors.heartRed} fill={isSaved ? colors.heartRed : 'none'} />
    </IconButton>
  );
}

const styles = StyleSheet.create({
  button: {
    ...discShape,
    position: 'absolute',
    top: widthPixels(10),
    right: widthPixels(10),
    boxShadow: `0 1px 4px ${colors.black}33`,
  },
});
