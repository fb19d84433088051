import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

function parseTimestamp(milliseconds: number) {
  const time = dayjs(milliseconds);
  return milliseconds && time.isValid() ? time : undefined;
}

/** "3 hours ago" for a `generated_epoch`, which is in seconds. Empty if that is missing or invalid. */
export const timeAgo = (epochSeconds?: number | string | null) =>
  parseTimestamp(Number(epochSeconds) * 1000)?.fromNow() ?? '';

/** The same for a date string, or milliseconds. */
export const timeSince = (date?: string | number) => (date ? timeAgo(dayjs(date).unix()) : '');

/** The time of day, "Yesterday", the weekday or the date, depending on age. Empty for an invalid timestamp. */
export function calendarTime(milliseconds: number) {
  const time = parseTimestamp(milliseconds);
  if (!time) return '';
  const daysAgo = dayjs().startOf('day').diff(time.startOf('day'), 'day');
  if (daysAgo === 0) return time.format('h:mm A');
  if (daysAgo === 1) return 'Yesterday';
  return time.format(daysAgo > 1 && daysAgo < 7 ? 'dddd' : 'MMM D, YYYY');
}
