import { beforeEach, expect, jest, test } from '@jest/globals';
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import type { Target } from '@/navigation';
import type { ProfileRecord } from '@/services/auth';
import { setProfileData } from '@/state/auth/slice';
import { appStore } from '@/state/store';
import { clearAll, storeData } from '@/utils/storage';
import { press, pressText, renderWithStore } from '../../../../test/render';
import { holdReply, ok, receivedAt, replies, type Reply, settle } from '../../../../test/server';
import { resetStore, shownError } from '../../../../test/store';
import { HomeRequests } from './HomeRequests';
import { freeSeller, paidSeller, type Variant } from './variants';

jest.mock('@/navigation/open', () => ({
  open: (...targets: Target[]) => void mockOpened.push(...targets.map(({ screen, params }) => [screen, params])),
}));
jest.mock('@/platform/otherApps', () => ({ openUrl: async (url: string) => void mockOpened.push(url) }));
const mockOpened: unknown[] = [];

const paths = {
  banner: 'profile/homescreen_banner',
  suggestions: 'profile/suggested_action',
  leads: 'lead_list',
  replies: 'rfi_list',
  calls: 'profile/missed_call',
  requirements: 'restapi/message_listiing_api_new',
  categories: 'profile/product_buyleads',
  topCategories: 'restapi/get_top_category',
  catalogues: 'restapi/catalog_list',
  products: 'restapi/product_listing',
  balance: 'profile/buylead_balance',
  summary: 'mov/getProfilePdf',
};
const noData = { status_code: 204, msg: 'Nothing here' };
const profile = { userid: 1, profile_id: 5, co_name: 'Acme' } as ProfileRecord;

const listeners = new Set<{ event: string; listener: () => void }>();
let isFocused = true;
const navigation = {
  isFocused: () => isFocused,
  addListener: (event: string, listener: () => void) => {
    const entry = { event, listener };
    listeners.add(entry);
    return () => listeners.delete(entry);
  },
} as never;

const quiet = () => act(() => settle(150));

function setFocus(next: boolean) {
  isFocused = next;
  act(() => [...listeners].forEach(({ event, listener }) => event === (next ? 'focus' : 'blur') && listener()));
}

function mount({ requests, Sections }: Variant) {
  renderWithStore(
    <NavigationContext value={navigation}>
      <HomeRequests requests={requests}>
        <Sections onNotificationPress={() => {}} />
      </HomeRequests>
    </NavigationContext>,
  );
}

const section = (name: string) => within(screen.getByLabelText(name));

beforeEach(async () => {
  resetStore();
  await clearAll();
  appStore.dispatch(setProfileData(profile));
  replies[paths.banner] = ok({ hide_pdf_button: false, forced_logout: true });
  mockOpened.length = 0;
  isFocused = true;
});

test.each<[keyof typeof paths, object]>([
  ['suggestions', { type: '', msg_data: 'Old row' }],
  ['leads', { lead_id: 1, product_name: 'Old row' }],
  ['replies', { name: 'Old row' }],
  ['calls', { sender_name: 'Old row' }],
  ['requirements', { name: 'Old row' }],
])('every focus reloads the %s: rows stay through a failure and go with no data', async (name, row) => {
  const refocusWith = async (reply: Reply, count: number) => {
    replies[paths[name]] = reply;
    setFocus(false);
    setFocus(true);
    await waitFor(() => expect(receivedAt(paths[name])).toHaveLength(count));
  };
  replies[paths[name]] = ok([row]);
  mount(paidSeller);
  await screen.findByText('Old row');

  await refocusWith(500, 2);
  await quiet();
  expect(screen.getByText('Old row')).toBeTruthy();
  await refocusWith(noData, 3);
  await waitFor(() => expect(screen.queryByText('Old row')).toBeNull());
});

test('loaders end with their requests, also when those fail', async () => {
  const failing = [paths.topCategories, paths.categories, paths.requirements];
  for (const path of failing) replies[path] = () => undefined;
  mount(paidSeller);
  expect(screen.getAllByLabelText('Loading')).toHaveLength(3);
  await waitFor(() => expect(screen.queryAllByLabelText('Loading').length).toBe(0));
  press('View All All Categories');
  expect(mockOpened).toEqual([['CategoryScreen', undefined]]);
});

test('sections without data show no loader while they are requested again', async () => {
  const empty = [paths.requirements, paths.categories];
  for (const path of empty) replies[path] = noData;
  replies[paths.topCategories] = ok([{ main_cat_id: 1, main_cat_name: 'Steel' }]);
  mount(paidSeller);
  await waitFor(() => expect(screen.queryAllByLabelText('Loading').length).toBe(0));

  const releases = empty.map(path => holdReply(path, noData));
  setFocus(false);
  setFocus(true);
  expect(screen.queryAllByLabelText('Loading').length).toBe(0);
  for (const release of releases) await act(release);
});

