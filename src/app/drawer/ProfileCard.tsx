import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { open, targets } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state';
import { setCurrentScreen } from '@/state/home/slice';
import { isSellerView } from '@/state/role';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { base64Image } from '@/utils/text';

interface ProfileCardProps {
  onClose: () => void;
  startSelling: () => void;
}

export function ProfileCard({ onClose, startSelling }: ProfileCardProps) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(state => state.authReducer.profileData);
  const sellerView = useAppSelector(isSellerView);

  const profileImagePress = () => {
    onClose();
    open(targets.profile);
  };

  const onBuyerPress = () => {
    onClose();
    dispatch(setCurrentScreen(true));
  };

  const onSellerPress = () => {
    onClose();
    if (profile?.is_seller) dispatch(setCurrentScreen(false));
    else if (profile?.isseller) open(targets.businessIdentity);
    else startSelling();
  };

  const sellerSwitch = profile?.ifpaid
    ? { image: images.SellerNewDashboard, name: 'Seller Dashboard' }
    : { image: images.SwichAsSeller, name: 'Switch to Seller' };
  const role = sellerView
    ? { image: images.SwichAsBuyer, name: 'Explore as Buyer', onPress: onBuyerPress }
    : { ...sellerSwitch, onPress: onSellerPress };

  return (
    <View style={styles.card}>
      <Picture
        source={base64Image(profile?.user_image)}
        fallback={images.UserBlankCircle}
        contentFit="cover"
        size={pictureSize}
        style={styles.picture}
      />
      <View style={styles.facts}>
        <Touch label="My Profile" onPress={profileImagePress}>
          <CustomText numberOfLines={1} size={16} weight="SemiBold" color={colors.darkBlue}>
            {profile?.name || profile?.user_name}
          </CustomText>
          <View style={styles.tags}>
            {!!profile?.city && <Tag title={profile.city} tagColor={colors.lightNessBlue} />}
            <Tag title="Active" tagColor={colors.tagHexGreen} />
          </View>
        </Touch>
        <Touch label={role.name} hitSlop={8} onPress={role.onPress}>
          <Picture source={role.image} style={styles.role} />
        </Touch>
      </View>
    </View>
  );
}

const pictureSize = widthPixels(60);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: widthPixels(14), marginTop: heightPixels(20), marginBottom: heightPixels(8) },
  picture: { borderRadius: pictureSize / 2 },
  facts: { flex: 1, alignItems: 'flex-start', gap: heightPixels(10) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -2 },
  role: { width: widthPixels(150), height: widthPixels(25) },
});
