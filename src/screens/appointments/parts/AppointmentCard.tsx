import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import type { AppointmentRecord } from '@/services/appointment';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { formatDay, slotLabel } from '../slots';

interface ItemProps {
  item: AppointmentRecord;
}

export const UpcomingAppointmentItem = ({ item }: ItemProps) => (
  <View style={styles.card}>
    <Lines item={item} />
  </View>
);

interface CompletedItemProps extends ItemProps {
  onDeletePress: (item: AppointmentRecord) => void;
}

export const CompletedAppointmentItem = ({ item, onDeletePress }: CompletedItemProps) => (
  <View style={[styles.card, styles.doneCard]}>
    <Lines item={item} />
    <Touch
      label={`Delete ${item.call_purpose || 'appointment'}`}
      style={styles.bin}
      onPress={() => onDeletePress(item)}
    >
      <Picture source={images.WhiteDelete} size={widthPixels(20)} />
    </Touch>
  </View>
);

function Lines({ item }: ItemProps) {
  const { call_purpose, meeting_date, start_time_slot: start, end_time_slot: end } = item;
  return (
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
