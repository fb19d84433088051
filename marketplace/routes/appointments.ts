/*
 * Offers calls with an account manager and keeps the bookings in `world.appointments`. Free slots
 * are not stored: they are worked out anew from a fixed pattern and the pending bookings, both for
 * showing them and for checking a new booking. A changed status therefore shows in the next list
 * of slots without further work.
 */
import type { AppointmentRecord, ManagerDetailRecord, SlotDayRecord } from '../../src/services/appointment';
import { picture } from '../data/urls';
import { dayText } from '../data/time';
import type { World } from '../model/world';
import { done, none, ok, refuse, routes } from './route';

const manager: ManagerDetailRecord = {
  user_id: 77,
  am_name: 'Neha Kapoor',
  am_Image: picture('people', 'Neha Kapoor'),
  designation: 'Key Account Manager',
  branch: 'Pune',
  mobile_number: '+919000000200',
};

/**
 * These texts are also the keys by which a booking's start and end, joined with "-", are matched.
 */
const slots = ['10-12', '12-14', '15-17', '17-19'];

/** Seven days from today. Every fifth slot is taken by somebody else; a taken slot is 1, a free one 0. */
const offeredDays = ({ appointments }: World) =>
  Array.from({ length: 7 }, (_, day): SlotDayRecord => {
    const dates = dayText(day);
    // Bookings of all users count, but only pending ones, so any other status frees the slot.
    const booked = appointments
      .filter(({ meeting_date, status }) => meeting_date === dates && status === 'PENDING')
      .map(call => `${call.start_time_slot}-${call.end_time_slot}`);
    // On day 0 this takes index 3 (17-19), on day 1 index 2 (15-17); on day 4 it would be index 4,
    // which does not exist, so the pattern leaves that day free.
    const isTaken = (slot: string, index: number) => (day + index) % 5 === 3 || booked.includes(slot);
    return { dates, slotes: Object.fromEntries(slots.map((slot, index) => [slot, Number(isTaken(slot, index))])) };
  });

export const appointmentRoutes = routes({
  'GET contact-book/contact_account_manager': () => ok([manager]),
  'POST mov/sales-account-manager': () => ok([manager]),

  'GET mov/get_slot_availabilty': (_, world) => ok(offeredDays(world)),

  'POST mov/create_slot_bookings': ({ body, user }, world) => {
    const { call_purpose, meeting_date, start_time_slot, end_time_slot } = body;
    const day = offeredDays(world).find(({ dates }) => dates === meeting_date);
    const taken = day?.slotes?.[`${Number(start_time_slot)}-${Number(end_time_slot)}`];
    // Undefined means a date outside the seven days or an unknown slot. It needs its own test
    // before the next line, because a free slot is 0 and just as falsy.
    if (taken === undefined) return refuse('Please choose a time');
    if (taken) return refuse('This slot is already booked');
    world.appointments.unshift({
      sno: ++world.lastId,
      user_id: user.userid,
      call_purpose,
      meeting_date,
      start_time_slot,
      end_time_slot,
      status: 'PENDING',
    });
    return done('Your appointment has been booked');
  },

  'GET mov/slot-booking-details': ({ user }, { appointments }) => {
    const own = appointments.filter(({ user_id }) => user_id === user.userid);
    return own.length ? ok<AppointmentRecord[]>(own) : { ...none('No appointments yet'), status_code: 204 };
  },

  'POST mov/update_slot_booking_status': ({ body, user }, { appointments }) => {
    // The user is part of the match, so somebody else's booking number is answered like an unknown
    // one.
    const found = appointments.find(
      ({ sno, user_id }) => Number(sno) === body.slot_booking_sno && user_id === user.userid,
    );
    if (!found) return refuse('No such appointment');
    // The row stays in the list and only its status changes.
    found.status = body.slot_booking_status;
    return done('Appointment deleted');
  },
});
