import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { StarSvg } from '@/resources/icons';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Tag } from '../base/Tag';
import { CardShimmer } from './CardShimmer';
import { type ProductCardRecord, sellerDataOf, type SellerDataRecord } from './records';
import { type Ribbons, WideCard } from './WideCard';
import { WishlistHeart } from './WishlistHeart';

interface ProductCategoryProps {
  product?: ProductCardRecord;
  showShimmer?: boolean;
  // Handlers receive the record, so that all rows of a list can share them.
  onProductPress?: (product: ProductCardRecord) => void;
  onWhatsaapPress?: (product: ProductCardRecord) => void;
  /** The wishlist heart is only rendered if this is set. */
  onWishListPress?: (product: ProductCardRecord) => void;
  setSellerDataRef?: (data: SellerDataRecord) => void;
  onInfoPopPress?: () => void;
}

const ribbons: Ribbons = [
  ['isCategoryLeader', images.CategoryLeader, 68, 18],
  ['isSponsoredListing', images.SponsoredListing, 74, 18],
  ['isIndustrialLeader', images.IndustrialLeader, 65, 18],
];

const starSize = widthPixels(11);

/** The card for vertical lists. */
export function ProductCategory({ product: card = {}, showShimmer, setSellerDataRef, ...on }: ProductCategoryProps) {
  if (showShimmer) return <CardShimmer />;
  const { rupess, mText, buyerFeedback, memberSince, isProductRecord } = card;

  return (
    <WideCard
      card={card}
      ribbons={ribbons}
      fallback={isProductRecord ? images.DefaultProductImage : images.suplierImage}
      fallbackHeight={140}
      withoutNumber="alert"
      onPress={() => on.onProductPress?.(card)}
      onWhatsapp={() => on.onWhatsaapPress?.(card)}
      onInfoPopPress={on.onInfoPopPress}
      onSent={request => setSellerDataRef?.(sellerDataOf(card, request))}
      overPicture={
        on.onWishListPress && <WishlistHeart productID={card.productID} onPress={() => on.onWishListPress?.(card)} />
      }
      price={rupess}
      moq={!!rupess && mText}
      besideCompany={
        !!buyerFeedback &&
        buyerFeedback !== '0' && (
          <View style={styles.rating}>
            <CustomText size={12} weight="Medium" color={colors.darkBlue}>
              {buyerFeedback}
            </CustomText>
            {/* An SVG, because not every browser has the emoji. */}
            <View role="img" aria-label="⭐">
              <StarSvg width={starSize} height={starSize} />
            </View>
          </View>
        )
      }
      besideCity={
        !!memberSince &&
        String(memberSince).toLowerCase() !== '0 years' && (
          <Tag title={`Member Since: ${memberSince}`} tagContainerStyle={styles.tag} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  tag: { margin: 0 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
