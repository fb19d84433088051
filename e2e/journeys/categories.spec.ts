/*
 * These journeys go down the category tree to a product listing and check how the grid, the rail
 * beside it and the listing react to going back, to failures and to filters. The helpers sign in
 * and press a path of tiles, and the tests then compare the screen with the recorded requests. For
 * the listing the body of the request matters: it carries the page, the offset and the filters
 * together, so one comparison shows what a step changed and what it kept.
 */
import type { Locator, Page } from '@playwright/test';

import { back, button, openRoute, shown, titled } from '../pages/common';
import { listingPage } from '../pages/search';
import { signIn } from '../pages/signIn';
import { bodiesAt, expect, test } from '../test';

const listingPath = 'micro_categories_produts';

const railEntry = (page: Page, name: string) => shown(page.getByRole('tab', { name }));

/** Opens the category tree and presses these tiles in turn. */
async function openTree(page: Page, ...names: string[]) {
  await signIn(page);
  await openRoute(page, { navigator: 'CategoryStackNavigations', screen: 'CategoryScreen' });
  // A click waits for its tile to appear, so no separate wait is needed between levels. The names
  // must follow the tree from the top down.
  for (const name of names) await button(page, name).click();
}

/**
 * The last tile opens a listing, not another grid, so the tests that use this begin with the first
 * listing request on its way.
 */
const openCrockery = (page: Page) => openTree(page, 'Furniture & Office', 'Home & Hotel', 'Crockery');

test('the tree leads over the rail to a listing, and back to the grid as it was', async ({ page, market }) => {
  const sent = market.control.requestsTo;
  await openTree(page, 'Industrial Supplies', 'Fasteners');
  await expect(railEntry(page, 'Fasteners')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, 'Nuts & Bolts')).toBeVisible();

  // The rail switches to a neighbouring category without going back up the tree, and the title
  // must follow it.
  await railEntry(page, 'Power Transmission').click();
  await expect(titled(page, 'Power Transmission')).toBeVisible();
  await button(page, 'Bearings').click();
  const { cards } = listingPage(page);
  await expect(cards.first()).toBeVisible();
  // A single unfiltered request for the first page is expected, with the number of the tile that
  // was pressed.
  expect(bodiesAt(market, listingPath)).toEqual([
    { m_cat_id: 20201, page: 1, offset: 0, filter: 0, veriseal: 0, city_id: '', nat_of_business: [] },
  ]);

  // A leader comes first, then the showcase, then the listing. All of them are bearings.
  await expect(cards.first()).toContainText('Sealed Pillow Block Bearing');
  // The vertical position is measured from the viewport, so positions can be compared only while
  // the page does not scroll. An element that is not visible has no box, and the test then fails
  // here.
  const topOf = async (part: Locator) => (await part.first().boundingBox())!.y;
  const showcase = shown(page.getByRole('button').filter({ hasText: '₹' }));
  // The wheel scrolls whatever lies under the mouse, so the mouse has to be over the list first.
  await cards.first().hover();
  await page.mouse.wheel(0, 700);
  const ownProduct = cards.filter({ hasText: 'Sealed Ball Bearing' });
  expect(await topOf(cards)).toBeLessThan(await topOf(showcase));
  expect(await topOf(showcase)).toBeLessThan(await topOf(ownProduct));

  await page.goBack();
  await expect(button(page, 'Gears & Chains')).toBeVisible();
  await expect(railEntry(page, 'Power Transmission')).toHaveAttribute('aria-selected', 'true');
  // One request for each of the two categories: going back to the grid must use what was loaded
  // and keep the rail's choice, without a third request.
  expect(sent('get_microcategories').map(({ query }) => query.sub_cat_id)).toEqual(['201', '202']);
  await page.goBack();
  await expect(button(page, 'Valves & Pumps')).toBeVisible();
  expect(sent('get_categories')).toHaveLength(2);
});

