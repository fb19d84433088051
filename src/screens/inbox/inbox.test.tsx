import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { FlatList } from 'react-native';

import type { Target } from '@/navigation';
import { chatUpdated } from '@/state/inquiry/slice';
import { appStore } from '@/state/store';
import { navigation, press, pressText, renderScreen } from '../../../test/render';
import { ok, received, replies } from '../../../test/server';
import { resetStore } from '../../../test/store';
import { EnquireListBySellerScreen, NewMessageScreen, ReciveEnquieryScreen } from '.';

jest.mock('@/navigation/open', () => ({
  open: ({ screen, params }: Target) => void mockOpened.push([screen, params]),
}));
const mockOpened: unknown[] = [];

const rows = Array.from({ length: 10 }, (_, index) => ({ rfi_id: index + 1, name: `Buyer ${index + 1}` }));
const search = (text: string) => fireEvent.changeText(screen.getByPlaceholderText(/^Search in/), text);
const lastQuery = () => received.at(-1)?.query;

async function mountInbox(data: object[] = rows) {
  replies.rfi_list = ok(data);
  renderScreen(<EnquireListBySellerScreen navigation={navigation} />);
  await screen.findByText('Buyer 1');
}

beforeEach(() => {
  resetStore();
  mockOpened.length = 0;
});

test.each([
  [' pipe ', { search_term: ' pipe ' }],
  ['  ', {}],
])('the next page repeats the search "%s", the tab and the filter', async (text, sent) => {
  await mountInbox();
  search(text);
  pressText('Responded', 'More');
  const [from, to] = [1, 2].map(day => dayjs().date(day));
  for (const name of ['From Date', from.format('D MMMM YYYY'), 'To Date', to.format('D MMMM YYYY')]) press(name);
  pressText('Follow up', 'Phone Inquiry', 'Apply');
  const filters = {
    ...sent,
    start_date: from.format('YYYY-MM-DD'),
    end_date: to.format('YYYY-MM-DD'),
    limit: '10',
    location: 'all',
    label: 'follow up',
    source: 'PHONE_INQ',
    responded_filter: 'true',
  };
  await screen.findByText('Buyer 1');
  expect(received.map(({ query }) => query)).toContainEqual({ ...filters, page_no: '1' });

  act(() => void screen.UNSAFE_getByType(FlatList).props.onEndReached());
  await waitFor(() => expect(lastQuery()).toEqual({ ...filters, page_no: '2' }));
});

test('a sent message reloads the list; the selected tab and a row press do not', async () => {
  await mountInbox([{ rfi_id: 1, name: 'Buyer 1', subject: 'GI Pipe Inquiry' }, { name: 'No id' }]);
  act(() => void appStore.dispatch(chatUpdated(true)));
  expect(screen.queryByText('Buyer 1')).toBeNull();
  await screen.findByText('Buyer 1');

  pressText('All', 'No id', 'Buyer 1');
  expect(mockOpened).toEqual([['NewChatScreen', { rfId: 1, sellerData: { chatTitle: 'gi pipe' } }]]);
  expect(appStore.getState().inquiryReducer.chatUpdated).toBe(false);
  expect(screen.getByText('Buyer 1')).toBeTruthy();
  expect(received).toHaveLength(2);
});

test('rows with missing or mistyped fields show what they have', async () => {
  await mountInbox([
    { name: 'Buyer 1', price: 40, currency: 'USD', message_count: 0, label: 7, generated_epoch: 'soon' },
    { co_name: 365, price: { amount: 1 }, quantity: 0, subject: 5, rfi_id: 2 },
    null as never,
  ]);
  expect(screen.getByText('$ 40')).toBeTruthy();
  expect(screen.queryByText(/^0$|undefined|null|NaN|Invalid|object/)).toBeNull();
  pressText('365');
  expect(mockOpened).toHaveLength(1);
});

test('the product cards mock-up opens the inbox and the products, and ignores the search', () => {
  renderScreen(<ReciveEnquieryScreen />);
  search('steel');
  const cards = screen.getAllByText('Photoframe for interior decoration');
  expect(cards).toHaveLength(8);
  fireEvent.press(cards[7]);
  press('My Products');
  expect(mockOpened).toEqual([['EnquireListBySellerScreen'], ['MyProductScreen']].map(([name]) => [name, undefined]));
});

test("the inbox mock-up shows the selected category's panel", () => {
  renderScreen(<NewMessageScreen />);
  pressText('Location', 'Location');
  expect(screen.getAllByText('Vishakhapatanm')).toHaveLength(2);
  expect(screen.queryByText('India')).toBeNull();
  pressText('Order Value');
  expect(screen.queryByText('Suggested Cities')).toBeNull();
  expect(screen.getByText('Lead Type')).toBeTruthy();
  pressText('Unread');
  expect(screen.queryByText('Lead Type')).toBeNull();
});

test("the mock-up's filter sheet stays open on Apply and keeps its choices when reopened", async () => {
  renderScreen(<NewMessageScreen />);
  pressText('More', 'Select Date', 'Select Date', '15', 'Lead Date', 'Trader', 'Exporter', 'Trader');
  fireEvent.press(screen.getAllByText('Less Quantity')[1]);
  pressText('Apply');
  press('Close filters');
  await waitForElementToBeRemoved(() => screen.queryByText('Filters'));

  pressText('More');
  expect(screen.getByText(/^\d{4}-\d\d-15$/)).toBeTruthy();
  expect(screen.queryByLabelText('Next month')).toBeNull();
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(2);
  expect(screen.getByRole('checkbox', { checked: true })).toHaveTextContent('Exporter');
});