test.each<[string, Reply, string[]]>([
  ['with a price', ok({ price: '4999', forced_logout: true }), ['₹ 4999', 'Yearly']],
  ['that failed to load', 500, []],
])('the price of an offer %s', async (_, reply, lines) => {
  replies[paths.banner] = reply;
  mount(freeSeller);
  await screen.findByText('Avail Offer');
  await quiet();
  expect(screen.queryAllByText(/₹|Yearly/).map(({ props }) => [props.children].flat().join(''))).toEqual(lines);
});

test('the suggestions fall back to their last page when the list shrinks', async () => {
  const rows = [1, 2, 3, 4, 5, 6, 7].map(number => ({ type: '', msg_data: ` Step ${number} `, dateTime: 'Today' }));
  replies[paths.suggestions] = ok(rows);
  mount(freeSeller);
  fireEvent.press(await screen.findByText('Next'));
  expect(screen.getAllByText(/^Step/).map(text => text.props.children)).toEqual(['Step 4', 'Step 5', 'Step 6']);
  expect(screen.queryByText('Next')).toBeNull();

  replies[paths.suggestions] = ok(rows.slice(0, 2));
  setFocus(false);
  setFocus(true);
  await screen.findByText('Step 1');
  expect(screen.queryByText('Previous')).toBeNull();
});

const leadChat = ['NewChatBuyLeadScreen', { leadId: 7, connectedSellerId: 8 }];
const leadList = ['NewBuyLeadListingScreen', undefined];

test.each<[string, 'free' | 'paid', unknown[]]>([
  [' BUYLEAD_LIST ', 'free', [leadList, leadChat]],
  ['view_buylead', 'paid', [leadList, leadChat]],
  ['new_inquiry', 'free', []],
  ['new_inquiry', 'paid', [['NewChatScreen', { rfId: 9, sellerData: { chatTitle: 'pipe' } }]]],
  ['Latest_Search', 'free', [['PostbyreqScreen', undefined]]],
  [' latest_search', 'free', []],
])('a suggestion of type "%s" on the %s home opens its screens without an access check', async (type, kind, opened) => {
  replies[paths.suggestions] = ok([{ type, msg_data: 'Pipe inquiry', lead_id: 7, connected_seller_id: 8, rfi_id: 9 }]);
  mount(kind === 'free' ? freeSeller : paidSeller);
  fireEvent.press(await screen.findByText('Pipe inquiry'));
  expect(mockOpened).toEqual(opened);
});

test.each([
  [0, []],
  [50, ['50']],
  [51, ['50+']],
])('%s unread inquiries give the badge %j', async (unread_message_count, badge) => {
  replies[paths.replies] = ok([{ name: 'Asha' }], { unread_message_count });
  mount(freeSeller);
  await screen.findByText('Asha');
  const texts = section('Received inquiries').queryAllByText(/./);
  expect(texts.map(text => String(text.props.children))).toEqual(badge);
});

const products = [1, 2, 3, 4, 5].map(id => ({ product_id: id, product_name: `P${id}`, source: 'S', catalog_id: 3 }));

test.each([
  ['free', freeSeller, { source: 'FEATUREDPRODUCT' }, { isCatalog: false }, {}],
  ['paid', paidSeller, { source: 'CATALOG', catalog_id: '3' }, { isCatalog: true, catalogId: 3 }, { isCatalog: true }],
])('the %s home shows four products and opens the form', async (_, variant, query, editParams, addParams) => {
  replies[paths.catalogues] = ok([{ catalog_id: 3 }]);
  replies[paths.products] = ok({ products });
  mount(variant);
  await screen.findByText('4 Products');
  expect(receivedAt(paths.products).map(request => request.query)).toEqual([{ ...query, page_no: '1', limit: '4' }]);
  pressText('P2', 'ADD NEW PRODUCT');
  expect(mockOpened).toEqual([
    ['AddNewProductScreen', { from: 'list', productId: 2, source: 'S', ...editParams }],
    ['AddNewProductScreen', { source: '', ...addParams }],
  ]);
});

test('a covered paid home requests no products', async () => {
  const release = holdReply(paths.catalogues, ok([{ catalog_id: 3 }]));
  mount(paidSeller);
  await waitFor(() => expect(receivedAt(paths.catalogues)).toHaveLength(1));
  setFocus(false);
  await act(release);
  await quiet();
  expect(receivedAt(paths.products)).toHaveLength(0);
  setFocus(true);
  await waitFor(() => expect(receivedAt(paths.products)).toHaveLength(1));
});

