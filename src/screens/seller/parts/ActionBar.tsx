import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { useSellerContact } from '@/components/contact/useSellerContact';
import { images } from '@/constants/images';
import { openProfileCompletion } from '@/navigation';
import type { SellerDetailRecord } from '@/services/seller';
import { dialNumber } from '@/utils/dialNumber';
import { sellerDetailStaticNumber as numbers, Sellerdtailstyles as styles } from '../styles';

/** An inquiry or a call that names the company and no product. */
export function ActionBar({ seller }: { seller: SellerDetailRecord }) {
  const navigation = useNavigation();
  const { call, inquire, overlays } = useSellerContact(
    { title: seller.co_name ?? '', number: dialNumber(seller) },
    {
      company: { from_page: 'SELLER', seller_userid: seller.userid, seller_profile_id: seller.profile_id },
      withoutNumber: 'log',
      onInfoPopPress: () => openProfileCompletion({ leaveFirst: navigation }),
      onInfoPopCancel: () => navigation.goBack(),
    },
  );

  return (
    <View role="toolbar" style={styles.actionBar}>
      <CustomGradientButton
        title="Send Inquiry"
        RightImage={<Picture source={images.UpArrow} size={numbers.arrowSize} />}
        onPress={inquire}
        style={styles.action}
        textStyle={styles.actionText}
      />
      <CustomGradientButton
        isWhite
        title="Call"
        RightImage={<Picture source={images.callBlueCard} size={numbers.callSize} />}
        onPress={call}
        style={styles.action}
        textStyle={styles.actionText}
      />
      {overlays}
    </View>
  );
}
