import { get, post } from './client';
import type { ApiResponse } from './envelope';
import type { AccountManagerRecord } from './home';
import { optional } from './shape';

/** Start and end hour, as in "15-17". */
export type SlotKey = `${number}-${number}`;

/** An offered day. A truthy value marks a taken slot. */
export interface SlotDayRecord {
  dates: string;
  slotes?: Record<SlotKey, unknown>;
}

export interface SlotBookingRequest {
  profile_id: number;
  /** Hours of the day. */
  start_time_slot: number;
  end_time_slot: number;
  call_purpose: string;
  call_medium: 'Call';
  /** As "2026-01-31". */
  meeting_date: string;
  /** Only paid sellers choose whom they talk to. */
  appointment_for?: 'CRM' | 'SALES';
  user_id?: number;
}

export interface AppointmentRecord {
  sno: number | string;
  user_id: number;
  call_purpose?: string;
  meeting_date: string;
  start_time_slot: number;
  end_time_slot: number;
  /** "PENDING", "DONE", "EXPIRE" or "DELETE". */
  status: string;
}

export interface SlotCancelRequest {
  slot_booking_comments: string;
  slot_booking_sno: number;
  slot_booking_status: 'DELETE';
  user_id: number;
}

export interface ManagerQuery {
  business_stream_id: number;
  reports_to: number;
}

export type ManagerDetailRecord = AccountManagerRecord & { user_id?: number };

export const otherServices = {
  getSlotBookAvilability: (): ApiResponse<SlotDayRecord[]> =>
    get('SLOT_BOOKINGS_AVAILABILITY', {}, { shape: [{ dates: 'string', slotes: optional({}) }] }),

  bookAppointment: (booking: SlotBookingRequest): ApiResponse => post('BOOK_SLOT', booking),

  getAppointmentListing: (): ApiResponse<AppointmentRecord[]> =>
    get(
      'SLOT_BOOKING_DETAILS',
      {},
      {
        shape: [
          { call_purpose: 'string?', meeting_date: 'string', start_time_slot: 'number', end_time_slot: 'number' },
        ],
      },
    ),

  deleteMyAppointment: (cancel: SlotCancelRequest): ApiResponse =>
    post('DELETE_MY_APPOINTMENT', cancel, { timeout: 0 }),

  getAccountManagerDetails: (query: ManagerQuery): ApiResponse<ManagerDetailRecord[]> =>
    post('GET_ACCOUNT_MANAGER_DETAILS', query, {
      shape: [{ am_name: 'string', am_Image: 'string?', user_id: 'number?' }],
    }),
};
