import { beforeEach, expect, test } from '@jest/globals';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';

import { navigation, renderScreen, FocusedScreen as wrapper } from '../../../test/render';
import { holdReply, ok, receivedAt, replies } from '../../../test/server';
import { renewTokens, resetStore } from '../../../test/store';
import { microCatRequest } from './microCatRequest';
import { ProductListingForMicroCategoryScreen } from './ProductListingForMicroCategoryScreen';
import { useMicroCategoryListing } from './useMicroCategoryListing';

const listingPath = 'restapi/micro_categories_produts/';
const leadersPath = 'restapi/get_search_banner_products/';

const rows = (count: number) => Array.from({ length: count }, (_, index) => ({ product_id: index + 1 }));
const listing = () => renderHook(() => useMicroCategoryListing('Bolts', 7), { wrapper }).result;
const route = { key: '', name: 'ProductListingForMicroCategoryScreen', params: { catId: 7 } } as const;

beforeEach(resetStore);

test.each([
  ['', {}, { m_cat_id: null, filter: 0 }],
  ['7', { city: 'Pune' }, { m_cat_id: 7, filter: 1, city_id: '' }],
  [7, { isDistributer: true, isTrader: true }, { nat_of_business: ['iftrader', 'ifdistributor'] }],
])('the request for id "%s" with %j', (catId, filters, body) => {
  expect(JSON.parse(JSON.stringify(microCatRequest(catId, 1, filters)))).toMatchObject(body);
});

test.each([
  [33, [1]],
  [34, [1, 2]],
])('with 3 tier rows and 30 records of %d, the pages are %j', async (TOTAL_RECORD, pages) => {
  replies[listingPath] = ok({ RECORDS: rows(30), super_seller_data: rows(3), TOTAL_RECORD });
  const result = listing();
  await waitFor(() => expect(result.current.list.rows).toHaveLength(33));
  act(result.current.list.loadMore);
  await waitFor(() => expect(result.current.list.rows).toHaveLength(3 + 30 * pages.length));
  expect(receivedAt(listingPath).map(({ body }) => body.page)).toEqual(pages);
});

test('only the number 1 marks a record as a product', async () => {
  replies[listingPath] = ok({ RECORDS: [1, '1', true].map(is_product_record => ({ is_product_record })) });
  const result = listing();
  await waitFor(() => expect(result.current.list.rows.map(card => card.isProductRecord)).toEqual([true, false, false]));
});

const leaders = ok({ CATEGORY_LEADER_DATA: { category_leader_data: [{ id: 1, prod_data: { product_id: 1 } }] } });
const noData = { status_code: 202, msg: '' };

test.each([
  ['leaders and no products', leaders, noData, 'rows'],
  ['neither', ok(null), noData, 'empty'],
  ['leaders and a failed listing', leaders, 500, 'failed'],
  ['failed leaders and products', 500, ok({ RECORDS: rows(1) }), 'rows'],
])('%s end as the right content', async (_, leaderReply, listingReply, content) => {
  replies[leadersPath] = leaderReply;
  replies[listingPath] = listingReply;
  const result = listing();
  await waitFor(() => expect(result.current.list.status).not.toBe('loading'));
  await waitFor(() => expect(result.current.content).toBe(content));
});

test('a token refresh repeats a failed load, but keeps loaded cards', async () => {
  replies[listingPath] = 500;
  const result = listing();
  await waitFor(() => expect(result.current.content).toBe('failed'));

  replies[listingPath] = ok({ RECORDS: rows(2) });
  await renewTokens();
  await waitFor(() => expect(result.current.list.rows).toHaveLength(2));
  await renewTokens();
  expect(result.current.list.rows).toHaveLength(2);
});

test("leaders that arrive late don't remount the products' cards", async () => {
  const leader = { id: 1, co_name: 'Leader', prod_data: { product_id: 9 } };
  const release = holdReply(leadersPath, ok({ CATEGORY_LEADER_DATA: { category_leader_data: [leader] } }));
  replies[listingPath] = ok({ RECORDS: [{ product_id: 1, co_name: 'Plain' }] });
  renderScreen(<ProductListingForMicroCategoryScreen navigation={navigation} route={route} />);
  const card = await screen.findByText('Plain');
  await act(release);
  await screen.findByText('Leader');
  expect(card).toBeOnTheScreen();
});

test('the supplier mode lists the sellers of the tiers', async () => {
  replies[listingPath] = ok({
    RECORDS: [{ co_name: 'Plain' }],
    super_seller_data: [{ co_name: 'Acme', es_city: 'Pune' }],
  });
  renderScreen(<ProductListingForMicroCategoryScreen navigation={navigation} route={route} mode="SUPPLIER" />);
  expect(await screen.findByText('Pune')).toBeTruthy();
  expect(screen.queryByText('Plain')).toBeNull();
});
