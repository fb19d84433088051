import { beforeEach, expect, jest, test } from '@jest/globals';
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FlatList } from 'react-native';

import { leadChat } from '@/navigation/targets';
import { connectedSellerNoData } from '@/state/account/slice';
import { setMessageData } from '@/state/inquiry/slice';
import { appStore } from '@/state/store';
import { FocusedScreen, navigation, press, pressText, renderRoute, renderScreen } from '../../../test/render';
import { ok, queriesAt, receivedAt, replies } from '../../../test/server';
import { resetStore } from '../../../test/store';
import { AccountEnquireScreen } from './AccountEnquireScreen';
import { MyRequirementScreen } from './MyRequirementScreen';
import { PbrBySellerScreen } from './PbrBySellerScreen';
import { useMyRequirements } from './useMyRequirements';
import { useRequirementList } from './useRequirementList';

jest.mock('@/navigation/open', () => ({ open: (target: object) => void mockOpened.push(target) }));
const mockOpened: object[] = [];

const conversationsPath = 'restapi/message_listiing_api_new';
const requirementsPath = 'user_requirements/';

beforeEach(resetStore);

/** A screen that another one can cover. */
function coverable() {
  const listeners = new Set<[string, () => void]>();
  let isFocused = true;
  const navigator = {
    isFocused: () => isFocused,
    addListener: (...listener: [string, () => void]) => (listeners.add(listener), () => listeners.delete(listener)),
  };
  const emit = (event: 'focus' | 'blur') => {
    isFocused = event === 'focus';
    act(() => listeners.forEach(([name, listener]) => name === event && listener()));
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <FocusedScreen>
      <NavigationContext value={navigator as never}>{children}</NavigationContext>
    </FocusedScreen>
  );
  return { emit, wrapper };
}

test("the seller's inbox rows never show among the conversations, also after it has covered them", async () => {
  const { emit, wrapper } = coverable();
  const fillInbox = () => act(() => void appStore.dispatch(setMessageData([{ name: 'Inbox' }])));
  const seen = new Set<string | undefined>();
  replies[conversationsPath] = ok([{ name: 'Own' }]);

  fillInbox();
  renderHook(() => useMyRequirements().rows.forEach(({ name }) => seen.add(name)), { wrapper });
  await waitFor(() => expect(seen).toContain('Own'));
  emit('blur');
  fillInbox();
  emit('focus');
  await waitFor(() => expect(appStore.getState().inquiryReducer.messgaeData).toEqual([{ name: 'Own' }]));
  expect([...seen]).toEqual(['Own']);
});

test('covered conversations request no page, and keep one that was already pending', async () => {
  const { emit, wrapper } = coverable();
  const storedRows = () => appStore.getState().inquiryReducer.messgaeData;
  const reachEnd = () => fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached');
  const route = { key: '', name: 'MyRequirementScreen', params: undefined } as const;
  replies[conversationsPath] = ({ query }) =>
    ok(Array.from({ length: 20 }, (_, row) => ({ co_name: `Firm ${query.page_no}.${row}` })));
  render(<MyRequirementScreen navigation={navigation} route={route} />, { wrapper });
  await screen.findByText('Firm 1.0');

  emit('blur');
  reachEnd();
  expect(screen.queryByLabelText('Loading')).toBeNull();

  emit('focus');
  reachEnd();
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  emit('blur');
  await waitFor(() => expect(storedRows()).toHaveLength(40));
  emit('focus');
  expect(storedRows()).toHaveLength(40);
});

test("a lead without a seller's conversation is marked as read and opens its chat", async () => {
  replies[conversationsPath] = ok([{ type: 'LEAD', lead_id: 7, name: 'Asha' }]);
  renderRoute(MyRequirementScreen);
  fireEvent.press(await screen.findByText('Asha'));
  expect(mockOpened).toEqual([leadChat(7, undefined, 'Asha')]);
  await waitFor(() => expect(queriesAt('restapi/mark_lead_as_read')).toEqual([{ lead_id: '7' }]));
});

test("the older list pages by the service's own page size, one request at a time", async () => {
  replies[requirementsPath] = ({ query }) => ok(query.page_no === '3' ? [{}] : [{}, {}]);
  const { result } = renderHook(useRequirementList, { wrapper: FocusedScreen });
  for (const count of [2, 4, 5]) {
    await waitFor(() => expect(result.current).toMatchObject({ rows: { length: count }, isLoadingMore: false }));
    act(result.current.loadMore);
    act(result.current.loadMore);
  }
  expect(result.current.isLoadingMore).toBe(false);
  expect(receivedAt(requirementsPath).map(({ query }) => query.page_no)).toEqual(['1', '2', '3']);
});

test('a requirement that began as an inquiry offers no feedback; fulfilled by that id, it leaves the list empty', async () => {
  replies[requirementsPath] = ok([
    { quick_inq_id: null, rfi_id: 5, status: 'RINGING', requirement_decoded: { product_name: 'bolts' } },
    { quick_inq_id: 6, requirement_decoded: { product_name: null } },
  ]);
  renderScreen(
    <AccountEnquireScreen
      navigation={navigation}
      route={{ key: '', name: 'AccountEnquireScreen', params: undefined }}
    />,
  );
  await screen.findByText('PENDING');
  expect(screen.queryByText('Give Feedback')).toBeNull();

  press('Options for bolts');
  await screen.findByText('Mark as Fulfilled');
  replies[requirementsPath] = { status_code: 204, msg: 'None' };
  pressText('Mark as Fulfilled', 'Yes,Fulfilled');
  await screen.findByText('No Buy Requirements Available');
  expect(receivedAt('restapi/mark_fulfill_or_delete')[0].body).toEqual({
    inquiry_id: 5,
    delete: false,
    fulfilled: true,
    type: 'rfi',
  });
});

test.each([
  [{ status_code: 204, msg: 'Nobody yet' }, 'No Match Found'],
  [ok([]), 'No Match Found'],
  [500, 'Retry'],
  [ok([{ id: 1, rating: 0, total_messages: 0, last_message_time: 'soon' }]), '0'],
])('connected sellers: placeholders, then for %j "%s"', async (reply, text) => {
  replies['connected_sellers/'] = reply;
  appStore.dispatch(connectedSellerNoData('Data not found'));
  const params = { title: 'Bolts', quick_inq_id: 7, quantity: '', price: '', city: '' };
  renderScreen(<PbrBySellerScreen navigation={navigation} route={{ key: '', name: 'PbrBySellerScreen', params }} />);
  expect(screen.queryByText('No Match Found')).toBeNull();
  await screen.findByText(text);
  expect(screen.queryByText(/New|Invalid|NaN|completed now/)).toBeNull();
});
