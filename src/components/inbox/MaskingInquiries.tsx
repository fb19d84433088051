import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import type { MissedCallRecord } from '@/services/home';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { callNumber } from '@/utils/handOff';
import { CustomText } from '../base/CustomText';
import { Line } from '../base/Line';
import { Picture } from '../base/Picture';
import { CallPill } from '../buttons/CallPill';

export const isMissedCall = ({ call_status }: MissedCallRecord) => /missed/i.test(call_status ?? '');

/** An incoming call with a button to call back. The parent adds the side margins. */
export function MaskingInquiries({ item }: { item: MissedCallRecord }) {
  const isMissed = isMissedCall(item);
  return (
    <View>
      <View style={styles.row}>
        <Picture
          source={isMissed ? images.MissedCall : images.NewGreenCallImage}
          size={widthPixels(24)}
          accessibilityLabel={isMissed ? 'Missed call' : 'Received call'}
        />
        <View style={styles.caller}>
          {!!item.sender_name && (
            <CustomText size={14} weight="Medium" color={colors.darkBlue} numberOfLines={1}>
              {item.sender_name}
            </CustomText>
          )}
          <CustomText size={10} weight="Regular" color={colors.cyanBlue}>
            {item.generated_date}
          </CustomText>
        </View>
        <CustomText size={10} weight="Regular" color={colors.cyanBlue}>
          {item.generated_time}
        </CustomText>
        <CallPill label={`Call ${item.sender_name || 'back'}`} onPress={() => callNumber(item.sender_mobile_no)} />
      </View>
      <Line />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(10), minHeight: heightPixels(64) },
  caller: { flex: 1 },
});
