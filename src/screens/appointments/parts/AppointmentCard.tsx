import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import type { AppointmentRecord } from '@/services/appointment';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { Status } from '../constants';
import { formatDay, slotLabel } from '../slots';

interface AppointmentCardProps {
  item: AppointmentRecord;
  /** Offered on completed calls only. */
  onDeletePress: (item: AppointmentRecord) => void;
}

export function AppointmentCard({ item, onDeletePress }: AppointmentCardProps) {
  const { call_purpose, meeting_date, start_time_slot: start, end_time_slot: end } = item;
  const isDone = item.status === Status.Done;

  return (
    <View style={[styles.card, isDone && styles.doneCard]}>
      <View style={styles.lines}>
        <CustomText size={14} weight="SemiBold" color={colors.darkBlue}>
          {call_purpose}
        </CustomText>
        <CustomText size={12} weight="Regular" color={colors.cyanBlue}>
          {formatDay(meeting_date, 'dddd DD, MMM YYYY')}
        </CustomText>
        <CustomText size={12} weight="Regular" color={colors.cyanBlue}>
          {`booked slot: ${start && end ? slotLabel(`${start}-${end}`) : ''}`}
        </CustomText>
      </View>
      {isDone && (
        <Touch label={`Delete ${call_purpose || 'appointment'}`} style={styles.bin} onPress={() => onDeletePress(item)}>
          <Picture source={images.WhiteDelete} size={widthPixels(20)} />
        </Touch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: heightPixels(84),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.lightGrey,
  },
  doneCard: { borderColor: colors.darkBlue },
  lines: { flex: 1, justifyContent: 'center', gap: heightPixels(2), padding: widthPixels(12) },
  bin: { width: widthPixels(44), alignItems: 'center', justifyContent: 'center', backgroundColor: colors.darkBlue },
});
