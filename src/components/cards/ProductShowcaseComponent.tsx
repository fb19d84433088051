import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import type { ShowcaseItem } from '@/services/product';
import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { ContactButton } from '../contact/ContactButtons';
import { useSellerContact } from '../contact/useSellerContact';
import { CardShimmer } from './CardShimmer';
import { sellerDataOf, type SellerDataRecord } from './records';

interface ProductShowcaseComponentProps {
  product: ShowcaseItem;
  showShimmer?: boolean;
  // Handlers receive the row, so that all cards of the strip can share them.
  onProductPress?: (product: ShowcaseItem) => void;
  onWhatsappPress?: (product: ShowcaseItem) => void;
  setSellerDataRef?: (data: SellerDataRecord) => void;
  onInfoPopPress?: () => void;
}

/** The tall card of the "Product Showcase" in the search results. */
export function ProductShowcaseComponent(props: ProductShowcaseComponentProps) {
  const { product, showShimmer, onProductPress, onWhatsappPress, setSellerDataRef, onInfoPopPress } = props;
  const { product_id, product_name, product_description, product_image, price, moq, co_name, source } = product;
  const { inquire, overlays } = useSellerContact(
    { productID: product_id, source, title: `Get Best Price For ${product_description || ''}`, mText: moq },
    {
      needsProductId: true,
      onInfoPopPress,
      onSent: request =>
        setSellerDataRef?.(
          sellerDataOf(
            {
              productID: product_id,
              companyName: co_name,
              description: product_description,
              rupess: price,
              productImageUrl: product_image,
              source,
            },
            request,
          ),
        ),
    },
  );
  if (showShimmer) return <CardShimmer />;
  const press = () => onProductPress?.(product);

  return (
    <View style={styles.strip}>
      <Touch accessible={false} role="none" tabIndex={-1} activeOpacity={1} style={styles.card} onPress={press}>
        <Picture source={{ uri: product_image }} contentFit="cover" style={styles.picture} />
        <View style={[styles.texts, source === 'CATALOG' && styles.tallTexts]}>
          <Touch role="link" activeOpacity={1} onPress={press}>
            <CustomText numberOfLines={2} size={13} weight="Medium" color={colors.darkBlue} style={styles.name}>
              {product_name}
            </CustomText>
          </Touch>
          {!!price && (
            <CustomText numberOfLines={1} size={14} weight="SemiBold" color={colors.lightNessBlue}>
              {price}
            </CustomText>
          )}
          {!!moq && (
            <CustomText numberOfLines={1} size={11} weight="Regular" color={colors.textColor}>
              {moq}
            </CustomText>
          )}
          <CustomText numberOfLines={1} size={11} weight="Regular" color={colors.textColor} style={styles.company}>
            {co_name}
          </CustomText>
          <View style={styles.buttons}>
            <ContactButton
              fill="green"
              icon={images.WhatsaapN}
              iconSize={30}
              style={styles.button}
              onPress={() => onWhatsappPress?.(product)}
            >
              <View>
                <CustomText size={12} weight="Medium" color={colors.white} style={styles.buttonTitle}>
                  WhatsApp
                </CustomText>
                <CustomText size={8} weight="Regular" color={colors.white} style={styles.offer}>
                  Get Best Price
                </CustomText>
              </View>
            </ContactButton>
            <ContactButton fill="blue" title="Send Inquiry" style={styles.button} onPress={inquire}>
              <Picture source={images.UpArrow} size={widthPixels(12)} />
            </ContactButton>
          </View>
        </View>
      </Touch>
      {overlays}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingVertical: heightPixels(8) },
  card: {
    width: widthPixels(186),
    height: heightPixels(420),
    marginLeft: widthPixels(16),
    marginVertical: heightPixels(15),
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colors.borderGrey,
    backgroundColor: colors.white,
    boxShadow: `0 4px 12px ${colors.darkBlue}1a`,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: heightPixels(184) },
  texts: { minHeight: heightPixels(184), gap: heightPixels(4), padding: widthPixels(14), flexGrow: 1 },
  tallTexts: { minHeight: heightPixels(214) },
  name: { lineHeight: scaledFont(18) },
  company: { width: widthPixels(140) },
  buttons: { alignItems: 'center', gap: heightPixels(8), marginTop: 'auto' },
  button: { width: widthPixels(140), height: heightPixels(40), borderRadius: heightPixels(20) },
  buttonTitle: { lineHeight: scaledFont(15) },
  offer: { lineHeight: scaledFont(11) },
});
