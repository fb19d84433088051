import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { raised } from '@/theme/shadows';
import { capitalize } from '@/utils/text';
import { CustomText } from '../base/CustomText';
import { Line } from '../base/Line';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { Shimmer } from '../placeholders/Shimmer';

interface ListedProduct {
  product_image?: string | null;
  product_name?: string | null;
  price?: string | number | null;
  moq?: string | number | null;
}

interface ListingCardProps<Product extends ListedProduct> {
  item: { product_data: Product };
  index: number;
  onItemPress: (product: Product) => void;
  has_veriseal?: boolean | number;
}

/** A product card for horizontal rails. */
export function ListingCard<Product extends ListedProduct>(props: ListingCardProps<Product>) {
  const product = props.item.product_data;
  const { product_name: name, price, moq } = product;

  return (
    <Touch style={[styles.card, props.index === 0 && styles.first]} onPress={() => props.onItemPress(product)}>
      <Picture source={{ uri: product.product_image }} fallback={images.DefaultProductImage} style={styles.image} />
      {!!props.has_veriseal && (
        <View style={styles.badge}>
          <Picture source={images.SellerTusted} style={styles.badgeImage} />
        </View>
      )}
      <Line style={styles.line} />
      <View style={styles.texts}>
        <CustomText
          numberOfLines={price == null ? 3 : 2}
          size={12}
          weight="Medium"
          color={colors.darkBlue}
          style={styles.name}
        >
          {typeof name === 'string' ? capitalize(name) : ''}
        </CustomText>
        {price != null && (
          <CustomText
            numberOfLines={moq == null ? 2 : 1}
            size={11}
            weight="Regular"
            color={colors.tagBlue}
            style={styles.price}
          >
            {price}
          </CustomText>
        )}
      </View>
    </Touch>
  );
}

export const ListingItemShimmer = () => (
  <View style={styles.placeholder}>
    <Shimmer style={styles.placeholderImage} />
    <View style={styles.placeholderTexts}>
      {[1, 2, 3].map(bar => (
        <Shimmer key={bar} style={styles.bar} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: widthPixels(124),
    height: widthPixels(184),
    marginRight: widthPixels(12),
    borderWidth: widthPixels(1),
    borderRadius: widthPixels(8),
    borderColor: colors.OvGrey,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  first: { marginLeft: commonLayouts.sideMargin },
  image: { width: '100%', aspectRatio: 1, backgroundColor: colors.white },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: widthPixels(50),
    height: widthPixels(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomRightRadius: widthPixels(8),
    backgroundColor: colors.white,
  },
  badgeImage: { width: widthPixels(42), height: heightPixels(16) },
  line: { backgroundColor: colors.OvGrey },
  texts: { padding: widthPixels(8) },
  name: { lineHeight: heightPixels(16) },
  price: { marginTop: heightPixels(2), lineHeight: heightPixels(16) },
  placeholder: {
    width: widthPixels(124),
    margin: widthPixels(5),
    borderWidth: 2,
    borderRadius: 5,
    borderColor: colors.borderGrey,
    backgroundColor: colors.headerWhite,
    overflow: 'hidden',
    ...raised(5, colors.shadowGrey),
  },
  placeholderImage: { width: '100%', height: heightPixels(127), borderRadius: 0 },
  placeholderTexts: { padding: widthPixels(5), backgroundColor: colors.headerWhite },
  bar: { alignSelf: 'center', width: widthPixels(110), marginTop: heightPixels(5) },
});
