import type { SellerDetailRecord } from '@/services/seller';

const dayNames = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** Monday to Sunday. The run may wrap around the weekend; without an end it lasts to Sunday. */
export function workingDaysMain({ start_day = '', end_day = '' }: SellerDetailRecord['working_days'] = {}) {
  const start = dayNames.indexOf(start_day);
  const end = dayNames.indexOf(end_day);

  const isWorking = (day: number) => {
    if (start < 0) return day === end;
    if (end < 0) return day >= start;
    return start <= end ? day >= start && day <= end : day >= start || day <= end;
  };
  return dayNames.map((dayName, day) => ({ dayName, dayAlias: dayName[0], isWorking: isWorking(day) }));
}
