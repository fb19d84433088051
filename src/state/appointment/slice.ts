import type {
  AppointmentRecord,
  ManagerDetailRecord,
  ManagerQuery,
  SlotBookingRequest,
  SlotCancelRequest,
  SlotDayRecord,
} from '@/services/appointment';
import type { ApiEnvelope } from '@/services/envelope';
import { defineSlice, requestData } from '../defineSlice';

/** Appointments with the marketplace's staff. Null means that nothing has been loaded. */
export const other = defineSlice({
  saved: {},
  notSaved: {
    getSlotBookResponseData: null as SlotDayRecord[] | null,
    accountManagerDetailResponse: null as ManagerDetailRecord[] | null,
    bookAppointmentResponse: null as { status: true; msg: string } | null,
    appointmentListingData: null as AppointmentRecord[] | null,
    noDataAppointmentListing: '',
    deleteResponse: null as ApiEnvelope | null,
  },
});
/** @public */
export const { reducer: otherReducer, types } = other;
const { trigger, set, clear, reset } = other;

export const resetOtherReducer = reset('RESET_OTHER_REDUCER');

// Booking

export const requestGetSlotBookAvailability = trigger('REQUEST_GET_SLOT_BOOK_AVAILABILITY', requestData<object>);
export const responseGetSlotBookAvailability = set('RESPONSE_GET_SLOT_BOOK_AVAILABILITY', 'getSlotBookResponseData');
export const clearGetSlotBookAvailability = clear('CLEAR_GET_SLOT_BOOK_AVAILABILITY', 'getSlotBookResponseData');

export const ownManager: ManagerQuery = { business_stream_id: 1, reports_to: 0 };
export const requestGetAccountManagerDetails = trigger(
  'REQUEST_GET_ACCOUNT_MANAGER_DETAILS',
  requestData<ManagerQuery>,
);
export const responseGetAccountManagerDetails = set(
  'RESPONSE_GET_ACCOUNT_MANAGER_DETAILS',
  'accountManagerDetailResponse',
);
export const clearGetAccountManagerDetails = clear('CLEAR_GET_ACCOUNT_MANAGER_DETAILS', 'accountManagerDetailResponse');

export const requestPostBookAppointment = trigger('REQUEST_POST_BOOK_APPOINTMENT', requestData<SlotBookingRequest>);
export const responsePostBookAppointment = set('RESPONSE_POST_BOOK_APPOINTMENT', 'bookAppointmentResponse');
export const clearPostBookAppointment = clear('CLEAR_POST_BOOK_APPOINTMENT', 'bookAppointmentResponse');

// The user's appointments

export const requestAppointmentListing = trigger('REQUEST_APPOINTMENT_LISTING');
export const responseAppointmentListing = set('RESPONSE_APPOINTMENT_LISTING', 'appointmentListingData');
export const noDataAppointmentListing = set('NO_DATA_APPOINTMENT_LISTING', 'noDataAppointmentListing');
export const clearAppointmentListing = clear('CLEAR_APPOINTMENT_LISTING', 'appointmentListingData');
/** @public */
export const requestMoreAppointmentListing = trigger('REQUEST_MORE_APPOINTMENT_LISTING', requestData<object>);
/** @public */
export const responseMoreAppointmentListing = trigger(
  'RESPONSE_MORE_APPOINTMENT_LISTING',
  (appointmentListingData: AppointmentRecord[]) => ({ appointmentListingData }),
);

export const requestDeleteMyAppointment = trigger('REQUEST_DELETE_MY_APPOINTMENT', requestData<SlotCancelRequest>);
export const responseDeleteMyAppointment = set('RESPONSE_DELETE_MY_APPOINTMENT', 'deleteResponse');
export const clearDeleteMyAppointment = clear('CLEAR_DELETE_MY_APPOINTMENT', 'deleteResponse');
