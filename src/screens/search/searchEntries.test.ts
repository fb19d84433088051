import { expect, test } from '@jest/globals';

import type { ListingItem, NewSearchResult } from '@/services/product';
import { hasNextSearchPage, searchEntries, showcaseStrip } from './searchEntries';

const none = undefined;
const row = (position_id?: number) => ({ position_id }) as ListingItem;
const answer = (banners: number[] | undefined, results: (number | undefined)[] | undefined, has_next?: boolean) =>
  ({
    listing_banner_data: banners?.map(position_id => ({ position_id: 0, product_details: { position_id } })),
    listing_data: results && {
      listing_data: results.map(row),
      pagination: has_next === undefined ? undefined : { has_next },
    },
  }) as Partial<NewSearchResult>;

test.each<[string, Partial<NewSearchResult>, unknown[]]>([
  ['nothing held', {}, []],
  [
    'paid places by their rank, then results as they came',
    answer([8, 11, 7], [none, 99]),
    [11, 7, 8, 'strip', none, 99],
  ],
  ['a ranked result among the banners', answer([7, 11], [none, 15]), [11, 15, 'strip', 7, none]],
  ['results without banners', answer(none, [none, 16]), [16, none]],
  ['banners without results', answer([10, 9], none), [9, 10]],
])('%s', (_, held, expected) => {
  const shown = searchEntries(held).map(entry => (entry === showcaseStrip ? 'strip' : entry.position_id));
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
  const held = answer([7, 8], Array(count).fill(none), hasNext);
  expect(hasNextSearchPage(held, 10)).toBe(expected);
});

test('nothing held has no next page', () => expect(hasNextSearchPage({}, 10)).toBe(false));
