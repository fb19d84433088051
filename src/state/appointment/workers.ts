import { otherServices, type SlotBookingRequest } from '@/services/appointment';
import { setError } from '../api/slice';
import { statusOf } from '../requests';
import { ignore, latest, submit } from '../worker';
import * as other from './slice';

/** A paid user's booking names their account manager, who is fetched here if missing: the user may leave meanwhile. */
async function book(booking: SlotBookingRequest) {
  if (!booking.appointment_for || booking.user_id !== undefined) return otherServices.bookAppointment(booking);
  const managers = await otherServices.getAccountManagerDetails(other.ownManager);
  if (!['success', 'noData'].includes(statusOf(managers))) return managers;
  return otherServices.bookAppointment({ ...booking, user_id: managers?.data?.[0]?.user_id ?? 0 });
}

export const otherWatchers = Object.values({
  workGetSlotBookAvilability: latest(other.requestGetSlotBookAvailability, {
    call: otherServices.getSlotBookAvilability,
    done: r => other.responseGetSlotBookAvailability(r.data),
  }),
  workGetAccountManagerDetails: latest(other.requestGetAccountManagerDetails, {
    call: a => otherServices.getAccountManagerDetails(a.requestData),
    done: r => other.responseGetAccountManagerDetails(r.data),
    noData: ignore,
  }),
  workPostBookAppointment: submit(other.requestPostBookAppointment, {
    call: a => book(a.requestData),
    done: r => other.responsePostBookAppointment({ status: true, msg: r.msg }),
  }),
  // The listing service puts its messages in `title`.
  workRequestAppointmentListing: latest(other.requestAppointmentListing, {
    call: otherServices.getAppointmentListing,
    done: r => other.responseAppointmentListing(r.data),
    noData: r => other.noDataAppointmentListing(r.title || r.msg),
    other: r => setError(r.title || r.msg),
  }),
  workDeleteMyAppointment: submit(other.requestDeleteMyAppointment, {
    call: a => otherServices.deleteMyAppointment(a.requestData),
    done: r => other.responseDeleteMyAppointment(r),
  }),
});
