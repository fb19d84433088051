import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { setAnalyticsSinks } from '@/platform/analytics';
import { appStore } from '@/state/store';
import { toasts } from '../../../test/alerts';
import { navigation, press, pressText, renderScreen } from '../../../test/render';
import { bodiesAt, ok, queriesAt, receivedAt, replies, settle } from '../../../test/server';
import { resetStore } from '../../../test/store';
import { NotificationScreen } from './NotificationScreen';

jest.mock('@/navigation/open', () => ({ open: () => {} }));

const listPath = 'mov/app_notification_record_list_v2';
const receiptPath = 'restapi/notification_mark_read';
const meetingPath = 'sfa_app/api/component/get_notification_meeting_token_detail.html';

const page = (first: number) => Array.from({ length: 10 }, (_, index) => ({ msg_data: `Note ${first + index}` }));
const queries = () => queriesAt(listPath);
const mount = () => renderScreen(<NotificationScreen navigation={navigation} route={{} as never} />);

async function tap(record: object) {
  replies[listPath] = ok([{ msg_data: ' Hello ', ...record }], { count: 1 });
  mount();
  fireEvent.press(await screen.findByText('Hello'));
}

beforeEach(resetStore);

test('a failing service is tried twice, then "Retry" repeats the chosen tab', async () => {
  replies[listPath] = ok(page(1), { count: 10 });
  mount();
  await screen.findByText('Note 1');
  replies[listPath] = { status_code: 500, msg: 'Down' };
  pressText('Products');
  await screen.findByText('Retry');
  expect(queries().map(query => query.notificationType)).toEqual([undefined, 'PRODUCT', 'PRODUCT']);

  replies[listPath] = { status_code: 202, msg: '' };
  press('Retry');
  await screen.findByText('No Notifications Found');
  expect(queries().at(-1)).toEqual({ per_page: '10', page_no: '1', notificationType: 'PRODUCT' });
});

test("a tab's failed next page is requested again instead of being skipped", async () => {
  replies[listPath] = ok(page(1), { count: '25' });
  mount();
  await screen.findByText('Note 1');
  pressText('Products');
  await waitFor(() => expect(queries()).toHaveLength(2));
  await screen.findByText('Note 1');
  const reachEnd = async (requests: number) => {
    act(() => void screen.UNSAFE_getAllByType(FlatList).at(-1)!.props.onEndReached());
    await waitFor(() => expect(queries()).toHaveLength(requests));
    await waitFor(() => expect(screen.queryAllByLabelText('Loading').length).toBe(0));
  };
  replies[listPath] = 500;
  await reachEnd(3);
  replies[listPath] = ok(page(11));
  await reachEnd(4);
  expect(queries().map(query => [query.page_no, query.notificationType])).toEqual([
    ['1', undefined],
    ['1', 'PRODUCT'],
    ['2', 'PRODUCT'],
    ['2', 'PRODUCT'],
  ]);
  expect(appStore.getState().productReducer.notificationData).toHaveLength(20);
});

const logged = { notification_title: ' Hello ', cta_label: 'Go', platform: 'android', timestamp: 5 };
const receipt = { notification_id: 3, notification_type: 'unknown', read_source: 'App Notification' };

test.each([
  [
    { userid: '12', lead_id: 7 },
    { notification_type: 'unknown', user_id: '12' },
    [{ ...receipt, userid: 12, lead_id: 7 }],
  ],
  [{ data_type: 'cta', type: '' }, { notification_type: 'unknown' }, [{ ...receipt, userid: null }]],
  [{ data_type: 'cta', type: 'plan', userid: 12 }, { notification_type: 'plan' }, []],
])('a tap on %j is logged, and acknowledged unless it is a call to action', async (fields, event, receipts) => {
  const events: unknown[] = [];
  setAnalyticsSinks([{ event: (...entry) => events.push(entry) }]);
  await tap({ notification_id: 3, notification_type: 'unknown', cta_text: 'Go', generated_epoch: 5, ...fields });
  await act(() => settle(100));
  expect(events).toEqual([['cta_clicked', { ...logged, ...event }]]);
  await waitFor(() => expect(bodiesAt(receiptPath)).toEqual(receipts));
});

test.each([
  [{ ov_app_approved: '1', status: 'EXPIRED' }, 'Meeting already approved'],
  [{ status: 'EXPIRED', msg: '' }, 'Meeting expired'],
  [{ status: 'EXPIRED', msg: 'Too late' }, 'Too late'],
])('the meeting %j shows a toast in place of the prompt', async (meeting, text) => {
  replies[meetingPath] = { STATUS: 0, NOTIFICATION_DATA: meeting };
  await tap({ notification_type: 'Sale interaction verification.', sfa_meeting_token_id: 'v1' });
  await waitFor(() => expect(toasts).toEqual([text]));
  expect(receivedAt(meetingPath)[0].body).toEqual({ mr_id: 'v1' });
  expect(screen.queryByText('Yes')).toBeNull();
  expect(appStore.getState().productReducer.meetingResponse).toEqual({});
});
