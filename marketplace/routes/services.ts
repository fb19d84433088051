import type { AppointmentRecord, ManagerDetailRecord, SlotDayRecord } from '../../src/services/appointment';
import type { OrderRecord } from '../../src/services/orderHistory';
import { picture } from '../data/addresses';
import { dateText, dayText, hoursAgo, timeText } from '../data/time';
import { escaped } from '../html';
import { done, none, ok, openRoutes, refuse, routes } from '../route';

const manager: ManagerDetailRecord = {
  user_id: 77,
  am_name: 'Neha Kapoor',
  am_Image: picture('people', 'Neha Kapoor'),
  designation: 'Key Account Manager',
  branch: 'Pune',
  mobile_number: '+919000000200',
};

const slots = ['10-12', '12-14', '15-17', '17-19'];

const orders = [
  ['2499.00', 'Success', 300],
  ['1000.00', 'Success', 1900],
  ['750.00', 'Failure', 1901],
  ['750.00', 'Success', 4300],
] as const;
const orderRecords = () =>
  orders.map(([amount, order_status, hours], index): OrderRecord => {
    const at = hoursAgo(hours);
    return {
      order_id: `OV${52410 - index * 37}`,
      amount,
      order_status,
      tracking_id: String(113094000 - index * 7919),
      generated: `${dateText(at).replaceAll(' ', '-')} ${timeText(at)}`,
      merchant_param5: '334',
    };
  });

export const serviceRoutes = [
  routes({
    'GET contact-book/contact_account_manager': () => ok([manager]),
    'POST mov/sales-account-manager': () => ok([manager]),

    'GET mov/get_slot_availabilty': (_, { appointments }) =>
      ok(
        [0, 1, 2, 3, 4, 5, 6].map((day): SlotDayRecord => {
          const dates = dayText(day);
          const isTaken = (slot: string, index: number) =>
            (day + index) % 5 === 3 ||
            appointments.some(
              ({ meeting_date, start_time_slot, status }) =>
                meeting_date === dates && `${start_time_slot}` === slot.split('-')[0] && status === 'PENDING',
            );
          return {
            dates,
            slotes: Object.fromEntries(slots.map((slot, index) => [slot, Number(isTaken(slot, index))])),
          };
        }),
      ),

    'POST mov/create_slot_bookings': ({ body, user }, world) => {
      const { call_purpose, meeting_date, start_time_slot, end_time_slot } = body;
      if (!meeting_date || !start_time_slot) return refuse('Please choose a time');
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
      const own = appointments.filter(({ user_id, status }) => user_id === user.userid && status !== 'DELETE');
      return own.length ? ok<AppointmentRecord[]>(own) : { ...none('No appointments yet'), status_code: 204 };
    },

    'POST mov/update_slot_booking_status': ({ body, user }, { appointments }) => {
      const found = appointments.find(({ sno, user_id }) => sno === body.slot_booking_sno && user_id === user.userid);
      if (!found) return refuse('No such appointment');
      found.status = body.slot_booking_status;
      return done('Appointment deleted');
    },

    'GET messenger/v_117/deliver_order.html': ({ query, user }) => {
      const order = orderRecords().find(({ order_id }) => order_id === query.order_id);
      if (!order) return refuse('No such order');
      const rows = [
        ['Order', order.order_id],
        ['Date', order.generated],
        ['Company', user.co_name],
        ['Amount', `₹ ${order.amount}`],
      ];
      const cells = rows.map(([label, value]) => `<tr><th align="left">${label}</th><td>${escaped(value)}</td></tr>`);
      return ok({ RECIEPT: `<h2>Orvanta invoice</h2><table cellpadding="8">${cells.join('')}</table>` });
    },
  }),

  // The payment service has no envelope and doesn't know the access token.
  openRoutes({
    'POST ov-payments/fetch-all-payment-orders': ({ body, headers }, { accounts }) => {
      if (!headers.authorization) return { status: 'FAILED' };
      const user = accounts.find(({ userid }) => userid === Number(body.userID));
      return user?.ifpaid ? orderRecords() : { status: 'FAILED' };
    },
  }),
].flat();
