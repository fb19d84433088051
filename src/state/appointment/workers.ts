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
  // This service sends its messages in `title`. Without a message the list would keep showing placeholders.
  workRequestAppointmentListing: latest(other.requestAppointmentListing, {
    call: otherServices.getAppointmentListing,
    done: r => [
      other.responseAppointmentListing(r.data),
      !r.data?.length && other.noDataAppointmentListing('No data found'),
    ],
    noData: r => other.noDataAppointmentListing(r.title || r.msg),
    other: r => [other.noDataAppointmentListing(r.title || r.msg), setError(r.title || r.msg)],
    noResponse: () => other.noDataAppointmentListing('Something went wrong!'),
  }),
  workDeleteMyAppointment: submit(other.requestDeleteMyAppointment, {
    call: a => otherServices.deleteMyAppointment(a.requestData),
    done: r => other.responseDeleteMyAppointment(r),
  }),
});
