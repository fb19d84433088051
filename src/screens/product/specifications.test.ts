import { expect, test } from '@jest/globals';

import { shippingLines, specificationsOf } from './specifications';

const groups = {
  3: { labels: [{ label_name: 'Origin', value: 'India' }] },
  1: {
    labels: [
      { label_name: 'Grade', value: 304 },
      { label_name: '', value: 'nameless' },
    ],
  },
  4: { labels: [{ label_name: 'Internal', value: 'x' }] },
};
const pairs = [
  { key: 'Grade', value: '304' },
  { key: 'Origin', value: 'India' },
];
const once = JSON.stringify(groups);

test.each([
  ['encoded twice', 1, JSON.stringify(once), pairs],
  ['encoded once', 1, once, pairs],
  ['a group without entries', 1, JSON.stringify({ ...groups, 2: {} }), pairs],
  ['none', 1, 'null', []],
  ['none, in quotes', 1, '"null"', []],
  ['absent', 1, undefined, []],
  ['broken', 1, '{"1":', []],
  ['switched off', 0, once, []],
])('specifications: %s', (_, has_custom_fields, custom_field_data_meta_info, found) => {
  const product = { product_id: 1, profile_id: 2, source: 'CATALOG', has_custom_fields, custom_field_data_meta_info };
  expect(specificationsOf(product)).toEqual(found);
});

test.each([
  ['By road\n\nIn 3 days', ['By road', 'In 3 days']],
  [{ days: 3, port: null, packing: { kind: 'box' }, modes: ['Air', 'Sea'] }, ['3', 'Air,Sea']],
  [null, []],
])('shipping details %j', (details, lines) => expect(shippingLines(details)).toEqual(lines));
