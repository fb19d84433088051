import { expect, test } from '@jest/globals';

import { fit, optional, recordOf } from './shape';

test.each<[string, unknown, unknown, unknown]>([
  ['unnamed fields pass through', { a: 'string' }, { a: 1.5, b: { c: null } }, { a: '1.5', b: { c: null } }],
  ['required primitives fall back', { a: 'string', b: 'number' }, { a: {}, b: 'many' }, { a: '', b: 0 }],
  ['optional ones are left out', { a: 'string?', b: 'number?', c: 'scalar' }, { a: null, b: '', c: [] }, {}],
  ['a numeric string is a number', { a: 'number' }, { a: '12' }, { a: 12 }],
  ['a scalar keeps its type', { a: 'scalar', b: 'scalar' }, { a: 0, b: false }, { a: 0, b: false }],
  ['a list is always a list', { a: ['string'] }, { a: 'none' }, { a: [] }],
  ['unusable rows are dropped', ['string'], ['a', {}, null, 7], ['a', '7']],
  ['so is a row without its record', [{ a: {} }], [{ a: { b: 1 } }, { a: [] }, {}, 'a'], [{ a: { b: 1 } }]],
  ['and one without its label', [{ a: 'string!' }], [{ a: 7 }, { a: '' }, { a: {} }, {}], [{ a: '7' }]],
  ['an optional record costs no row', [{ a: optional({ b: {} }) }], [{ a: null }, { a: { b: 1 } }], [{}, {}]],
  ['an optional list stays absent', { a: optional(['string']) }, { a: null }, {}],
  ['unusable entries are dropped', recordOf({ a: ['string'] }), { x: {}, y: null }, { x: { a: [] } }],
])('%s', (_, shape, value, result) => {
  expect(fit(shape, value)).toStrictEqual(result);
});
