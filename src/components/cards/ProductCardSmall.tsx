import Dots from 'lucide-react-native/icons/ellipsis-vertical';
import Heart from 'lucide-react-native/icons/heart';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { alert } from '@/platform/dialogs';
import { GroupCart } from '@/resources/icons';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Tag } from '../base/Tag';
import { Touch } from '../base/Touch';
import { CustomGradientButton } from '../buttons/CustomGradientButton';
import { IconButton } from '../buttons/IconButton';
import { CardPicture } from './CardPicture';
import { discShape } from './cardShapes';
import { RatingBadge, useOpenContact } from './OlderCardParts';
import type { ProductCardRecord } from './records';

interface ProductCardSmallProps {
  product: ProductCardRecord;
  onPress?: () => void;
  onWishlistPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const iconSize = heightPixels(15);

/** An older card for grids. */
export function ProductCardSmall({ product, onPress, onWishlistPress, style }: ProductCardSmallProps) {
  const { inquire, overlays } = useOpenContact(product);

  return (
    <>
      <Touch accessible={false} role="none" activeOpacity={0.85} style={[styles.card, style]} onPress={onPress}>
        <View>
          <CardPicture source={product.productImageUrl} style={styles.picture} />
          <View style={styles.icons}>
            <IconButton label="Add to wishlist" size={widthPixels(20)} style={styles.icon} onPress={onWishlistPress}>
              <Heart size={iconSize} color={colors.placeholder} />
            </IconButton>
            <View style={styles.icon}>
              <Dots size={iconSize} color={colors.placeholder} />
            </View>
          </View>
          <RatingBadge rating={product.rating} />
        </View>
        <View style={styles.texts}>
          <CustomText numberOfLines={2} size={12} weight="Medium" color={colors.darkBlue}>
            {product.description}
          </CustomText>
          <View style={styles.row}>
            <Tag title={product.readyWrite} />
            <Tag title={product.mumbaiWrite ?? ''} numberOfLines={1} tagContainerStyle={styles.city} />
          </View>
          <CustomText numberOfLines={1}>{product.rupess}</CustomText>
          <CustomText numberOfLines={1}>{product.mText}</CustomText>
          <View style={styles.row}>
            <CustomGradientButton
              title={product.inquiry}
              style={styles.inquiry}
              textStyle={styles.buttonText}
              onPress={inquire}
            />
            <IconButton label="Cart" size={widthPixels(34)} onPress={() => alert('Please add item')}>
              <GroupCart width={widthPixels(34)} height={widthPixels(34)} />
            </IconButton>
          </View>
        </View>
      </Touch>
      {overlays}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    width: widthPixels(154),
    height: heightPixels(297),
    borderWidth: 1.2,
    borderRadius: 5,
    borderColor: colors.borderGrey,
    backgroundColor: colors.white,
    boxShadow: `0 2px 6px ${colors.darkBlue}26`,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: heightPixels(139) },
  icons: { position: 'absolute', top: 10, right: 10, flexDirection: 'row', gap: 10 },
  icon: discShape,
  texts: { flex: 1, gap: heightPixels(3), padding: widthPixels(8) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  city: { flexShrink: 1 },
  inquiry: { width: widthPixels(100), height: commonLayouts.buttonHeight.small },
  buttonText: { fontSize: scaledFont(11), letterSpacing: 0 },
});
