import { expect, test } from '@jest/globals';

import { orderDate, orderLabels } from './labels';

test.each([
  ['199.00', 'Basic Plan', '2 Buy Trade Leads'],
  ['3999', 'Zobrane Plan', '60 Buy Trade Leads'],
  ['1000.00', 'Kastir Plan', '5 Buy Trade Leads'],
  ['2499.00', 'Mirelt Plan', '15 Buy Trade Leads'],
  ['5.00', 'Zobrane Plan', '25 Buy Trade Leads'],
])('an order of %s is a %s', (amount, plan, leads) => {
  expect(orderLabels(amount)).toMatchObject({ plan, leads });
});

test.each([
  ['2023-02-07 04:05:31 PM', 'February 07 2023   04:05PM'],
  ['2023-02-07 16:05:31 PM', 'February 07 2023   04:05PM'],
  ['2023-02-07 16:05:31', 'February 07 2023   04:05PM'],
  ['2023-02-07', 'February 07 2023'],
  ['5', ''],
  [undefined, ''],
])('the order date %j reads %j', (generated, shown) => {
  expect(orderDate(generated)).toBe(shown);
});
