import { StyleSheet, View } from 'react-native';

import { images } from '../../constants/images';
import { colors } from '../../theme/colors';
import { fonts } from '../../theme/fonts';
import { scaledFont, widthPixels } from '../../theme/scaling';
import { CustomText } from '../CustomText';
import { Tag } from '../Tag';
import { CardShimmer } from './CardShimmer';
import { sellerDataOf, type ProductCardRecord, type SellerDataRecord } from './records';
import { WideCard, type Ribbons } from './WideCard';
import { WishlistHeart } from './WishlistHeart';

export interface ProductCategoryProps {
  product?: ProductCardRecord;
  showShimmer?: boolean;
  // Each press hands over the record, so that all rows of a list can share one handler.
  onProductPress?: (product: ProductCardRecord) => void;
  onWhatsaapPress?: (product: ProductCardRecord) => void;
  /** Without it there is no heart. */
  onWishListPress?: (product: ProductCardRecord) => void;
  setSellerDataRef?: (data: SellerDataRecord) => void;
  onInfoPopPress?: () => void;
}

const ribbons: Ribbons = [
  ['isCategoryLeader', images.CategoryLeader, 68, 18],
  ['isSponsoredListing', images.SponsoredListing, 74, 18],
  ['isIndustrialLeader', images.IndustrialLeader, 65, 18],
];

/** The card of the vertical lists. */
export function ProductCategory({ product: card = {}, showShimmer, setSellerDataRef, ...on }: ProductCategoryProps) {
  if (showShimmer) return <CardShimmer />;
  const { rupess, mText, buyerFeedback, memberSince, isProductRecord } = card;

  return (
    <WideCard
      card={card}
      ribbons={ribbons}
      standIn={isProductRecord ? images.DefaultProductImage : images.suplierImage}
      standInHeight={140}
      withoutNumber="alert"
      onPress={() => on.onProductPress?.(card)}
      onWhatsapp={() => on.onWhatsaapPress?.(card)}
      onInfoPopPress={on.onInfoPopPress}
      onSent={request => setSellerDataRef?.(sellerDataOf(card, request))}
      overPicture={
        on.onWishListPress && <WishlistHeart productID={card.productID} onPress={() => on.onWishListPress?.(card)} />
      }
      facts={
        !!rupess && (
          <View style={styles.prices}>
            <CustomText numberOfLines={1} style={styles.price}>
              {rupess}
            </CustomText>
            {!!mText && (
              <CustomText numberOfLines={1} style={styles.moq}>
                MOQ: {mText}
              </CustomText>
            )}
          </View>
        )
      }
      besideCompany={
        !!buyerFeedback &&
        buyerFeedback !== '0' && (
          <CustomText style={styles.rating}>
            {buyerFeedback}
            <CustomText style={styles.star}>⭐</CustomText>
          </CustomText>
        )
      }
      besideCity={
        !!memberSince &&
        String(memberSince).toLowerCase() !== '0 years' && <Tag title={`Member Since: ${memberSince}`} />
      }
    />
  );
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: widthPixels(12) },
  price: {
    flexShrink: 0,
    maxWidth: widthPixels(160),
    fontFamily: fonts.SemiBold,
    fontSize: scaledFont(15),
    color: colors.lightNessBlue,
  },
  moq: { flexShrink: 1, fontFamily: fonts.Regular, fontSize: scaledFont(12), color: colors.textColor },
  rating: { fontFamily: fonts.Medium, fontSize: scaledFont(12), color: colors.darkBlue },
  star: { fontSize: scaledFont(9) },
});
