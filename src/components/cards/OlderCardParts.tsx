import { StyleSheet, View } from 'react-native';

import { RatingSvg } from '@/resources/icons';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { useSellerContact } from '../contact/useSellerContact';
import type { ProductCardRecord } from './records';

/** The older cards allow calls and inquiries without a complete profile. */
export const useOpenContact = ({ productID, source, mobileNumber, mText }: ProductCardRecord) =>
  useSellerContact(
    { productID, source, number: mobileNumber, title: 'Get Best Price For', mText },
    { gated: false, logEvent: false },
  );

export const RatingBadge = ({ rating }: Pick<ProductCardRecord, 'rating'>) => (
  <View style={styles.badge}>
    <CustomText size={12} weight="Medium" color={colors.white}>
      {rating}
    </CustomText>
    <RatingSvg width={widthPixels(10)} height={widthPixels(10)} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: widthPixels(10),
    bottom: heightPixels(10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(4),
    height: heightPixels(29),
    paddingHorizontal: widthPixels(8),
    borderRadius: 5,
    backgroundColor: `${colors.black}80`,
  },
});
