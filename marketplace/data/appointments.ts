/*
 * Turns a fixed table into one user's sample appointments, numbered from 501 in the table's order.
 */
import type { AppointmentRecord } from '../../src/services/appointment';
import { dayText } from './time';

/**
 * The second column goes through `dayText`; the pending meeting has a positive day, the finished
 * ones negative days.
 */
const rows = [
  ['Review of my catalogue pictures', 3, 12, 14, 'PENDING'],
  ['Questions about buy trade leads', -6, 10, 12, 'DONE'],
  ['First steps on the marketplace', -40, 15, 17, 'DONE'],
] as const;

export const seedAppointments = (user_id: number): AppointmentRecord[] =>
  rows.map(([call_purpose, day, start_time_slot, end_time_slot, status], index) => ({
    sno: 501 + index,
    user_id,
    call_purpose,
    meeting_date: dayText(day),
    start_time_slot,
    end_time_slot,
    status,
  }));
