import { expect, test } from '@jest/globals';

import { workingDaysMain } from './workingDays';

test.each([
  ['Monday', 'Saturday', 'MTWTFS-'],
  ['Saturday', 'Thursday', 'MTWT-SS'],
  ['Friday', 'Friday', '----F--'],
  ['Wednesday', undefined, '--WTFSS'],
  [undefined, 'Tuesday', '-T-----'],
  [undefined, undefined, '-------'],
])('%s to %s is %s', (start_day, end_day, week) => {
  const days = workingDaysMain({ start_day, end_day });
  expect(days.map(({ dayAlias, isWorking }) => (isWorking ? dayAlias : '-')).join('')).toBe(week);
});
