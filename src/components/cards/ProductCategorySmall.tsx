import Phone from 'lucide-react-native/icons/phone';
import Send from 'lucide-react-native/icons/send';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { capitalize } from '@/utils/text';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { ContactButton } from '../contact/ContactButtons';
import { useSellerContact } from '../contact/useSellerContact';
import { Shimmer } from '../placeholders/Shimmer';
import { CardPicture } from './CardPicture';
import { cardShape } from './cardShapes';
import { type ProductCardRecord, sellerDataOf, type SellerDataRecord } from './records';

interface ProductCategorySmallProps {
  item: ProductCardRecord;
  /** Receives the record, so that all cards of a rail can share one handler. */
  onPress?: (item: ProductCardRecord) => void;
  showShimmer?: boolean;
  style?: StyleProp<ViewStyle>;
  setSellerDataRef?: (data: SellerDataRecord) => void;
  onInfoPopPress?: () => void;
}

/** The card for rails and grids. */
export function ProductCategorySmall(props: ProductCategorySmallProps) {
  const { item, onPress, showShimmer, style, setSellerDataRef, onInfoPopPress } = props;
  const { description, rupess, companyName, default_mobile } = item;
  const { call, inquire, overlays } = useSellerContact(
    {
      productID: item.productID,
      source: item.source,
      number: default_mobile,
      title: `Get Best Price For ${description || ''}`,
      mText: item.mText,
    },
    {
      onInfoPopPress,
      onSent: request => {
        const mobileNumber = String(default_mobile ?? '');
        setSellerDataRef?.({ ...sellerDataOf(item, request), mobileNumber, default_mobile: mobileNumber });
      },
    },
  );
  if (showShimmer) return <SmallCardShimmer />;

  return (
    <View style={[styles.place, style]}>
      <View style={styles.card}>
        <Touch style={styles.press} activeOpacity={0.85} onPress={() => onPress?.(item)}>
          <CardPicture source={item.productImageUrl} style={styles.picture} />
          <View style={styles.texts}>
            {!!description && (
              <CustomText numberOfLines={3} size={12} weight="Medium" color={colors.darkBlue} style={styles.name}>
                {capitalize(description)}
              </CustomText>
            )}
            {!!rupess && (
              <CustomText numberOfLines={1} size={12} weight="SemiBold" color={colors.lightNessBlue}>
                {rupess}
              </CustomText>
            )}
            {!!companyName && (
              <CustomText
                numberOfLines={rupess ? 1 : 3}
                size={10}
                weight="Regular"
                color={colors.headingtext}
                style={styles.company}
              >
                {capitalize(companyName)}
              </CustomText>
            )}
          </View>
        </Touch>
        <View style={styles.buttons}>
          <ContactButton
            fill="blue"
            label="Send Inquiry"
            icon={images.inquiryIcon}
            iconSize={12}
            FallbackIcon={Send}
            style={styles.inquiry}
            onPress={inquire}
          />
          <ContactButton
            fill="white"
            label="Call"
            icon={images.callBlueCard}
            FallbackIcon={Phone}
            style={styles.call}
            onPress={call}
          />
        </View>
      </View>
      {overlays}
    </View>
  );
}

const SmallCardShimmer = () => (
  <View style={styles.placeholder}>
    <Shimmer style={styles.picture} />
    <Shimmer style={styles.line} />
    <Shimmer style={[styles.line, styles.highLine]} />
    <View style={styles.buttons}>
      <Shimmer style={styles.inquiry} />
      <Shimmer style={styles.call} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { padding: widthPixels(8) },
  card: { ...cardShape, width: widthPixels(156), height: heightPixels(304) },
  press: { flex: 1 },
  picture: { width: '100%', height: heightPixels(140) },
  texts: { flex: 1, gap: heightPixels(4), padding: widthPixels(12), borderTopWidth: 1, borderColor: colors.borderGrey },
  name: { lineHeight: scaledFont(16) },
  company: { lineHeight: scaledFont(14) },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: widthPixels(12),
    marginBottom: heightPixels(12),
  },
  inquiry: { width: widthPixels(76), height: heightPixels(38), borderRadius: widthPixels(6) },
  call: { width: widthPixels(42), height: heightPixels(38), borderRadius: widthPixels(6) },
  placeholder: {
    ...cardShape,
    width: widthPixels(154),
    height: heightPixels(280),
    marginTop: heightPixels(16),
  },
  line: { alignSelf: 'center', width: widthPixels(130), height: heightPixels(12), marginTop: heightPixels(10) },
  highLine: { height: heightPixels(32), marginBottom: 'auto' },
});
