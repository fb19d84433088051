import { expect, test } from '@jest/globals';

import type { ProductMoqRecord } from '@/services/account';
import { type MoqEdits, moqError, moqUpdate } from './moqEdits';

const product = (product_id: number, value?: string, unit?: string): ProductMoqRecord => ({
  product_id,
  source: 'CATALOG',
  category_id: 9,
  MOQ: { name: 'moq', unit_name: 'moq_unit', value, unit },
});
const products = [product(1, '100 pcs', 'Piece'), product(2, '2.5', 'Ton'), product(3)];

const editsOf = (...rows: [id: number, quantity: string, unit: string][]): MoqEdits =>
  Object.fromEntries(rows.map(([id, quantity, unit]) => [`${id}__CATALOG__9`, { quantity, unit }]));

test.each([
  ['the received values typed back', editsOf([2, '2.50', 'Ton'], [3, '', '']), 'Please update any MOQ'],
  ['the text removed from a received quantity', editsOf([1, '100', 'Piece']), undefined],
  ['letters', editsOf([1, '', 'Piece'], [2, '2x', 'Ton']), 'MOQ not valid in one of the products.'],
  ['a negative number', editsOf([1, '-5', 'Piece']), 'MOQ not valid in one of the products.'],
  ['a later product emptied', editsOf([1, '5', 'Piece'], [2, '', 'Ton']), 'Please enter quantity'],
  ['a later product without a unit', editsOf([1, '5', 'Piece'], [3, '5', '']), 'Please select unit'],
  ['0, beside a product that never had a quantity', editsOf([1, '0', 'Piece']), undefined],
])('checks %s', (_, edits, message) => {
  expect(moqError(products, edits)).toBe(message);
});

test('posts every product in order, the unit first', () => {
  expect(JSON.stringify(moqUpdate(products, editsOf([2, '4', 'Box'])).products_info)).toBe(
    '[{"1__CATALOG__9":{"custom_fields":{"moq_unit":"Piece","moq":"100 pcs"}}},' +
      '{"2__CATALOG__9":{"custom_fields":{"moq_unit":"Box","moq":4}}},' +
      '{"3__CATALOG__9":{"custom_fields":{"moq_unit":null,"moq":null}}}]',
  );
});
