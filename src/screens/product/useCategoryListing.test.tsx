import { expect, test } from '@jest/globals';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { setAppliedFilters } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { FocusedScreen } from '../../../test/render';
import { received, replies } from '../../../test/server';
import { useCategoryListing } from './useCategoryListing';

const category = 'category_products/';
const pageRequests = () => received.filter(({ path, query }) => path === category && !query.supplier_filter);
const lastQuery = () => pageRequests().at(-1)?.query;

/** Stubs a category with `count` products. */
const stubCategory = (count: number) => {
  const products = Array.from({ length: count }, (_, id) => ({
    product_uniq_id: `${id}`,
    product_data: { product_id: id },
  }));
  replies[category] = ({ query: { offset, limit } }) => {
    const data = products.slice(Number(offset), Number(offset) + Number(limit));
    return { status_code: data.length ? 200 : 202, msg: 'No more', data };
  };
};

test('a category loads in pages of 50, each with the active filters', async () => {
  stubCategory(70);
  const { result } = renderHook(() => useCategoryListing({ title: 'Steel Pipes', catId: 7 }), {
    wrapper: FocusedScreen,
  });
  const expectRows = (count: number) => waitFor(() => expect(result.current.rows).toHaveLength(count));
  const reachEnd = async () => {
    const before = pageRequests().length;
    act(result.current.loadMore);
    act(result.current.loadMore);
    await waitFor(() => expect(result.current.isLoadingMore).toBe(false));
    expect(pageRequests()).toHaveLength(before + 1);
  };

  await expectRows(50);
  expect(lastQuery()).toEqual({ keyword: 'Steel Pipes', category_id: '7', offset: '0', limit: '50' });
  expect(received.find(({ path }) => path.startsWith('restapi/get_search_banner'))?.query).toEqual({ cat_id: '7' });
  await reachEnd();
  await expectRows(70);
  expect(lastQuery()).toMatchObject({ offset: '50' });
  await reachEnd();
  expect(lastQuery()).toMatchObject({ offset: '100' });
  await expectRows(70);

  act(() => void appStore.dispatch(setAppliedFilters({ isManufacturer: true, city: 'Pune' })));
  await expectRows(50);
  expect(lastQuery()).toMatchObject({ offset: '0', manufacturer_filter: '1', city: 'Pune' });
  await reachEnd();
  expect(lastQuery()).toMatchObject({ offset: '50', manufacturer_filter: '1', city: 'Pune' });
});

test('a category smaller than a page has no next page', async () => {
  stubCategory(49);
  const { result } = renderHook(() => useCategoryListing({ title: 'Steel Pipes', catId: 7 }), {
    wrapper: FocusedScreen,
  });
  await waitFor(() => expect(result.current.rows).toHaveLength(49));
  act(result.current.loadMore);
  expect(result.current.isLoadingMore).toBe(false);
});
