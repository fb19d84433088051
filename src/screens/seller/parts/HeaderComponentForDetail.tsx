import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Header } from '@/components/headers/Header';
import { ProfileWithGradientBackground } from '@/components/headers/ProfileWithGradientBackground';
import { images } from '@/constants/images';
import { Calendar, Locationss } from '@/resources/icons';
import type { SellerDetailRecord } from '@/services/seller';
import { colors } from '@/theme/colors';
import { capitalize } from '@/utils/text';
import { sellerDetailStaticNumber as numbers, Sellerdtailstyles as styles } from '../styles';
import { Fact } from './Fact';
import { HeaderPlaceholder } from './placeholders';

interface HeaderComponentForDetailProps {
  /** Placeholders are shown without it. */
  seller?: SellerDetailRecord;
  onBackPress: () => void;
}

const sellerImage = (logo?: string) => (logo ? `data:image/jpg;base64,${logo}` : images.UserBlankCircle);

export const HeaderComponentForDetail = ({ seller, onBackPress }: HeaderComponentForDetailProps) => (
  <>
    <Header title={seller?.co_name} onBackPress={onBackPress} />
    <View style={styles.artwork}>
      <ProfileWithGradientBackground
        profileImage={sellerImage(seller?.co_logo)}
        negativeImageMargin={numbers.negativeWidth}
      />
    </View>
    {seller ? <Company seller={seller} /> : <HeaderPlaceholder />}
  </>
);

const badges = [
  ['has_veriseal', images.SellerTusted, 'Trusted seller'],
  ['ifIndustrialLeader', images.industryLeaders, 'Industry leader'],
  ['super_pravella_seller', images.SuperPravellaImage, 'Super Pravella seller'],
  ['premium_seller', images.PremiumSellerImage, 'Premium seller'],
  ['super_seller', images.superSellerImage, 'Super seller'],
  ['super_premium_seller', images.superPremiumImage, 'Super premium seller'],
] as const;

const iconSize = { width: numbers.iconSize, height: numbers.iconSize };

const joined = (separator: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(separator);

function Company({ seller }: { seller: SellerDetailRecord }) {
  const { co_name: sellerIndustryName, owner_name: sellerOwnerName, member_since: sellerSince } = seller;
  const { address: addressOne, city, state, pincode } = seller;
  const hasBadgeRow = !!(seller.has_veriseal || seller.ifIndustrialLeader || seller.premium_seller);
  const fullAddress = joined('\n', joined(' ', addressOne, joined(',', city, state)), pincode);

  return (
    <View style={styles.section}>
      <CustomText size={16} weight="Medium" color={colors.darkBlue} style={styles.company}>
        {capitalize(sellerIndustryName)}
      </CustomText>
      {hasBadgeRow && (
        <View style={styles.badges}>
          {badges
            .filter(([flag]) => seller[flag])
            .map(([flag, image, label]) => (
              <View key={flag} accessible role="img" aria-label={label} style={styles.badgeSlot}>
                <Picture source={image} style={styles.badge} />
              </View>
            ))}
        </View>
      )}
      <View style={styles.columns}>
        <Fact
          label="Owner"
          icon={<Picture source={images.ProfileMan} style={iconSize} />}
          value={capitalize(sellerOwnerName)}
        />
        {!!sellerSince && <Fact label="Member since" icon={<Calendar {...iconSize} />} value={sellerSince} />}
      </View>
      <View style={styles.columns}>
        <Fact label="Address" icon={<Locationss {...iconSize} />} value={fullAddress} />
      </View>
    </View>
  );
}
