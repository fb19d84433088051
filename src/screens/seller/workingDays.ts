import type { SellerDetailRecord } from '@/services/seller';

const dayNames = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** Monday to Sunday. The range may wrap around the weekend; without an end day it runs to Sunday. */
export function workingDaysMain(days: SellerDetailRecord['working_days'] = {}) {
  const { start_day: startWorkingDays = '', end_day: endWorkingDays = '' } = days;
  const start = dayNames.indexOf(startWorkingDays);
  const end = dayNames.indexOf(endWorkingDays);

  const isWorking = (day: number) => {
    if (start < 0) return day === end;
    if (end < 0) return day >= start;
    return start <= end ? day >= start && day <= end : day >= start || day <= end;
  };
  return dayNames.map((dayName, day) => ({ dayName, dayAlias: dayName[0], isWorking: isWorking(day) }));
}
