import { StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { type ImageKey, images } from '@/constants/images';
import { openRequirement } from '@/navigation';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

const seasonData: [productName: string, productImage: ImageKey][] = [
  ['Electrical Appliances', 'ElectricalNewImage'],
  ['Apparel and Fashion', 'ApparelNewImage'],
  ['Home Textiles & Furnishings', 'HomeTextilesFurnishings'],
  ['Skincare & Bath Products', 'SkincareBathProducts'],
  ['Summer Footwear', 'SummerFootwear'],
  ['Deos & Bath Products', 'DeosBathProducts'],
  ['Accessories', 'AccessoriesNewImage'],
  ['Sun shades & Umbrellas', 'SunShadesUmbrellas'],
  ['Food Products & Flavored Syrups', 'FoodProductsFlavoredSyrups'],
];

export const SeasonDealComponent = () => (
  <View style={styles.container}>
    <View style={StyleSheet.absoluteFill}>
      <Picture source={images.BackgroundColorImage} contentFit="cover" style={styles.background} />
    </View>
    <View role="heading">
      <CustomText size={18} weight="Medium" color={colors.darkBlue} style={styles.heading}>
        Summer-Ready Deals.
      </CustomText>
      <CustomText size={20} weight="Bold" color={colors.darkBlue} style={styles.heading}>
        Verified Suppliers.
      </CustomText>
      <CustomText size={18} weight="Medium" color={colors.darkBlue} style={styles.heading}>
        Just a Click Away.
      </CustomText>
    </View>
    <CustomScrollView horizontal contentContainerStyle={styles.cards}>
      {seasonData.map(([productName, productImage]) => (
        <View key={productName} style={styles.card}>
          <Picture source={images[productImage]} style={styles.picture} />
          <CustomText numberOfLines={2} size={12} weight="Medium" color={colors.darkBlue} style={styles.name}>
            {productName}
          </CustomText>
          <Touch label={`Buy Now ${productName}`} hitSlop={8} style={styles.button} onPress={openRequirement}>
            <CustomText size={12} weight="SemiBold" color={colors.white}>
              Buy Now
            </CustomText>
          </Touch>
        </View>
      ))}
    </CustomScrollView>
  </View>
);

const styles = StyleSheet.create({
  container: { marginTop: heightPixels(24), paddingVertical: heightPixels(24), gap: heightPixels(16) },
  background: { width: '100%', height: '100%' },
  heading: { lineHeight: scaledFont(26), textAlign: 'center' },
  cards: { gap: widthPixels(12), paddingHorizontal: commonLayouts.sideMargin },
  card: {
    alignItems: 'center',
    width: widthPixels(132),
    padding: widthPixels(12),
    borderRadius: widthPixels(16),
    backgroundColor: colors.white,
  },
  picture: { width: widthPixels(108), height: widthPixels(88) },
  name: {
    height: heightPixels(34),
    marginVertical: heightPixels(8),
    lineHeight: heightPixels(17),
    textAlign: 'center',
  },
  button: {
    width: '100%',
    height: heightPixels(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: heightPixels(15),
    backgroundColor: colors.tagOrange,
  },
});
