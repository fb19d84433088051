import { expect, test } from '@jest/globals';

import { inquiryError, readMoq } from './inquiryForm';

test.each<[string | number | undefined, string, string]>([
  ['100 Piece', '100', ' Piece'],
  ['1 Piece/Pieces', '1', 'Pieces'],
  ['1,000 Kg', '1,000', ' Kg'],
  ['2.5 Ton', '2.5', ' Ton'],
  ['10-20 Bags', '10-20', ' Bags'],
  ['100', '100', ''],
  [100, '100', ''],
  ['None', '', ''],
  ['0 Piece', '0', ' Piece'],
  [' Kg', '', ' Kg'],
  [' ', '', ''],
  [undefined, '', ''],
])('a minimum order of %p gives quantity %p and unit %p', (mText, quantity, unit) => {
  expect(readMoq(mText)).toEqual({ quantity, unit });
});

const pune = { city_id: 12, optionLabel: 'Pune' };
const input = { quantity: '100', unit: ' Piece', cityText: 'Pune', city: pune };
const quantity = { errorOnTitle: 'Quantity*', errorDesc: 'Please enter quantity properly' };
const tooLittle = { ...quantity, errorDesc: 'Seller has MOQ policy,enter 100 or more orders.' };
const city = { errorOnTitle: 'Delivery Location*', errorDesc: 'Please enter city properly' };

test.each<[string, Partial<typeof input>, string, object | null]>([
  ['the minimum itself', {}, '100', null],
  ['leading zeros', { quantity: '007' }, '5', null],
  ['a non-numeric minimum, which sets no limit', { quantity: '1' }, '1,000', null],
  ['less than the minimum', { quantity: '99' }, '100', tooLittle],
  ['no quantity', { quantity: '' }, '', quantity],
  ['zero', { quantity: '000' }, '', quantity],
  ['a fraction', { quantity: '2.5' }, '', quantity],
  ['a fraction, as in the minimum', { quantity: '2.5' }, '2.5', null],
  ['a lone point', { quantity: '.' }, '2.5', { ...quantity, errorDesc: tooLittle.errorDesc.replace('100', '2.5') }],
  ['a leading space', { quantity: ' 5' }, '', quantity],
  ['no unit', { unit: '' }, '100', { errorOnTitle: 'Select unit*', errorDesc: 'Please select a unit' }],
  ['another city typed but not chosen', { cityText: 'Mum' }, '', city],
  ['a city without an id', { city: { ...pune, city_id: 0 } }, '', city],
])('an inquiry with %s', (_, changed, minimum, error) => {
  expect(inquiryError({ ...input, ...changed }, minimum) ?? null).toEqual(error);
});
