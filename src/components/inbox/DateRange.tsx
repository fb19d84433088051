import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Line } from '../base/Line';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { MonthCalendar } from '../inputs/MonthCalendar';
import { SectionTitle } from './SectionTitle';

type Side = 'from' | 'to';

interface Days {
  /** YYYY-MM-DD, or empty. */
  from: string;
  to: string;
  /** The sides whose calendar is open. */
  open: Side[];
}

export const noDays: Days = { from: '', to: '', open: [] };

interface DateRangeProps {
  days: Days;
  onChange: (days: Days) => void;
  title?: string;
  toTitle?: string;
  /**
   * Disallows future dates and an end before the start. Both calendars can then be open at once; otherwise the two
   * sides share one.
   */
  isBounded?: boolean;
  hasLine?: boolean;
}

/** From and to date fields with their calendars. */
export function DateRange(props: DateRangeProps) {
  const { days, onChange, title: heading, toTitle = 'To Date', isBounded, hasLine } = props;
  const today = dayjs().format('YYYY-MM-DD');
  const sides = [
    { side: 'from', title: 'From Date', limits: { max: days.to || today } },
    { side: 'to', title: toTitle, limits: { min: days.from, max: today } },
  ] as const;
  const without = (side: Side) => days.open.filter(other => other !== side);

  const press = (side: Side) => {
    if (days.open.includes(side)) onChange({ ...days, open: without(side) });
    else onChange({ ...days, open: isBounded ? [...days.open, side] : [side] });
  };

  return (
    <View>
      {heading && <SectionTitle>{heading}</SectionTitle>}
      <View style={[styles.row, !!heading && styles.underTitle]}>
        {sides.map(({ side, title }) => {
          const day = days[side].split('-').reverse().join('-');
          return (
            <Touch
              key={side}
              label={`${title} ${day}`.trim()}
              aria-expanded={days.open.includes(side)}
              style={[styles.box, days.open.includes(side) && styles.openBox]}
              onPress={() => press(side)}
            >
              <Picture source={images.CalenderImage} size={widthPixels(18)} />
              <CustomText
                size={13}
                weight={day ? 'Medium' : 'Regular'}
                color={day ? colors.darkBlue : colors.placeholder}
              >
                {day || title}
              </CustomText>
            </Touch>
          );
        })}
      </View>
      {hasLine && <Line style={styles.line} />}
      {sides
        .filter(({ side }) => days.open.includes(side))
        .map(({ side, limits }) => (
          <MonthCalendar
            key={isBounded ? side : 'shared'}
            {...(isBounded && limits)}
            style={styles.calendar}
            onDay={day => onChange({ ...days, [side]: day, open: without(side) })}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: widthPixels(12) },
  underTitle: { marginTop: heightPixels(8) },
  box: {
    flex: 1,
    height: heightPixels(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(8),
    paddingHorizontal: widthPixels(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.inputBorderGrey,
  },
  openBox: { borderColor: colors.containsBlue },
  line: { marginTop: heightPixels(16), backgroundColor: colors.borderGrey },
  calendar: { marginTop: heightPixels(8) },
});
