import dayjs from 'dayjs';

import { time24SlotTo12Hr } from '@/constants/options';
import type { SlotDayRecord, SlotKey } from '@/services/appointment';

type SlotState = 'past' | 'taken' | 'free';

export const hoursOf = (slot: SlotKey) => slot.split('-').map(Number);

export const slotLabel = (slot: SlotKey) => time24SlotTo12Hr[slot] ?? slot;

/** Formats a calendar day without shifting it between time zones. Empty for an invalid date. */
export function formatDay(date: string, format: string) {
  const day = dayjs(/^\d{4}-\d{2}-\d{2}/.exec(date)?.[0] ?? date);
  return day.isValid() ? day.format(format) : '';
}

/** A slot can be booked until the end of its first hour. One that the day doesn't offer counts as taken. */
export function slotState({ dates, slotes = {} }: SlotDayRecord, slot: SlotKey, now: Date): SlotState {
  const day = dayjs(dates);
  if (day.isBefore(now, 'day')) return 'past';
  if (day.isSame(now, 'day') && hoursOf(slot)[0] < now.getHours()) return 'past';
  return slot in slotes && !slotes[slot] ? 'free' : 'taken';
}
