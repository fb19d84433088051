import { expect, test } from '@jest/globals';

import type { ListingItem, NewSearchResult } from '@/services/product';
import { hasNextSearchPage, searchEntries, showcaseStrip } from './searchEntries';

const none = undefined;
const row = (position_id?: number) => ({ position_id }) as ListingItem;
const response = (banners: number[] | undefined, results: (number | undefined)[] | undefined, has_next?: boolean) =>
  ({
    listing_banner_data: banners?.map(position_id => ({ position_id: 0, product_details: { position_id } })),
    listing_data: results && {
      listing_data: results.map(row),
      pagination: has_next === undefined ? undefined : { has_next },
    },
  }) as Partial<NewSearchResult>;

test.each<[string, Partial<NewSearchResult>, unknown[]]>([
  ['an empty result', {}, []],
  [
    'paid rows by rank, then results in their original order',
    response([8, 11, 7], [none, 99]),
    [11, 7, 8, 'strip', none, 99],
  ],
  ['a ranked result among the banners', response([7, 11], [none, 15]), [11, 15, 'strip', 7, none]],
  ['results without banners', response(none, [none, 16]), [16, none]],
  ['banners without results', response([10, 9], none), [9, 10]],
])('%s', (_, result, expected) => {
  const shown = searchEntries(result).map(entry => (entry === showcaseStrip ? 'strip' : entry.position_id));
  expect(shown).toEqual(expected);
});

test.each([
  [10, true, true],
  [20, true, true],
  [9, true, false],
  [18, true, false],
  [10, false, false],
  [10, undefined, false],
])('%d results with has_next %s: another page %s', (count, hasNext, expected) => {
  const result = response([7, 8], Array(count).fill(none), hasNext);
  expect(hasNextSearchPage(result, 10)).toBe(expected);
});

test('an empty result has no next page', () => expect(hasNextSearchPage({}, 10)).toBe(false));
