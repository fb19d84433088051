import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList, Linking } from 'react-native';

import { CoachMark } from '@/components/coachMarks/CoachMark';
import type { ScreenParams } from '@/navigation/routes';
import { setAnalyticsSinks } from '@/platform/analytics';
import { setMisscall } from '@/state/home/slice';
import { appStore } from '@/state/store';
import { alerts } from '../../../test/alerts';
import { navigation, press, pressText, renderScreen } from '../../../test/render';
import { holdReply, ok, received, replies } from '../../../test/server';
import { resetStore } from '../../../test/store';
import { CallLogsScreen, ContactBookScreen, MaskingInquiriesScreen } from '.';

const alertsPath = 'profile/missed_call';
const logPath = 'restapi/show_call_log';
const dialled = jest.spyOn(Linking, 'openURL');

const mountAlerts = (params?: ScreenParams['MaskingInquiriesScreen']) =>
  renderScreen(
    <MaskingInquiriesScreen navigation={navigation} route={{ key: '', name: 'MaskingInquiriesScreen', params }} />,
  );
const search = (text: string) => fireEvent.changeText(screen.getByPlaceholderText(/^Search in/), text);
const logOf = (rows: object[], total_count = rows.length) =>
  ok({ user_inquiry_call_logs: rows, pagination: { total_count } });
const rowsOf = (count: number, field: string) =>
  Array.from({ length: count }, (_, index) => ({ [field]: `Name ${index}` }));

async function reachEnd() {
  act(() => void screen.UNSAFE_getByType(FlatList).props.onEndReached());
  await waitFor(() => expect(screen.queryAllByLabelText('Loading').length).toBe(0));
}

beforeEach(() => {
  resetStore();
  dialled.mockReset().mockResolvedValue(true);
});

test('call alerts keep the stored rows until their first page arrives, then page from it', async () => {
  appStore.dispatch(setMisscall(rowsOf(30, 'sender_name')));
  const release = holdReply(alertsPath, ok([{ sender_name: 'Fresh' }, {}, ...rowsOf(8, 'sender_city')]));
  mountAlerts();
  expect(screen.getByText('Name 0')).toBeTruthy();
  await waitFor(() => expect(received).toHaveLength(1));
  await act(release);
  await screen.findByText('Fresh');
  expect(screen.getAllByText('Call')).toHaveLength(10); // the row without a caller too

  replies[alertsPath] = ok([]);
  search('name');
  await reachEnd(); // no paging while a search hides rows
  expect(received).toHaveLength(1);
  search('');
  await reachEnd();
  expect(received.at(-1)?.query).toEqual({ limit: '10', page_no: '2', filter: 'all' });
});

test('after an empty tab, the next one shows placeholders while it loads', async () => {
  replies[alertsPath] = { status_code: 202, msg: 'None' };
  mountAlerts();
  await screen.findByText('No Results Found');
  replies[alertsPath] = ok([{ sender_name: 'Asha' }]);
  pressText('Missed');
  expect(screen.queryByText('No Results Found')).toBeNull();
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  await screen.findByText('Asha');
  press('Call Asha');
  expect(alerts).toMatchObject([{ message: 'Mobile number not available' }]);
});

test("call alerts leave only missed calls in the home's list", async () => {
  const missed = { sender_name: 'Asha', call_status: 'Missed' };
  replies[alertsPath] = ok([{ sender_name: 'Ravi', call_status: 'Received' }, missed]);
  mountAlerts();
  await screen.findByText('Ravi');
  screen.unmount();
  expect(appStore.getState().homeReducer.misscall).toMatchObject([missed]);
});

test('embedded call alerts have no header and filter by the given text', async () => {
  replies[alertsPath] = ok([{ sender_name: 'Asha', sender_city: 'Pune' }, { sender_name: 'Ravi' }]);
  mountAlerts({ from: 'MessageScreen', searchContactbook: 'PUNE' });
  await screen.findByText('Asha');
  expect(screen.queryByText('Ravi')).toBeNull();
  expect(screen.queryByText('Call Alerts')).toBeNull();
});

test.each([
  ['call log', CallLogsScreen, 'No Call Logs Found'],
  ['contact book', ContactBookScreen, 'Asha'],
])('a city typed before the %s has loaded is searched as that list does', async (_, Screen, result) => {
  replies[logPath] = logOf([{ username: 'Asha', city: 'Pune' }, { username: 'Ravi' }]);
  renderScreen(<Screen />);
  search('pune');
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  await screen.findByText(result);
  expect(screen.queryByText('Ravi')).toBeNull();
});

test('the call log pages until it holds the total', async () => {
  replies[logPath] = ({ query }) => logOf(rowsOf(query.page === '3' ? 5 : 10, 'username'), 25);
  renderScreen(<CallLogsScreen />);
  await screen.findByText('Name 0');
  for (let end = 0; end < 3; end++) await reachEnd();
  expect(received.map(({ query }) => query)).toEqual([
    { flag: 'cl' },
    { flag: 'cl', page: '2', per_page: '10' },
    { flag: 'cl', page: '3', per_page: '10' },
  ]);
});

test.each([
  [{ mobile: '900', mask_number: '080', pin: 42 }, 'tel:080,42', '080'],
  [{ mobile: 900, mask_number: '080', pin: 0 }, 'tel:900', '900'],
  [{ mobile: '901', pin: 42 }, 'tel:901', '901'],
])('the row %j dials %s and keeps the PIN out of the event', async (row, url, number) => {
  const events: unknown[] = [];
  setAnalyticsSinks([{ event: (name, params) => events.push([name, params?.number]) }]);
  replies[logPath] = logOf([
    { username: 'Asha', ...row },
    { username: 'Ravi', mask_number: '080', pin: 42, generated_epoch: 'never' },
  ]);
  renderScreen(<CallLogsScreen />);
  await screen.findByText('Asha');
  press('Call Asha');
  expect(dialled.mock.calls).toEqual([[url]]);
  expect(events).toEqual([['clicked_on_call', number]]);
  expect(screen.queryByLabelText('Call Ravi')).toBeNull();
  expect(screen.queryByText(/Last call/)).toBeNull();
});

test("the call icon's hint is dismissed by its image", () => {
  const onPress = jest.fn();
  renderScreen(<CoachMark mark="LearningCalllogPhoneImagePopup" onPress={onPress} />);
  expect(screen.getByText(/directly connect with the buyer/)).toBeTruthy();
  press('Need Title');
  expect(onPress).toHaveBeenCalled();
});
