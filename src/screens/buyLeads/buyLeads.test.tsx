import { beforeEach, describe, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { countryFullName } from '@/constants/countries';
import { setAnalyticsSinks } from '@/platform/analytics';
import { responseCheckApp } from '@/state/inquiry/slice';
import { appStore } from '@/state/store';
import { alerts } from '../../../test/alerts';
import { press, pressText, renderRoute, renderScreen } from '../../../test/render';
import { bodiesAt, ok, queriesAt, receivedAt, replies, type Reply } from '../../../test/server';
import { renewTokens, resetStore, shownError } from '../../../test/store';
import {
  BuyLeadScreen,
  NewBuyLeadListingScreen,
  NewBuyLeadSearchScreen,
  NewBuyLeadSendInquiryScreen,
  NewBuyTradeLeadScreen,
} from '.';
import { DetailPopups } from './detail/DetailPopups';

jest.mock('@/navigation/open', () => ({ open: (target: object) => void mockOpened.push(target) }));
const mockOpened: object[] = [];

const paths = {
  list: 'lead_list',
  access: 'profile/buylead_balance',
  latest: 'restapi/latest_buylead',
  categories: 'restapi/buylead_categories',
  search: 'restapi/buylead_search',
  category: 'restapi/category_buylead_listing',
  detail: 'restapi/buylead_details',
  app: 'restapi/check_app/',
  offer: 'restapi/buylead_popup/',
};

const waitForRequests = (path: string, count: number) => waitFor(() => expect(receivedAt(path)).toHaveLength(count));
const reachEnd = () => fireEvent(screen.UNSAFE_getAllByType(FlatList)[0], 'endReached');
const settle = () => waitFor(() => expect(appStore.getState().apiReducer.loading).toBe(false));
const cards = (count: number) => Array.from({ length: count }, (_, id) => ({ lead_id: id + 1, title: `Lead ${id}` }));
const noResponse = () => undefined;

beforeEach(() => {
  resetStore();
  mockOpened.length = 0;
  replies[paths.access] = ok({ is_lead_purchased: 1 });
});

describe('the lead inbox', () => {
  test('a card shows only what its lead has, and alerts instead of checking when there is no WhatsApp number', async () => {
    replies[paths.list] = ok([{ lead_id: 7, product_name: 'Pipes', quantity: '0', purpose: 0, hasEmail: 1 }, null]);
    renderRoute(NewBuyLeadListingScreen);
    expect(await screen.findByText('Pipes')).toBeTruthy();
    expect(screen.getAllByText(/^(Mobile|Email|Purpose|Quantity Required|Delivery Place)$/)).toHaveLength(2);

    press('Reply on WhatsApp');
    expect(alerts).toMatchObject([{ message: expect.stringContaining('This seller isn’t on WhatsApp.') }]);
    expect(queriesAt(paths.access)).toEqual([]);
  });

  test('a failed next page can be requested again, with the same trimmed keyword as the first', async () => {
    const rows = cards(10).map(({ lead_id, title }) => ({ lead_id, product_name: title }));
    replies[paths.list] = ({ query }) => (query.page_no === '1' ? ok(rows, { data_len: 25 }) : 500);
    renderRoute(NewBuyLeadListingScreen);
    await waitForRequests(paths.list, 1);
    fireEvent.changeText(screen.getByPlaceholderText('Search in Buy Trade Leads'), ' pipe ');
    await screen.findByText('Lead 0');
    for (const count of [3, 4]) {
      reachEnd();
      await waitForRequests(paths.list, count);
      await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
    }
    expect(queriesAt(paths.list).map(({ page_no, keyword }) => [page_no, keyword])).toEqual([
      ['1', undefined],
      ['1', 'pipe'],
      ['2', 'pipe'],
      ['2', 'pipe'],
    ]);
  });

  test.each([
    [{ contacted_sender_id: 9 }, 9, []],
    [{}, null, ['buyleads_chatwindowopen_Account']],
  ])('a row of the older list with %j opens its chat', async (fields, connectedSellerId, expectedEvents) => {
    const events: string[] = [];
    setAnalyticsSinks([{ record: name => events.push(name) }]);
    replies[paths.list] = ok([{ lead_id: 7, name: 'Asha', ...fields }]);
    renderRoute(BuyLeadScreen);
    fireEvent.press(await screen.findByText('Asha'));
    await waitFor(() => expect(mockOpened).toMatchObject([{ params: { leadId: 7, connectedSellerId } }]));
    expect(events).toEqual(expectedEvents);
    expect(queriesAt(paths.access)).toHaveLength(expectedEvents.length);
  });
});

describe('the landing', () => {
  const categories = ok({ Tools: { sub_cat_data: [{ sub_cat_id: 3, sub_cat: 'Saws', sub_cat_count: 2 }] }, Toys: {} });

  test('needs a keyword, leaves an empty section out and opens one category at a time', async () => {
    replies[paths.categories] = categories;
    renderRoute(NewBuyTradeLeadScreen);
    fireEvent.press(await screen.findByText('Tools'));
    await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
    expect(screen.queryByText('Latest Buy Trade Leads')).toBeNull();
    expect(screen.getByText('Saws(2)')).toBeTruthy();
    pressText('Toys');
    expect(screen.queryByText('Saws(2)')).toBeNull();

    press('Search');
    expect(screen.getByText('Please enter a keyword to search')).toBeTruthy();
    fireEvent.changeText(screen.getByLabelText('Keyword'), ' ');
    expect(screen.queryByText('Please enter a keyword to search')).toBeNull();
    press('Search');
    expect(mockOpened).toMatchObject([{ params: { searchText: ' ', countryText: '', dayText: '', from: 'search' } }]);
  });

  test('one "Retry" loads both sections', async () => {
    Object.assign(replies, { [paths.latest]: noResponse, [paths.categories]: noResponse });
    renderRoute(NewBuyTradeLeadScreen);
    await screen.findByText('Please check your internet connection and try again.');
    await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
    Object.assign(replies, { [paths.latest]: ok(cards(1)), [paths.categories]: categories });
    press('Retry');
    await screen.findByText('Lead 0');
    await screen.findByText('Tools');
  });

  test('new tokens continue the categories where a page was refused', async () => {
    const page = Object.fromEntries(Array.from({ length: 10 }, (_, index) => [`Category ${index}`, {}]));
    replies[paths.categories] = ({ query }) => (query.page === '1' ? ok(page) : { status_code: 401 });
    renderRoute(NewBuyTradeLeadScreen);
    await screen.findByText('Category 0');
    reachEnd();
    await waitForRequests(paths.categories, 2);
    await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());

    await renewTokens();
    await waitForRequests(paths.categories, 3);
    expect(queriesAt(paths.categories).map(query => query.page)).toEqual(['1', '2', '2']);
    await settle();
  });
});

