import { otherServices } from '@/services/appointment';
import { setError } from '../api/slice';
import { ignore, latest, submit } from '../worker';
import * as other from './slice';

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
    call: a => otherServices.bookAppointment(a.requestData),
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