test('a drill-down replaces the grid and keeps the title', async ({ page, market }) => {
  await openTree(page, 'Machinery', 'Processing Machines');
  await expect(button(page, 'Food Machines')).toBeVisible();
  // The tiles of the lower level take the place of the old ones on the same screen, which is why
  // the title is still that of the top category.
  await expect(button(page, 'Farm Machinery')).toBeHidden();
  await expect(titled(page, 'Machinery')).toBeVisible();

  await button(page, 'Food Machines').click();
  await expect(listingPage(page).cards.first()).toBeVisible();
  // This listing is fetched by category_products with the tile's id, not by the path that the
  // other tests watch.
  expect(market.control.requestsTo('category_products')[0].query.category_id).toBe('30102');
  await back(page);
  await expect(button(page, 'Packing Machines')).toBeVisible();
});

test("a level that fails offers a retry instead of the previous one's tiles", async ({ page, market }) => {
  await openTree(page, 'Industrial Supplies', 'Fasteners');
  await expect(button(page, 'Nuts & Bolts')).toBeVisible();
  // Fails a single request, the one that the next press on the rail causes. It is added after the
  // first grid has loaded, so that grid is not affected.
  market.control.addRule({ match: { method: 'GET', path: 'get_microcategories' }, response: { http: 500 }, times: 1 });
  await railEntry(page, 'Valves & Pumps').click();
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(button(page, 'Nuts & Bolts')).toBeHidden();

  // With the tokens expired, the retry must also get through their renewal before the tiles can
  // appear.
  market.control.expireTokens();
  await button(page, 'Retry').click();
  await expect(button(page, 'Water Pumps')).toBeVisible();
});

test('a failed next page is requested again, and paging ends at the total', async ({ page, market }) => {
  const pages = () => bodiesAt(market, listingPath).map(({ page, offset }) => [page, offset]);
  await openCrockery(page);
  const listing = listingPage(page);
  // The first page must have been requested before the rule is added, so that the failure falls on
  // page 2.
  await expect.poll(pages).toHaveLength(1);
  market.control.addRule({ match: { method: 'POST', path: listingPath }, response: { http: 500 }, times: 1 });

  await listing.scrollUntil(() => pages().length === 5);
  // The failed page 2 is asked for twice with the same offset before page 3 follows. The offset is
  // the number of earlier pages times 30, so page 4 starts at 90.
  expect(pages()).toEqual([
    [1, 0],
    [2, 30],
    [2, 30],
    [3, 60],
    [4, 90],
  ]);
});

test('city and seller type narrow the listing, and a dropped city can be picked again', async ({ page, market }) => {
  const lastBody = () => bodiesAt(market, listingPath).at(-1);
  await openCrockery(page);
  const listing = listingPage(page);
  await listing.chooseCity('Select City', 'Pune');
  await expect.poll(lastBody).toMatchObject({ page: 1, filter: 1, city_id: '12' });

  // Choosing a seller type drops the city, so city_id becomes empty. Picking the same city again
  // must still send a request, now with both filters.
  await listing.filter('Manufacturer');
  await expect.poll(lastBody).toMatchObject({ city_id: '', nat_of_business: ['ifmanu'] });
  await listing.chooseCity('Select City', 'Pune');
  await expect.poll(lastBody).toMatchObject({ city_id: '12', nat_of_business: ['ifmanu'] });

  // The filter screen is opened by its own route and must add its switch to the city and the
  // seller type chosen on the listing.
  await openRoute(page, { navigator: 'MicrocategoryListingStackNavigations', screen: 'FilterScreen' });
  await shown(page.getByRole('switch', { name: 'Ov Trusted' })).click();
  await button(page, 'Apply Filters').click();
  await expect.poll(lastBody).toMatchObject({ page: 1, veriseal: 1, city_id: '12', nat_of_business: ['ifmanu'] });

  // Pressing a chip removes its own filter only: the switch stays in the request and the city
  // stays on its button.
  await listing.chip('Manufacturer').click();
  await expect.poll(lastBody).toMatchObject({ veriseal: 1, nat_of_business: [] });
  await expect(button(page, 'Pune')).toBeVisible();
});