describe('the lead search', () => {
  const cities = { Pune: 4, Agra: 2, Kochi: 1, Surat: 1, Delhi: 1, Patna: 1 };

  test('next pages continue the search that was sent, whatever the form holds by then', async () => {
    replies[paths.search] = ok({ listing_data: cards(10), city_data: cities });
    renderRoute(NewBuyLeadSearchScreen, { searchText: ' pipe ', countryText: 'India', dayText: '1 month' });
    await screen.findByText('Pune(4)');
    expect(screen.queryByText('Patna(1)')).toBeNull();
    pressText('VIEW MORE', 'Patna(1)');
    await screen.findByText('VIEW LESS');
    fireEvent.changeText(screen.getByLabelText('Keyword'), '');
    reachEnd();
    await waitForRequests(paths.search, 3);

    const search = { keyword: 'pipe', country: 'IN', duration: '30' };
    expect(queriesAt(paths.search)).toEqual([
      search,
      { ...search, city: 'Patna' },
      { ...search, city: 'Patna', page: '2' },
    ]);
    expect(queriesAt(paths.category)).toEqual([]);
    await settle();
  });

  test('a chip clears the keyword error, and the chips stay after a city without leads', async () => {
    replies[paths.search] = ({ query }) => ok({ listing_data: cards(query.city ? 0 : 1), city_data: cities });
    renderRoute(NewBuyLeadSearchScreen, { searchText: 'pipe' });
    await screen.findByText('Pune(4)');
    fireEvent.changeText(screen.getByLabelText('Keyword'), '');
    press('Search');
    expect(screen.getByText('Please enter a keyword to search')).toBeTruthy();

    pressText('Pune(4)');
    await screen.findByText('No Buy Trade Leads Found');
    expect(screen.queryByText('Please enter a keyword to search')).toBeNull();
    pressText('All results');
    await screen.findByText('Trade Offers');
  });

  test('the country list is filtered only after a pick', async () => {
    renderRoute(NewBuyLeadSearchScreen, { searchText: 'pipe', countryText: 'India' });
    const countries = () => {
      fireEvent.press(screen.getByRole('combobox', { name: 'Country' }));
      return screen.getAllByRole('option').length;
    };
    expect(countries()).toBe(countryFullName.length);
    pressText('Austria');
    await waitFor(() => expect(screen.queryAllByRole('option').length).toBe(0));
    expect(countries()).toBe(1);
    await settle();
  });

  test('a search replaces a category, without chips, and long descriptions are cut', async () => {
    replies[paths.category] = ok([350, 351].map(length => ({ title: 'Saws', description: 'x'.repeat(length) })));
    replies[paths.search] = ok({ listing_data: cards(1), city_data: cities });
    renderRoute(NewBuyLeadSearchScreen, { categoryId: 3, subCat: 'Saws', show: false });
    await screen.findByText('x'.repeat(350));
    expect(screen.getByText(`${'x'.repeat(350)}...`)).toBeTruthy();

    fireEvent.changeText(screen.getByLabelText('Keyword'), 'drill');
    press('Search');
    await screen.findByText("Buyer is looking for 'Lead 0'");
    expect(screen.queryByText(/Saws|All results/)).toBeNull();
  });
});

