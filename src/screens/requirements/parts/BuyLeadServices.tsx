import { View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { IconText } from '@/components/base/IconText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { open } from '@/navigation';
import type { ConnectedSellerRecord } from '@/services/account';
import { colors } from '@/theme/colors';
import { timeSince } from '@/utils/time';
import { PbrBySellerstaticNumber as numbers, PbrBySellerstyles as styles } from '../styles';

function openChat(seller: ConnectedSellerRecord) {
  if (!seller.rfi_id) return;
  const sellerData = {
    _id: seller.rfi_id,
    profileName: seller.co_name ?? '',
    location: seller.city ?? '',
    mobileNumber: seller.mobileNumber ?? '',
    canMarkIrrelevant: false,
    chatTitle: seller.full_requirement ?? '',
    quantity: seller.quantity ?? '',
    price: seller.price ?? '',
    image: seller.co_logo_img ?? '',
    source: seller.source ?? '',
  };
  open({
    navigator: 'InquiryStackNavigations',
    screen: 'ChatInquiryScreen',
    params: { rfId: seller.rfi_id, sellerData },
  });
}

const Divider = () => <Line withCommonPadding />;

/** The sellers who are connected to a requirement. A press opens the chat with one. */
export const BuyLeadServices = ({ sellers }: { sellers: ConnectedSellerRecord[] }) => (
  <CustomFlatList
    data={sellers}
    keyExtractor={({ id }, index) => `${id} ${index}`}
    ItemSeparatorComponent={Divider}
    renderItem={({ item }) => <BuyLeadData seller={item} />}
  />
);

function BuyLeadData({ seller }: { seller: ConnectedSellerRecord }) {
  const { username, co_name, rating, city, total_messages, last_message_time } = seller;
  return (
    <Touch role="link" style={styles.row} onPress={() => openChat(seller)}>
      <Picture source={images.HouseImage} size={numbers.imageSize} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <CustomText
            numberOfLines={numbers.numberLine}
            size={14}
            weight="SemiBold"
            color={colors.darkBlue}
            style={styles.shrinking}
          >
            {username}
          </CustomText>
          {!!total_messages && (
            <Tag title={`${total_messages} New`} tagColor={colors.tagHexGreen} tagContainerStyle={styles.atEnd} />
          )}
        </View>
        <View style={styles.line}>
          <CustomText
            numberOfLines={numbers.numberLine}
            size={12}
            weight="Regular"
            color={colors.darkBlue}
            style={styles.shrinking}
          >
            {co_name}
          </CustomText>
          {rating !== undefined && <IconText isTrailing icon={images.rating} text={String(rating)} />}
          <CustomText size={10} weight="Regular" color={colors.tagOrange} style={styles.atEnd}>
            {timeSince(last_message_time)}
          </CustomText>
        </View>
        {!!city && <IconText icon={images.locationImage} text={city} />}
      </View>
    </Touch>
  );
}
