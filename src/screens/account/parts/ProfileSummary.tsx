import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Tag } from '@/components/base/Tag';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';

/** The stored profile's name over its role and city tags. `children` are further tags. */
export function ProfileSummary({ children }: { children?: ReactNode }) {
  const name = useAppSelector(({ authReducer: { profileData } }) => profileData?.name || profileData?.user_name);
  const isSeller = useAppSelector(state => state.authReducer.profileData?.is_seller);
  const city = useAppSelector(state => state.authReducer.profileData?.city);

  return (
    <View>
      <CustomText size={16} weight="SemiBold" color={colors.darkBlue} numberOfLines={2}>
        {name}
      </CustomText>
      <View style={styles.tags}>
        <Tag title={isSeller ? 'Seller' : 'Buyer'} tagColor={colors.textBlue} />
        {!!city && <Tag title={city} tagColor={colors.textBlue} />}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 4, marginLeft: -2 },
});
