import { expect, test } from '@jest/globals';

import type { CustomFieldLabel } from '@/services/product';
import { type Answers, customFieldsBody, fieldListsOf, missingAnswer, startingAnswers } from './customFields';

const field = (form_field_type: string, more: Partial<CustomFieldLabel> = {}) =>
  ({
    form_name: 'f',
    label: 'Size',
    mandatory: 1,
    form_field_type,
    possible_values: ['a', 'b'],
    ...more,
  }) as CustomFieldLabel;
const unit_dd = { form_name: 'u', possible_values: [{ kg: 'Kilogram' }], prefilled_values: 'kg' };
const listsOf = (...fields_labels: CustomFieldLabel[]) => fieldListsOf({ Price_And_Quantity: { fields_labels } });

test.each<[string, CustomFieldLabel, Answers, string | undefined, string | undefined]>([
  ['blanks', field('TEXT', { mandatory: '1' }), { f: ' ' }, 'Size is mandatory', 'Size is mandatory'],
  ['no tick', field('MULTI SELECT CHECK'), { f: [] }, 'Size is mandatory', 'Size is mandatory'],
  ['zero', field('TEXT'), { f: '0.0' }, 'Please enter valid Size', undefined],
  ['no unit', field('TEXT', { unit_dd }), { f: '5' }, 'Size unit  is mandatory', 'Size unit is mandatory'],
  ['"No"', field('RADIO'), { f: '0' }, undefined, undefined],
  ['an empty optional field', field('TEXT', { mandatory: 0 }), {}, undefined, undefined],
  ['an unknown type', field('DATE'), {}, undefined, undefined],
  ['a choice without options', field('SELECT', { possible_values: [] }), {}, undefined, undefined],
])('checks %s on Pricing and on Specifications', (_, checked, answers, onPricing, onSpecifications) => {
  const { pricing } = listsOf(checked);
  expect(missingAnswer(pricing, answers, true)).toBe(onPricing);
  expect(missingAnswer(pricing, answers, false)).toBe(onSpecifications);
});

test.each<[string, unknown, Answers]>([
  ['TEXT', 12, { f: '12', u: 'kg' }],
  ['TEXT', 0, {}],
  ['SELECT', 'b', { f: 'b' }],
  ['MULTI SELECT', { b: 1, a: 1 }, { f: ['b', 'a'] }],
  ['MULTI SELECT CHECK', '', { f: [] }],
  ['RADIO', 'TRUE', { f: '1' }],
  ['RADIO', 'yes', { f: '0' }],
  ['RADIO', '', {}],
])('prefills %s from %j', (type, prefilled_values, expected) => {
  expect(startingAnswers(listsOf(field(type, { prefilled_values, unit_dd })), {}, true)).toEqual(expected);
});

test("another category's form keeps the answers that fit it and posts no others", () => {
  const lists = listsOf(field('TEXT', { form_name: 'price', prefilled_values: '10' }), field('SELECT'));
  const given = { price: '25', f: 'c', grade: 'A' };
  const answers = { ...given, ...startingAnswers(lists, given, true) };
  expect(customFieldsBody(lists, answers)).toStrictEqual({ custom_fields: { price: '25' } });
});
