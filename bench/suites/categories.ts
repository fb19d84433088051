/*
 * Measures how fast product listings show their first cards, and whether a further page disturbs
 * the cards already there. Listing times run from the end of the response to the rendered cards,
 * which leaves out the network and the marketplace. A micro-category is compared with a search,
 * and a seller with 200 products with one who has 10. The last part delays a further page to mark
 * the mounted cards before it arrives.
 */
import type { Page } from '@playwright/test';

import { openRoute } from '../../e2e/pages/common';
import { exploreAsBuyer } from '../../e2e/pages/drawer';
import { homePage } from '../../e2e/pages/home';
import { accounts } from '../../e2e/pages/signIn';
import type { World } from '../../marketplace/model/world';
import type { Target } from '../../src/navigation/open';
import { countRerenders, markMounted, medians, timeTo } from '../measure';
import { ms, scroll, signedInPage, type Suite, times } from '../suite';

const card = '[role="link"]';
const listingPath = 'micro_categories_produts';

const search: Target = {
  navigator: 'ProductStackNavigations',
  screen: 'ProductListingScreen',
  params: { title: 'steel pipe' },
};
const microCategory: Target = {
  navigator: 'MicrocategoryListingStackNavigations',
  screen: 'ProductListingForMicroCategoryScreen',
  params: { title: 'Crockery', catId: 120203 },
};
const sellerPage = (profileId: number): Target => ({
  navigator: 'SellerStackNavigations',
  screen: 'SellerDetailScreen',
  params: { profileId, from: 0 },
});

/**
 * Replaces the seller's products with `count` copies of the first one and returns the seller's
 * page. Ids start at a thousand times the seller's: 6004 with 200 products gets 6004000 to
 * 6004199. More than 1,000 would run into the next seller's range.
 */
function stock(world: World, seller: number, count: number) {
  const copies = Array.from({ length: count }, (_, index) => ({
    ...world.products[0],
    seller,
    id: seller * 1000 + index,
  }));
  world.products = [...world.products.filter(product => product.seller !== seller), ...copies];
  return sellerPage(seller);
}

/** The median time from the response at `path` to the first `count` cards. */
async function timeToCards(page: Page, target: Target, path: string, count: number) {
  const runs: number[][] = [];
  for (let run = 0; run < 5; run++) {
    // Both waits start before the route opens, so neither event can be missed. The preflight has
    // the same URL and would end the wait too early, hence the check for OPTIONS.
    const response = page.waitForResponse(one => one.request().method() !== 'OPTIONS' && one.url().includes(path));
    const rendered = timeTo(page, card, count);
    await openRoute(page, target);
    const url = (await response).url();
    const renderedAt = await rendered;
    // `responseEnd` and the time from `timeTo` are on the page's own clock: cards at 5,420 and a
    // response at 5,180 give 240 ms.
    const receivedAt = await page.evaluate(
      name => (performance.getEntriesByName(name).at(-1) as PerformanceResourceTiming).responseEnd,
      url,
    );
    runs.push([renderedAt - receivedAt]);
    await page.goBack();
    // Cards left from this run would satisfy the next `timeTo` at once.
    await page.locator(card).first().waitFor({ state: 'detached' });
    await page.evaluate(() => performance.clearResourceTimings());
  }
  return medians(runs)[0];
}

export default (async bench => {
  const { world, control } = bench.marketplace;
  const page = await signedInPage(bench, accounts.paidSeller);
  // The seller's home has links of its own, which would count as cards.
  await exploreAsBuyer(page);
  await homePage(page).products('OV Trusted').first().waitFor();
  // A full buffer drops new entries, and the response's timing would not be found.
  await page.evaluate(() => performance.setResourceTimingBufferSize(5000));

  // No leaders, so that only the listing's own cards are counted.
  control.addRule({
    match: { method: 'GET', path: 'get_search_banner_products' },
    response: { body: { status_code: 202 } },
  });
  const searchTime = await timeToCards(page, search, 'mobile_search_listing', 10);
  const listingTime = await timeToCards(page, microCategory, listingPath, 10);
  const few = await timeToCards(page, stock(world, 6003, 10), 'get-seller-products', 2);
  const many = await timeToCards(page, stock(world, 6004, 200), 'get-seller-products', 2);

  await openRoute(page, microCategory);
  await page.locator(card).first().waitFor();
  // Forgets the first page's request, so the scrolling below stops at the request for a further
  // one.
  control.clearRequests();
  control.addRule({ match: { method: 'POST', path: listingPath }, delay: 3000 });
  await scroll(page, () => control.requestsTo(listingPath).length > 0);
  // Lets the mounted cards settle, but has to stay well below the delay of 3,000 ms: the cards
  // must be marked and the wait below started before the response arrives.
  await page.waitForTimeout(1500);
  // The new page mounts cards of its own, which don't count.
  const held = await markMounted(page, card);
  const rerendered = await countRerenders(page, held, async () => {
    await page.waitForResponse(response => response.url().includes(listingPath));
  });

  return [
    [
      'First cards of a micro-category',
      `${ms(listingTime)}, ${times(listingTime, searchTime)} a search's`,
      '1.2 times',
    ],
    ['First cards of a seller with 200 products', `${ms(many)}, ${times(many, few)} those with 10`, '1.3 times'],
    ['Cards re-rendered by a further page', String(rerendered), '0'],
  ];
}) satisfies Suite;