test('a lead among the requirements is checked, and the result stays out of the balance', async () => {
  replies[paths.requirements] = ok([{ type: 'LEAD', lead_id: 7, name: 'Asha' }]);
  replies[paths.balance] = ({ query }) => ok(query.lead_id ? { is_lead_purchased: true } : { total_sum: 47 });
  mount(paidSeller);
  await screen.findByText('47');
  fireEvent.press(await screen.findByText('Asha'));
  await waitFor(() => expect(mockOpened).toEqual([['NewChatBuyLeadScreen', { leadId: 7, connectedSellerId: null }]]));
  expect(appStore.getState().homeReducer.buyleadBalance).toBeUndefined();
});

const summary = 'Monthly Business Summary';

test.each([
  ['0', true],
  ['', true],
  [1, false],
  [undefined, false],
])('hide_pdf_button %j shows the summary bar: %s', async (hide_pdf_button, isShown) => {
  replies[paths.banner] = ok({ hide_pdf_button });
  mount(paidSeller);
  await waitFor(() => expect(appStore.getState().homeReducer.sellerBannerData).toBeDefined());
  expect(screen.queryByText(summary) !== null).toBe(isShown);
});

test.each<[string, Reply, string]>([
  ['no URL', ok({}, { download_url: '' }), 'Something went wrong!'],
  ['no response', () => undefined, 'Something went wrong!'],
  ['an error', { status_code: 500, msg: 'Not ready yet' }, 'Not ready yet'],
])('a summary with %s stops the spinner and says so', async (_, reply, message) => {
  replies[paths.summary] = reply;
  mount(paidSeller);
  fireEvent.press(await screen.findByText(summary));
  expect(screen.queryByText(summary)).toBeNull();
  await screen.findByText(summary);
  expect([shownError(), mockOpened]).toEqual([message, []]);
});

test('a summary that arrives while the home is covered opens once, on its next focus', async () => {
  const release = holdReply(paths.summary, ok({}, { download_url: 'https://files.example/5.pdf' }));
  mount(paidSeller);
  fireEvent.press(await screen.findByText(summary));
  await waitFor(() => expect(receivedAt(paths.summary)).toHaveLength(1));
  setFocus(false);
  await act(release);
  await waitFor(() => expect(appStore.getState().homeReducer.accountSummery).toBeTruthy());
  expect(mockOpened).toEqual([]);
  [true, false, true].forEach(setFocus);
  expect(mockOpened).toEqual(['https://files.example/5.pdf']);
});

const day = 24 * 60 * 60 * 1000;
const companyCard = () => screen.queryByText('Add your Company name');

test.each([
  [6, false],
  [8, true],
])('%s days after "Update Later" the company card shows: %s', async (days, isShown) => {
  appStore.dispatch(setProfileData({ ...profile, co_name: '' }));
  await storeData('compantTimestamp', String(Date.now() - days * day));
  mount(freeSeller);
  await quiet();
  expect(companyCard() !== null).toBe(isShown);
});

test('the company card goes as soon as the profile has a name', async () => {
  appStore.dispatch(setProfileData({ ...profile, co_name: '' }));
  mount(freeSeller);
  await waitFor(() => expect(companyCard()).not.toBeNull());
  act(() => void appStore.dispatch(setProfileData(profile)));
  expect(companyCard()).toBeNull();
});

test.each([
  [
    'free',
    freeSeller,
    { url: [{ url: ' ' }] },
    'Hi Buyer,\n\nDiscover my business profile to learn more about our products and services.\n\n🏢 Company name : \n\n' +
      '📍 Location : \n\n📋 View my profile : \n\n\n\u260E\uFE0F Call us at : \n\nLet’s connect!',
  ],
  [
    'paid',
    paidSeller,
    {
      co_name: 'A & B',
      city: 'Pune',
      default_mobile: '+91900',
      url: [{ url: 'https://a.in' }, { url: 'https://b.in' }],
    },
    'Hi Buyer,\n\nCheck out my catalog to explore a wide range of products.\n\n🏢 Company name : A & B\n\n' +
      '📍 Location : Pune\n\n📋 View our catalog : \nhttps://a.in\nhttps://b.in\n\n\u260E\uFE0F Call us at : +91900\n\n' +
      'Feel free to reach out for any inquiries or orders!',
  ],
])('the %s home shares its own text', (_, variant, fields, text) => {
  appStore.dispatch(setProfileData(fields as ProfileRecord));
  mount(variant);
  press('Share');
  expect(mockOpened).toEqual([`whatsapp://send?text=${encodeURIComponent(text)}`]);
  expect(screen.queryByText('No URLs available')).toBeNull();
});
