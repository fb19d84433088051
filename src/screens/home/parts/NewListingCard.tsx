import { View as PlainView, StyleSheet } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { View } from '@/components/base/View';
import { images } from '@/constants/images';
import type { ProductDataItem } from '@/services/home';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { capitalize } from '@/utils/text';

type Product = ProductDataItem['product_data'];
export type RailProduct = Pick<Product, 'product_id' | 'product_name' | 'product_image' | 'price' | 'moq' | 'source'>;

interface NewListingCardProps {
  item: { product_data: RailProduct };
  /** Position in the rail. */
  index: number;
  /** Set by the rail; the product's own flag is ignored. */
  has_veriseal?: boolean;
  onItemPress: (product: RailProduct) => void;
}

export function NewListingCard({ item, index, has_veriseal, onItemPress }: NewListingCardProps) {
  const { product_image, product_name, price, moq } = item.product_data;

  return (
    <View role="listitem" style={[styles.shadow, index === 0 && styles.first]}>
      <Touch
        label={product_name ? undefined : 'Product'}
        style={styles.card}
        onPress={() => onItemPress(item.product_data)}
      >
        <Picture source={{ uri: product_image }} fallback={images.DefaultProductImage} size={cardWidth} />
        <Line style={styles.line} />
        {has_veriseal && (
          <PlainView style={styles.badge}>
            <Picture source={images.GreenTrusted} aria-label="Trusted" style={styles.badgePicture} />
          </PlainView>
        )}
        <CustomText numberOfLines={2} size={14} weight="Medium" color={colors.black} style={styles.name}>
          {capitalize(product_name)}
        </CustomText>
        <Line style={styles.line} />
        <CustomText numberOfLines={1} size={12} weight="Medium" color={colors.tagHexGreen} style={styles.price}>
          {price}
        </CustomText>
        {Number(moq ?? 0) !== 0 && (
          <CustomText numberOfLines={1} size={10} weight="Regular" color={colors.headingtext} style={styles.moq}>
            MOQ- {moq}
          </CustomText>
        )}
      </Touch>
    </View>
  );
}

const cardWidth = widthPixels(143);
const badgeHeight = 24;
const text = { marginLeft: widthPixels(12), width: widthPixels(119) };

const styles = StyleSheet.create({
  shadow: {
    marginTop: heightPixels(12),
    marginRight: widthPixels(12),
    marginBottom: heightPixels(22),
    borderRadius: widthPixels(24),
    shadowColor: tones.cardShadow,
    shadowOpacity: 0.05,
    shadowRadius: 20,
    shadowOffset: { width: 0, height: 10 },
  },
  first: { marginLeft: commonLayouts.sideMargin },
  card: {
    flex: 1,
    width: cardWidth,
    minHeight: widthPixels(254), // the text needs more on tall screens
    paddingBottom: heightPixels(10),
    overflow: 'hidden',
    borderRadius: widthPixels(24),
    backgroundColor: colors.white,
  },
  line: { width: cardWidth, backgroundColor: tones.cardDivider },
  badge: {
    position: 'absolute',
    top: cardWidth + heightPixels(12) - widthPixels(badgeHeight),
    left: widthPixels(12),
    width: widthPixels(50),
    height: widthPixels(badgeHeight),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.searchBackGround,
  },
  badgePicture: { width: widthPixels(42), height: heightPixels(16) },
  name: {
    ...text,
    height: heightPixels(34),
    marginTop: heightPixels(22),
    marginBottom: heightPixels(8),
    lineHeight: heightPixels(16),
  },
  price: { ...text, marginTop: heightPixels(10), lineHeight: heightPixels(16) },
  moq: { ...text, marginTop: heightPixels(4), lineHeight: heightPixels(14) },
});
