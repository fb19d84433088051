import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import type { ListingItem } from '@/services/product';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Tag } from '../base/Tag';
import { Touch } from '../base/Touch';
import { CardShimmer } from './CardShimmer';
import { InquiryOrigin } from './InquiryOrigin';
import { listingItemToCard } from './mappers';
import { sellerDataOf, type SellerDataRecord } from './records';
import { type Ribbons, WideCard } from './WideCard';

interface NewProductCategoryPProps {
  product: ListingItem;
  showShimmer?: boolean;
  // Handlers receive the row, so that all rows of a list can share them.
  onProductPress?: (product: ListingItem) => void;
  onWhatsappPress?: (product: ListingItem) => void;
  onWebsitePress?: (url: string) => void;
  setSellerDataRef?: (data: SellerDataRecord) => void;
  onInfoPopPress?: () => void;
}

const ribbons: Ribbons = [
  ['isIndustrialLeader', images.NewIndustryLeader, 57, 25],
  ['isCategoryLeader', images.NewCategoryImage, 57, 25],
  ['isSponsoredListing', images.NewSponesarImage, 57, 25],
];

/** The search result card. */
export function NewProductCategoryP({ product, showShimmer, setSellerDataRef, ...on }: NewProductCategoryPProps) {
  if (showShimmer) return <CardShimmer />;
  const card = listingItemToCard(product);
  const { memberSince, businessType, mCatalogDomain, catalogDomain } = card;
  const key = card.isProductRecord ? card.productID : card.profileId;
  const website = mCatalogDomain || catalogDomain;
  const isMember = !!memberSince && memberSince !== '0' && String(memberSince).toLowerCase() !== '0 years';

  return (
    <WideCard
      card={card}
      ribbons={ribbons}
      fallback={card.isProductRecord ? images.DefaultProductImage : images.suplierImage}
      fallbackHeight={210}
      onPress={() => key != null && on.onProductPress?.(product)}
      onWhatsapp={() => on.onWhatsappPress?.(product)}
      onInfoPopPress={on.onInfoPopPress}
      onSent={request => setSellerDataRef?.(sellerDataOf(card, request))}
      overPicture={
        card.madeIndia && <Picture source={images.IndiaNewImage} size={widthPixels(22)} style={styles.india} />
      }
      price={card.rupess || card.rupessRange}
      moq={card.mText}
      underPrice={
        (isMember || !!businessType) && (
          <View style={styles.row}>
            {isMember && (
              <Tag
                title={`${memberSince} Years`}
                tagColor={colors.textColor}
                tagStyle={styles.tag}
                tagContainerStyle={styles.tagPlace}
              />
            )}
            {!!businessType && (
              <CustomText
                numberOfLines={1}
                size={11}
                weight="Regular"
                color={colors.headingtext}
                style={styles.businessType}
              >
                Business Type : {businessType}
              </CustomText>
            )}
          </View>
        )
      }
      besideCity={
        !!website && (
          <Touch hitSlop={10} label="Website" style={styles.website} onPress={() => on.onWebsitePress?.(website)}>
            {mCatalogDomain ? (
              <Picture source={images.DeviceMobileImage} style={styles.mobileSite} />
            ) : (
              <>
                <Picture source={images.DeviceMonitorImage} size={widthPixels(18)} />
                <CustomText size={12} weight="Medium" color={colors.containsBlue}>
                  Website
                </CustomText>
              </>
            )}
          </Touch>
        )
      }
      besideBadges={<InquiryOrigin preference={card.isF} />}
    />
  );
}

const styles = StyleSheet.create({
  india: { position: 'absolute', top: heightPixels(175), right: widthPixels(10) },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  businessType: { flexShrink: 1 },
  tagPlace: { margin: 0 },
  tag: {
    minWidth: widthPixels(60),
    textAlign: 'center',
    paddingHorizontal: widthPixels(6),
    backgroundColor: colors.inputBackground,
  },
  website: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(4) },
  mobileSite: { width: widthPixels(54), height: heightPixels(18) },
});
