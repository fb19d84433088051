import Share from 'lucide-react-native/icons/share-2';
import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { IconButton } from '@/components/buttons/IconButton';
import { BadgeCells } from '@/components/cards/BadgeCells';
import { images } from '@/constants/images';
import { settings } from '@/constants/settings';
import type { ProductDetailRecord } from '@/services/product';
import { colors } from '@/theme/colors';
import { onShare } from '@/utils/handOff';
import { capitalize } from '@/utils/text';
import { productDetailsStaticNumber as numbers, ProductDetailstyles as styles } from '../styles';
import type { ProductDetailsScreenParams } from '../useProductPage';
import { BodyText } from './texts';
import { WishButton } from './WishButton';

interface ProductHeadProps {
  product: ProductDetailRecord['product_data']['data'];
  shown: ProductDetailsScreenParams;
  onCompanyPress: () => void;
}

/** Image, name, seller and price. */
export function ProductHead({ product, shown, onCompanyPress }: ProductHeadProps) {
  const { product_name, co_name, city, price, moq } = product;
  const hasBadges = product.premium_seller || product.industrialLeader || product.has_veriseal;
  const share = () => {
    const url = settings.siteHost + (product.prod_url ?? '').replace(/^\//, '');
    void onShare(`Checkout our product ${product_name ?? ''} on ${co_name ?? ''} click here- ${url}`);
  };

  return (
    <>
      {product.product_image?.includes('https') && (
        <Picture
          source={{ uri: product.product_image }}
          fallback={images.DefaultProductImage}
          accessibilityLabel={product_name}
          style={styles.picture}
        />
      )}
      <View style={styles.section}>
        <View style={styles.nameRow}>
          <Heading numberOfLines={2} size={17} style={styles.name}>
            {capitalize(product_name)}
          </Heading>
          <WishButton product_id={product.product_id} source={shown.source} />
          <IconButton label="Share" size={numbers.roundButton} style={styles.roundButton} onPress={share}>
            <Picture
              source={images.shareImage}
              size={numbers.roundButtonIcon}
              drawing={<Share size={numbers.roundButtonIcon} color={colors.darkBlue} />}
            />
          </IconButton>
        </View>
        <Touch role="link" hitSlop={8} style={styles.iconRow} onPress={onCompanyPress}>
          <Picture source={images.NewBriefcaseImage} size={numbers.rowIcon} />
          <CustomText numberOfLines={1} size={13} weight="Medium" color={colors.lightNessBlue} style={styles.company}>
            {capitalize(co_name)}
          </CustomText>
        </Touch>
        {!!city && <Tag title={city} tagColor={colors.blue} tagContainerStyle={styles.city} />}
      </View>
      {!!hasBadges && (
        <>
          <Line withCommonPadding />
          <BadgeCells
            style={styles.section}
            badges={[
              [product.has_veriseal, images.SellerTusted],
              [product.industrialLeader, images.IndustrialLeader],
              [product.premium_seller, images.PremiumSellerImage],
              [product.super_seller, images.superSellerImage],
              [product.super_premium_seller, images.superPremiumImage],
              [product.super_pravella_seller_package, images.SuperPravellaImage],
            ]}
          />
        </>
      )}
      <Line withCommonPadding />
      {!!price && (
        <View style={styles.section}>
          <View>
            <CustomText size={20} weight="SemiBold" color={colors.lightNessBlue} style={styles.price}>
              {price}
            </CustomText>
            {!!moq && <BodyText>Minimum order quantity - {moq}</BodyText>}
          </View>
        </View>
      )}
    </>
  );
}
