import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Tag } from '../base/Tag';
import { Touch } from '../base/Touch';
import { CustomGradientButton } from '../buttons/CustomGradientButton';
import { CardPicture } from './CardPicture';
import { olderCardShape } from './cardShapes';
import { CardShimmer } from './CardShimmer';
import { RatingBadge, useOpenContact } from './OlderCardParts';
import type { ProductCardRecord } from './records';

interface ProductCardProps {
  product?: ProductCardRecord;
  showShimmer?: boolean;
  onProductPress?: () => void;
}

/** The older full-width card. */
export function ProductCard({ product = {}, showShimmer, onProductPress }: ProductCardProps) {
  const { call, inquire, overlays } = useOpenContact(product);
  if (showShimmer) return <CardShimmer />;

  return (
    <>
      <Touch accessible={false} role="none" activeOpacity={0.85} style={styles.card} onPress={onProductPress}>
        <View>
          <CardPicture source={product.productImageUrl} style={styles.picture} />
          {!!product.rating && <RatingBadge rating={product.rating} />}
        </View>
        <View style={styles.texts}>
          <CustomText numberOfLines={1} size={14} weight="Medium" color={colors.darkBlue}>
            {product.description}
          </CustomText>
          <CustomText numberOfLines={1} size={12} weight="Regular" color={colors.textBlackLight}>
            {product.companyName}
          </CustomText>
          <View style={styles.row}>
            <Tag title={product.readyWrite} />
            {!!product.mumbaiWrite && <Tag title={product.mumbaiWrite} tagColor={colors.darkBlue} />}
          </View>
          <View style={styles.row}>
            <View style={styles.prices}>
              {!!product.rupess && <CustomText numberOfLines={1}>{product.rupess}</CustomText>}
              {!!product.mText && <CustomText numberOfLines={1}>{product.mText}</CustomText>}
            </View>
            <CustomGradientButton
              title={product.inquiry}
              style={styles.inquiry}
              textStyle={styles.buttonText}
              RightImage={<Picture source={images.inquiryIcon} size={widthPixels(12)} />}
              onPress={inquire}
            />
            <CustomGradientButton
              isWhite
              title="Call"
              style={styles.call}
              textStyle={styles.buttonText}
              RightImage={<Phone size={heightPixels(12)} color={colors.containsBlue} />}
              onPress={call}
            />
          </View>
        </View>
      </Touch>
      {overlays}
    </>
  );
}

const styles = StyleSheet.create({
  card: olderCardShape,
  picture: { width: '100%', height: heightPixels(142) },
  texts: { height: heightPixels(134), gap: heightPixels(4), padding: widthPixels(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(5) },
  prices: { flex: 1 },
  inquiry: { width: widthPixels(100), height: commonLayouts.buttonHeight.small },
  call: { width: widthPixels(65), height: commonLayouts.buttonHeight.small },
  buttonText: { fontSize: scaledFont(11), letterSpacing: 0 },
});
