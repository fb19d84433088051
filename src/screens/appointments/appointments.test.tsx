import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { SlotKey } from '@/services/appointment';
import { setProfileData } from '@/state/auth/slice';
import { appStore } from '@/state/store';
import { toasts } from '../../../test/alerts';
import { navigation, press, pressText, renderScreen } from '../../../test/render';
import { bodiesAt, holdReply, ok, receivedAt, replies, type Reply } from '../../../test/server';
import { resetStore, shownError } from '../../../test/store';
import { BookAnAppointmentScreen } from './BookAnAppointmentScreen';
import { MyAppointmentScreen } from './MyAppointmentScreen';
import { formatDay, slotState } from './slots';

const DAYS = 'mov/get_slot_availabilty';
const BOOK = 'mov/create_slot_bookings';
const MANAGER = 'mov/sales-account-manager';
const LIST = 'mov/slot-booking-details';

const day = { dates: '2024-03-05', slotes: { '10-12': 0, '12-14': 1, '8-9': null } };
const call = { sno: 1, user_id: 7, meeting_date: '2024-03-05', start_time_slot: 10, end_time_slot: 12, status: 'DONE' };

beforeEach(() => void appStore.dispatch(setProfileData({ userid: 7, profile_id: 1 })));
afterEach(() => {
  jest.useRealTimers();
  resetStore();
});

test.each<[SlotKey, string, string]>([
  ['10-12', '2024-03-05T10:59', 'free'],
  ['10-12', '2024-03-05T11:00', 'past'],
  ['10-12', '2024-03-04T23:00', 'free'],
  ['10-12', '2024-03-06T08:00', 'past'],
  ['12-14', '2024-03-05T12:30', 'taken'],
  ['12-14', '2024-03-05T13:00', 'past'],
  ['15-17', '2024-03-05T09:00', 'taken'],
])('slot %s at %s is %s', (slot, time, state) => {
  expect(slotState(day, slot, new Date(time))).toBe(state);
});

test.each([
  ['2024-03-05T23:30:00-08:00', 'Tuesday 05'],
  ['soon', ''],
  ['', ''],
])('the day "%s" reads "%s"', (date, text) => {
  expect(formatDay(date, 'dddd DD')).toBe(text);
});

async function chooseSlot(label: string) {
  jest.useFakeTimers({ now: new Date('2024-03-05T08:30'), advanceTimers: true });
  replies[DAYS] = ok([day, { dates: 'never', slotes: {} }]);
  const replace = jest.fn();
  renderScreen(<BookAnAppointmentScreen navigation={{ replace } as never} route={{} as never} />);
  fireEvent.press(await screen.findByRole('radio', { name: 'Tuesday, 5 March' }));
  pressText(label);
  fireEvent.changeText(screen.getByLabelText('Add more description'), ' ');
  return replace;
}

test('a free user books once, without a team; a slot without a label shows its hours', async () => {
  const replace = await chooseSlot('8-9');
  press('Book an Appointment');
  press('Book an Appointment');
  await waitFor(() =>
    expect(replace).toHaveBeenCalledWith('SuccessScreen', {
      from: 'BookMeeting',
      dateAndTimeSlot: 'March 05, 2024 at 8-9',
    }),
  );
  expect(bodiesAt(BOOK)).toEqual([
    {
      profile_id: 1,
      start_time_slot: 8,
      end_time_slot: 9,
      call_purpose: ' ',
      call_medium: 'Call',
      meeting_date: '2024-03-05',
    },
  ]);
});

test.each<[string, Reply, number[]]>([
  ['fails again', 500, []],
  ['refuses the token', { status_code: 401, msg: 'Token has expired' }, []],
  ['answers', ok([{ am_name: 'Ravi', user_id: 31 }]), [31]],
  ['knows none', { status_code: 204 }, [0]],
])("a paid user's failed account manager is requested again before booking: it %s", async (_, reply, booked) => {
  appStore.dispatch(setProfileData({ userid: 7, profile_id: 1, ifpaid: true }));
  replies[MANAGER] = () => undefined;
  await chooseSlot('8-9');
  await waitFor(() => expect(receivedAt(MANAGER)).toHaveLength(1));
  replies[MANAGER] = reply;
  press('Book an Appointment');
  if (booked.length) await waitFor(() => expect(bodiesAt(BOOK)).toHaveLength(1));
  else await waitFor(() => expect(shownError()).toBe('Something went wrong!'));
  expect(bodiesAt(BOOK).map(({ user_id }) => user_id)).toEqual(booked);
});

test('a call is booked even if the user leaves while the account manager is requested again', async () => {
  appStore.dispatch(setProfileData({ userid: 7, profile_id: 1, ifpaid: true }));
  replies[MANAGER] = () => undefined;
  const replace = await chooseSlot('8-9');
  await waitFor(() => expect(receivedAt(MANAGER)).toHaveLength(1));
  const release = holdReply(MANAGER, ok([{ am_name: 'Ravi', user_id: 31 }]));
  replies[BOOK] = ok([], { msg: 'Booked' });
  press('Book an Appointment');
  await waitFor(() => expect(receivedAt(MANAGER)).toHaveLength(2));
  screen.unmount();
  await release();
  await waitFor(() => expect(appStore.getState().otherReducer.bookAppointmentResponse?.msg).toBe('Booked'));
  expect(bodiesAt(BOOK)).toMatchObject([{ appointment_for: 'CRM', user_id: 31 }]);
  expect(replace).not.toHaveBeenCalled();
  expect(toasts).toEqual([]);
});

test('a slot that has passed since it was chosen is deselected on submit', async () => {
  await chooseSlot('10 AM-12 PM');
  jest.setSystemTime(new Date('2024-03-05T11:00'));
  press('Book an Appointment');
  expect(screen.getByRole('radio', { name: '10 AM-12 PM' })).toBeDisabled();
  expect(screen.queryByRole('button', { name: 'Book an Appointment' })).toBeNull();
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test.each<[string, Reply, string]>([
  ['empty', ok([]), 'No Appointment Available'],
  ['absent', { status_code: 204, title: '' }, 'No Appointment Available'],
  ['only expired', ok([{ ...call, status: 'EXPIRE' }]), 'No Appointment Available'],
  ['failed', 500, 'Retry'],
  ['without a response', () => undefined, 'Retry'],
  ['filled', ok([call]), 'Tuesday 05, Mar 2024'],
])('a list that is %s ends its placeholders', async (_, reply, text) => {
  replies[LIST] = reply;
  renderScreen(<MyAppointmentScreen navigation={navigation} route={{} as never} />);
  expect(await screen.findByText(text)).toBeVisible();
});

test('a deletion that is accepted without a message reloads the list', async () => {
  replies[LIST] = ok([call]);
  renderScreen(<MyAppointmentScreen navigation={navigation} route={{} as never} />);
  fireEvent.press(await screen.findByRole('button', { name: 'Delete appointment' }));
  replies[LIST] = ok([]);
  press('Yes,Delete');
  expect(await screen.findByText('No Appointment Available')).toBeVisible();
});