test.each<[string, Reply, string]>([
  ['an empty success', ok([]), 'No Buy Trade Leads Found'],
  ['no data', { status_code: 204 }, 'No Buy Trade Leads Found'],
  ['an error code', { status_code: 400, msg: 'None' }, 'No Buy Trade Leads Found'],
  ['a server error', { status_code: 500, msg: 'Busy' }, 'Retry'],
  ['no response', noResponse, 'Retry'],
])('after %s neither search nor detail keeps its placeholders', async (_, reply, text) => {
  Object.assign(replies, { [paths.search]: reply, [paths.detail]: reply });
  renderRoute(NewBuyLeadSearchScreen, { searchText: 'pipe' });
  await screen.findByText(text);
  screen.unmount();
  renderRoute(NewBuyLeadSendInquiryScreen, { leadId: 7 });
  await screen.findByText(text);
  await settle();
});

describe('the lead detail', () => {
  async function openDetail() {
    replies[paths.detail] = ok({ title: 'Pipes', username: 'A', co_name: 12345, address: 'Pune', category_id: 3 });
    renderRoute(NewBuyLeadSendInquiryScreen, { leadId: 7 });
    await screen.findByText('Pipes');
    await waitForRequests(paths.category, 1);
    await settle();
  }

  test('masks short, numeric and missing values, and stays masked after a failed check', async () => {
    replies[paths.access] = { status_code: 500, msg: 'Try later', data: { is_lead_purchased: true } };
    await openDetail();
    press('VIEW DETAILS');
    await waitFor(() => expect(alerts).toMatchObject([{ title: 'Error', message: 'Try later' }]));
    for (const text of ['Axxxxxx', '12XXXXXXXX', 'Pune', 'XXXXXXXX']) expect(screen.getByText(text)).toBeTruthy();
  });

  test.each([
    ['no response', noResponse],
    ['a success without data', { status_code: 200 }],
  ])(
    "after %s another lead's app check doesn't decide, and the form stays open until the offer is accepted",
    async (_, appReply) => {
      appStore.dispatch(responseCheckApp({ app_exists: true }));
      Object.assign(replies, { [paths.app]: appReply, [paths.offer]: { status_code: 202, msg: 'Lead closed' } });
      await openDetail();
      press('CONTACT BUYER');
      const message = ' '.repeat(50);
      fireEvent.changeText(await screen.findByPlaceholderText(/^Describe product/), message);
      fireEvent.press(screen.getByRole('checkbox'));
      press('SEND DETAILS NOW');
      await waitFor(() => expect(shownError()).toBe('Lead closed'));
      await waitFor(() => expect(screen.getByRole('button', { name: 'SEND DETAILS NOW' })).toBeEnabled());
      expect(screen.queryByText('Thank You!')).toBeNull();

      replies[paths.offer] = ok(null);
      press('SEND DETAILS NOW');
      press('Close');
      await screen.findByText('Thank You!');
      expect(bodiesAt(paths.offer)).toEqual(Array(2).fill({ lead_id: 7, message }));
      expect(mockOpened).toEqual([]);
    },
  );

  test("a failed app check is repeated before the buyer's chat or the form opens", async () => {
    replies[paths.app] = noResponse;
    await openDetail();
    await waitForRequests(paths.app, 1);
    replies[paths.app] = ok({ app_exists: true });
    press('CONTACT BUYER');
    await waitFor(() => expect(mockOpened).toMatchObject([{ params: { leadId: 7 } }]));
    expect(screen.queryByPlaceholderText(/^Describe product/)).toBeNull();
  });

  test('scrolling to the end requests the next related leads only after a full page', async () => {
    replies[paths.category] = ({ query }) => ok(cards(query.page === '1' ? 10 : 9));
    await openDetail();
    const size = { height: 800 };
    const nativeEvent = { contentOffset: { y: 0 }, contentSize: size, layoutMeasurement: size };
    for (let round = 0; round < 2; round++) {
      await act(async () => fireEvent.scroll(screen.getByText('Pipes'), { nativeEvent }));
      await settle();
    }
    expect(queriesAt(paths.category).map(({ page }) => page)).toEqual(['1', '2']);
  });

  test('the report form resets its number field and submits unchecked', () => {
    const setPopup = jest.fn();
    renderScreen(<DetailPopups popup="report" setPopup={setPopup} leadId={7} />);
    fireEvent.changeText(screen.getByPlaceholderText('Enter the number'), '123');
    press('Show another number');
    expect(screen.getByPlaceholderText('Enter the number').props.value).toBe('');
    press('SUBMIT');
    expect(setPopup).toHaveBeenCalledWith('reportSent');
  });
});
