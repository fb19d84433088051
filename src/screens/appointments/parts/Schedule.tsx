import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import type { SlotDayRecord, SlotKey } from '@/services/appointment';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { formatDay, slotLabel, slotState } from '../slots';

interface CalendarWeekProps {
  weekData: SlotDayRecord[];
  selectedDate?: string;
  onPressDate: (date: string) => void;
}

export const CalendarWeek = ({ weekData, selectedDate, onPressDate }: CalendarWeekProps) => (
  <View role="radiogroup" aria-label="Day" style={styles.week}>
    {weekData.map(({ dates }) => {
      const isSelected = dates === selectedDate;
      return (
        <Touch
          key={dates}
          role="radio"
          label={formatDay(dates, 'dddd, D MMMM')}
          aria-checked={isSelected}
          style={[styles.day, isSelected && styles.selectedDay]}
          onPress={() => onPressDate(dates)}
        >
          <CustomText size={12} weight="Regular" color={isSelected ? colors.white : colors.cyanBlue}>
            {formatDay(dates, 'ddd')}
          </CustomText>
          <CustomText size={16} weight="SemiBold" color={isSelected ? colors.white : colors.darkBlue}>
            {formatDay(dates, 'DD')}
          </CustomText>
        </Touch>
      );
    })}
  </View>
);

const tileLooks = {
  past: { backgroundColor: colors.grey, borderColor: colors.lightGrey, label: colors.gray69 },
  taken: { backgroundColor: colors.white, borderColor: colors.starRed, label: colors.starRed },
  chosen: { backgroundColor: colors.lightNessBlue, borderColor: colors.lightNessBlue, label: colors.white },
  free: { backgroundColor: colors.white, borderColor: colors.inputBorderColor, label: colors.cyanBlue },
};

interface BookScheduleTimeProps {
  day: SlotDayRecord;
  now: Date;
  selectedSlot?: SlotKey;
  onPressTime: (slot: SlotKey) => void;
}

export const BookScheduleTime = ({ day, now, selectedSlot, onPressTime }: BookScheduleTimeProps) => (
  <View role="radiogroup" aria-label="Time" style={styles.tiles}>
    {(Object.keys(day.slotes ?? {}) as SlotKey[]).map(slot => {
      const state = slotState(day, slot, now);
      const isSelected = slot === selectedSlot;
      const { label, ...look } = tileLooks[isSelected ? 'chosen' : state];
      return (
        <Touch
          key={slot}
          role="radio"
          aria-checked={isSelected}
          disabled={state !== 'free'}
          activeOpacity={state === 'free' ? undefined : 1}
          style={[styles.tile, look]}
          onPress={() => onPressTime(slot)}
        >
          <CustomText size={14} weight="Medium" color={label}>
            {slotLabel(slot)}
          </CustomText>
        </Touch>
      );
    })}
  </View>
);

const centred = { alignItems: 'center', justifyContent: 'center', borderRadius: 8 } as const;

const styles = StyleSheet.create({
  week: { flexDirection: 'row', gap: widthPixels(4) },
  day: { ...centred, flex: 1, height: heightPixels(60), backgroundColor: colors.white },
  selectedDay: { backgroundColor: colors.lightNessBlue },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: heightPixels(12) },
  tile: { ...centred, width: widthPixels(156), height: heightPixels(56), borderWidth: 1 },
});
