import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { settings } from '@/constants/settings';
import { open, webPage } from '@/navigation';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { sellerHomeStyles as shared } from '../styles';

export function PlanOfferBanner() {
  const offer = useAppSelector(state => state.homeReducer.sellerBannerData);
  const price = offer?.price ?? '';

  return (
    <Touch
      activeOpacity={0.8}
      style={[shared.block, shared.card, styles.banner]}
      onPress={() => open(webPage(settings.offersPage, 'Subscription plan'))}
    >
      <View style={StyleSheet.absoluteFill}>
        <Picture source={images.SellerBannerBG} contentFit="cover" style={styles.background} />
      </View>
      <View style={styles.texts}>
        <CustomText size={17} weight="SemiBold" color={colors.BlueWhole}>
          {offer?.package_name}
        </CustomText>
        <CustomText size={11} weight="Regular" color={colors.darkBlue}>
          {offer?.msg_data}
        </CustomText>
      </View>
      <View style={[shared.row, styles.footer]}>
        <View style={[shared.row, styles.pill]}>
          <CustomText size={12} weight="SemiBold" color={colors.textBlue}>
            Avail Offer
          </CustomText>
          <Picture source={images.BlueArrow} size={widthPixels(14)} />
        </View>
        {price !== '' && (
          <View>
            <CustomText size={15} weight="SemiBold" color={colors.BlueWhole}>
              ₹ {price}
            </CustomText>
            <CustomText size={10} weight="Regular" color={colors.darkBlue} style={styles.period}>
              Yearly
            </CustomText>
          </View>
        )}
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  banner: {
    justifyContent: 'space-between',
    gap: heightPixels(6),
    minHeight: heightPixels(130),
    paddingHorizontal: widthPixels(16),
    paddingVertical: heightPixels(12),
    overflow: 'hidden',
  },
  background: { width: '100%', height: '100%' },
  texts: { width: widthPixels(205) },
  footer: { gap: widthPixels(14) },
  pill: {
    height: heightPixels(32),
    paddingHorizontal: widthPixels(14),
    borderRadius: heightPixels(16),
    backgroundColor: colors.white,
  },
  period: { marginTop: -heightPixels(3) },
});
