import { expect, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { createRef } from 'react';
import { FlatList } from 'react-native';

import { productcountRequest, setSellerCatalog } from '@/state/product/slice';
import { pendingRequest } from '@/state/requests';
import { appStore } from '@/state/store';
import { freeSeller, market, seller } from '../../../../test/market';
import { press, renderScreen } from '../../../../test/render';
import { busy, idle, once, openScreen, sentTo, signInAs } from '../../../../test/sellerScreen';
import { shownError } from '../../../../test/store';
import { MyProductScreen } from './MyProductScreen';
import { ProductActivation } from './parts/ProductActivation';
import type { ProductSheetHandle } from './parts/ProductOpenRbSheet';

const noData = { response: { body: { status_code: 202, msg: 'Nothing here' } } };
const collections = { title: 'My Collections' };

test.each([
  ['an empty list', undefined, 'product_listing', { merge: { data: { products: null } } }, 'No Products Found'],
  ['no collections', collections, 'category_productsv2', noData, 'No Collection/Products Found'],
  ['a failed list', undefined, 'product_listing', { drop: true as const }, 'Retry'],
  ['failed collections', collections, 'category_productsv2', busy, 'Retry'],
])('%s ends the placeholders, and missing counts raise no alert', async (_, params, path, rule, text) => {
  await signInAs(freeSeller);
  once('GET', path, rule);
  once('GET', 'seller_categories_count', noData);
  openScreen(MyProductScreen, params);
  await screen.findByText(text);
  await waitFor(() => expect(appStore.getState().apiReducer.loading).toBe(false));
  expect(shownError()).toBeFalsy();
});

test('"Retry" loads the collection count too', async () => {
  await signInAs(freeSeller);
  for (const path of ['product_listing', 'seller_categories_count']) once('GET', path, { drop: true });
  openScreen(MyProductScreen);
  await screen.findByText('Retry');
  await waitFor(() => expect(pendingRequest(productcountRequest.type)).toBeUndefined());
  press('Retry');
  await within(screen.getByLabelText('Collections')).findByText(/^\d+$/);
});

test('a failed next page is requested again', async () => {
  await signInAs(seller);
  appStore.dispatch(setSellerCatalog([{ catalog_id: 50010, catalog_url: '' }]));
  openScreen(MyProductScreen);
  await screen.findByText('GI Round Pipe');
  const list = () => screen.UNSAFE_getByType(FlatList);

  once('GET', 'product_listing', busy);
  fireEvent(list(), 'endReached');
  await waitFor(() => expect(shownError()).toBe('Service busy'));
  await idle();
  fireEvent(list(), 'endReached');
  await waitFor(() => expect(list().props.data).toHaveLength(42));
  expect(sentTo('product_listing', 'GET').map(({ query }) => query.page_no)).toEqual(['1', '2', '2']);
});

test.each([
  [false, 'Inactive Your Product', 'Your product is now inactive'],
  [true, 'Active Your Product', 'Your product is now active'],
])('switches a product whose `inactive` is %s after a confirmation', async (inactive, title, message) => {
  await signInAs(seller);
  const { id: product_id, source } = market.world.products[0];
  const activation = createRef<ProductSheetHandle>();
  renderScreen(<ProductActivation ref={activation} />);
  act(() => activation.current!.open({ product_id, source, product_name: 'Pipe', inactive }));

  expect(screen.getByText(title)).toBeTruthy();
  press('Yes');
  await screen.findByText(message);
  expect(sentTo('mark_product_active_inactive')[0].body).toEqual({ source, product_id, inactive: !inactive });
  press('OK');
  expect(screen.queryByText(message)).toBeNull();
});
