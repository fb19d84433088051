import { afterAll, beforeAll, expect, jest, test } from '@jest/globals';

import { calendarTime, timeAgo } from './time';

const now = new Date(2025, 2, 12, 0, 30);

beforeAll(() => void jest.useFakeTimers({ now }));
afterAll(() => void jest.useRealTimers());

test.each([
  [new Date(2025, 2, 12, 0, 5), '12:05 AM'],
  [new Date(2025, 2, 12, 15, 0), '3:00 PM'],
  [new Date(2025, 2, 11, 23, 59), 'Yesterday'],
  [new Date(2025, 2, 10, 23, 59), 'Monday'],
  [new Date(2025, 2, 6, 0, 0), 'Thursday'],
  [new Date(2025, 2, 5, 23, 59), 'Mar 5, 2025'],
  [new Date(2025, 2, 13, 9, 0), 'Mar 13, 2025'],
  [new Date(NaN), ''],
])('calendarTime formats %s as "%s"', (date, text) => {
  expect(calendarTime(date.getTime())).toBe(text);
});

test.each([
  [now.getTime() / 1000 - 3 * 3600, '3 hours ago'],
  [String(now.getTime() / 1000 - 2 * 86400), '2 days ago'],
  [undefined, ''],
  [null, ''],
  ['soon', ''],
  [1e20, ''],
])('timeAgo formats %s as "%s"', (epoch, text) => {
  expect(timeAgo(epoch)).toBe(text);
});
