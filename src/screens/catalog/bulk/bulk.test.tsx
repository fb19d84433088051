import { expect, test } from '@jest/globals';
import { act, fireEvent, renderHook, screen, waitFor, within } from '@testing-library/react-native';

import type { PickedPicture } from '@/platform/picture';
import { setBulkProductDetailsResponse } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { toasts } from '../../../../test/alerts';
import { freeSeller } from '../../../../test/market';
import { FocusedScreen, press } from '../../../../test/render';
import { navigation, once, openScreen, sentTo, signInAs, type } from '../../../../test/sellerScreen';
import { AddBulkProductScreen } from './AddBulkProductScreen';
import type { BulkProductRow } from './bulkRows';
import { useBulkProducts } from './useBulkProducts';

const card = (position: number) => within(screen.getByLabelText(`Product ${position}`));
const errors = () => screen.queryAllByRole('alert').map(text => text.props.children as string);

test('marks everything that the first incomplete row lacks, and ignores a stored response', async () => {
  await signInAs(freeSeller);
  appStore.dispatch(setBulkProductDetailsResponse({ status_code: 200, msg: 'Added earlier' }));
  openScreen(AddBulkProductScreen);
  press('Update Products');
  expect(errors()).toEqual([
    'Please select image',
    'Please enter product name',
    'Please enter quantity',
    'Please select unit',
    'Please enter price',
    'Please select currency',
  ]);

  type('Quantity', '1,250', card(1));
  type('Price', '12a', card(1));
  type('Product Name', 'towel', card(1));
  fireEvent.press(await card(1).findByText('Towels'));
  expect(errors()).toEqual([
    'Please select image',
    'Please select unit',
    'Please enter price',
    'Please select currency',
  ]);
  type('Product Name', 'To', card(1));
  expect(errors()).toContain('Please select product name');
  expect(navigation.goBack).not.toHaveBeenCalled();
});

test('holds three to five rows; the fifth keeps its input when the fourth is removed', () => {
  openScreen(AddBulkProductScreen);
  expect(screen.queryByLabelText('Remove product')).toBeNull();
  for (let presses = 0; presses < 3; presses++) press('Add More Product');
  expect(toasts).toEqual(['Maximum 5 product can be added']);

  type('Quantity', '55', card(5));
  fireEvent.press(card(4).getByLabelText('Remove product'));
  expect(card(4).getByDisplayValue('55')).toBeTruthy();
  expect(screen.queryByLabelText('Product 5')).toBeNull();
});

async function withRows(...rows: Partial<BulkProductRow>[]) {
  await signInAs(freeSeller);
  const { result } = renderHook(() => useBulkProducts(navigation.goBack), { wrapper: FocusedScreen });
  const image = { uri: 'file:///a.jpg', type: 'image/jpeg', name: 'a.jpg' } as PickedPicture;
  const complete = { kw_id: 50102, quantity: '5', unit: 'Pair', price: '9', currencyName: 2, image };
  act(() => rows.forEach((row, index) => result.current.change(index + 1, { ...complete, ...row })));
  return result;
}

test.each<[string, Partial<BulkProductRow>[], boolean, number | undefined]>([
  ['complete rows', [{}, { productName: 'Bath Mat' }, {}], true, undefined],
  ['a later row incomplete', [{}, {}, { price: '' }], true, 3],
  ['the first row incomplete', [{ price: '' }, {}, {}], false, 1],
])('a repeated name with %s', async (_, rows, hasDuplicate, errorRowId) => {
  const bulk = await withRows(...rows.map(row => ({ productName: 'Towel', ...row })));
  act(() => void bulk.current.submit());
  expect(bulk.current).toMatchObject({ hasDuplicate, errorRowId, isPending: false });
});

test('resends only the rejected row, and closes once all are accepted, also with 201', async () => {
  const bulk = await withRows({ productName: 'Towel' }, { productName: ' ' }, { productName: 'Bath Mat' });
  act(() => void bulk.current.submit());
  await waitFor(() => expect(bulk.current.rows.map(row => !!row.isAdded)).toEqual([true, false, true]));
  expect(navigation.goBack).not.toHaveBeenCalled();

  act(() => bulk.current.change(2, { productName: 'Bathrobe' }));
  once('POST', 'sell_on_ov', { merge: { status_code: 201 } });
  act(() => void bulk.current.submit());
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalledTimes(1));
  expect(sentTo('sell_on_ov').slice(3)).toMatchObject([{ body: { prod_name: 'Bathrobe', currency: '2' } }]);
  expect(toasts).toEqual(['Products added successfully']);
});
