import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { IconText } from '@/components/base/IconText';
import { Line } from '@/components/base/Line';
import { IconButton } from '@/components/buttons/IconButton';
import { InitialAvatar } from '@/components/inbox/InitialAvatar';
import { PlaceholderRow } from '@/components/placeholders/RowPlaceholders';
import { images } from '@/constants/images';
import type { CallLogRecord } from '@/services/product';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { trackCall } from '@/utils/analytics';
import { dialNumber } from '@/utils/dialNumber';
import { openDialScreen } from '@/utils/handOff';
import { timeAgo } from '@/utils/time';
import { Contactbooktyles as styles } from '../styles';

export function CallLogs({ item, showsCity }: { item: CallLogRecord; showsCity?: boolean }) {
  const userid = useAppSelector(state => state.authReducer.profileData?.userid);
  const { username, co_name, city, mobile } = item;
  const lastCall = timeAgo(item.generated_epoch);

  const call = () => {
    const number = dialNumber({ ...item, default_mobile: mobile });
    trackCall(userid, number);
    openDialScreen(number);
  };

  return (
    <View>
      <View style={styles.row}>
        <InitialAvatar name={co_name} shape="square" />
        <View style={styles.texts}>
          {!!username && (
            <CustomText size={14} weight="SemiBold" color={colors.darkBlue} numberOfLines={1}>
              {username}
            </CustomText>
          )}
          {!!co_name && (
            <CustomText size={12} weight="Regular" color={colors.darkBlue} numberOfLines={1}>
              {co_name}
            </CustomText>
          )}
          {showsCity && !!city && <IconText icon={images.locationImage} text={city} style={styles.detail} />}
          {!!lastCall && <IconText icon={images.GreyClock} text={`Last call: ${lastCall}`} style={styles.detail} />}
        </View>
        {!!mobile && (
          <IconButton
            label={`Call ${username || co_name || 'contact'}`}
            source={images.MakeCall}
            size={widthPixels(32)}
            style={styles.callIcon}
            onPress={call}
          />
        )}
      </View>
      <Line />
    </View>
  );
}

export const CallLogsShimmer = PlaceholderRow;
