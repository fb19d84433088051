import { expect, test } from '@jest/globals';

import type { ListingFilter } from '@/state/product/slice';
import { getFilterNamesArray } from './filterChips';

test.each<[object, string[]]>([
  [{ veriseal: true, wholesaler_or_distributor: true }, ['veriseal', 'wholesaler_or_distributor']],
  [{ isOvTrusted: true, isManufacturer: true, isTrader: false }, ['Ov Trusted', 'Manufacturer']],
  [{ dispatchTime: '3 days', minimumRating: '' }, ['3 days', '']],
  [{ title: 'a', categoryId: 1, city: 'Pune', sorting: 'b' }, []],
])('%j has the chips %j', (filters, labels) => {
  expect(getFilterNamesArray(filters as ListingFilter).map(({ label }) => label)).toEqual(labels);
});
