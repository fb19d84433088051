import dayjs from 'dayjs';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { webSwipe } from '../base/browserStyles';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { IconButton } from '../buttons/IconButton';

/** Dates are YYYY-MM-DD strings, so they compare chronologically. */
interface MonthCalendarProps {
  /** The selected date; its month is shown first. */
  value?: string;
  /** The first and last selectable dates. */
  min?: string;
  max?: string;
  onDay: (day: string) => void;
  style?: StyleProp<ViewStyle>;
}

const iso = 'YYYY-MM-DD';

export function MonthCalendar({ value, min = '', max = '9999', onDay, style }: MonthCalendarProps) {
  const [month, setMonth] = useState(() => dayjs(value || undefined).startOf('month'));
  const changeMonth = (months: number) => setMonth(month.add(months, 'month'));
  const swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 20 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease: (_, { dx }) => changeMonth(dx < 0 ? 1 : -1),
  });
  const today = dayjs().format(iso);
  const start = month.subtract(month.day(), 'day');
  const weeks = Math.ceil((month.day() + month.daysInMonth()) / 7);

  return (
    <View {...swipe.panHandlers} style={[styles.calendar, webSwipe, style]}>
      <View style={styles.head}>
        <IconButton label="Previous month" size={arrowSize} onPress={() => changeMonth(-1)}>
          <ChevronLeft size={arrowSize} color={colors.containsBlue} />
        </IconButton>
        <CustomText aria-live="polite" size={15} weight="SemiBold" color={colors.darkBlue}>
          {month.format('MMMM YYYY')}
        </CustomText>
        <IconButton label="Next month" size={arrowSize} onPress={() => changeMonth(1)}>
          <ChevronRight size={arrowSize} color={colors.containsBlue} />
        </IconButton>
      </View>
      <View style={styles.week}>
        {Array.from({ length: 7 }, (_, day) => (
          <CustomText key={day} size={12} weight="Medium" color={colors.cyanBlue} style={styles.weekday}>
            {start.add(day, 'day').format('dd')}
          </CustomText>
        ))}
      </View>
      {Array.from({ length: weeks }, (_, week) => (
        <View key={week} style={styles.week}>
          {Array.from({ length: 7 }, (_unused, weekday) => {
            const date = start.add(7 * week + weekday, 'day');
            if (date.month() !== month.month()) return <View key={weekday} style={styles.day} />;
            const day = date.format(iso);
            const isChosen = day === value;
            const isOutOfRange = day < min || day > max;
            return (
              <Touch
                key={weekday}
                label={date.format('D MMMM YYYY')}
                aria-selected={isChosen}
                disabled={isOutOfRange}
                activeOpacity={isOutOfRange ? 0.35 : undefined}
                style={styles.day}
                onPress={() => onDay(day)}
              >
                <View style={[styles.disc, day === today && styles.today, isChosen && styles.chosen]}>
                  <CustomText
                    size={14}
                    weight={isChosen ? 'SemiBold' : 'Regular'}
                    color={isChosen ? colors.white : colors.darkBlue}
                  >
                    {date.date()}
                  </CustomText>
                </View>
              </Touch>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const arrowSize = 24;

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: widthPixels(8), backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 10 },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, paddingVertical: heightPixels(4), textAlign: 'center' },
  day: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  today: { borderWidth: 1, borderColor: colors.containsBlue },
  chosen: { backgroundColor: colors.containsBlue },
});
