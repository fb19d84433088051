/*
 * Times five searches from typing to the first ten cards, then measures late result pages and the
 * cards re-rendered by typing in the city box. The later steps work on the results that the last
 * of the five searches left on the page.
 */
import type { Page } from '@playwright/test';

import { homePage } from '../../e2e/pages/home';
import { searchPage } from '../../e2e/pages/search';
import { countRerenders, longestTask, medians, timeTo } from '../measure';
import { enlargeProducts, latePagesWork, ms, pager, signedInPage, type Suite } from '../suite';

const card = '[role="link"]';

/** Types a search. Returns the longest task while typing, and the time from the response to ten cards. */
async function search(page: Page) {
  await page.reload();
  await homePage(page).search.click();
  const { field } = searchPage(page);
  const typing = await longestTask(page, () => field.pressSequentially('steel pipe', { delay: 100 }));

  // The wait is set up before Enter is pressed, or a quick response could be missed.
  const response = page.waitForResponse(response => response.url().includes('mobile_search_listing'));
  await field.press('Enter');
  await (await response).finished();
  // The time is read in the page, whose performance clock starts anew with each reload.
  const received = await page.evaluate(() => performance.now());
  return [typing, (await timeTo(page, card, 10)) - received];
}

export default (async bench => {
  enlargeProducts(bench.marketplace.world);
  const page = await signedInPage(bench);
  // The coach mark is dismissed here once, because search() has no step for it.
  await homePage(page).search.click();
  await page.getByRole('button', { name: 'Search for Anything, Anywhere' }).click(); // the coach mark
  const searches: number[][] = [];
  for (let run = 0; run < 5; run++) searches.push(await search(page));
  // Each run gives a pair of typing time and card time, and the five pairs are reduced to one.
  const [typing, tenCards] = medians(searches);

  const latePages = await latePagesWork(page, pager(page, 'mobile_search_listing'));

  await page.getByRole('button', { name: 'Select City' }).click();
  const city = page.getByPlaceholder('Search City');
  await city.waitFor();
  const rerendered = await countRerenders(page, card, () => city.press('p'));

  // A typing result of zero is falsy and is reported as "under 50 ms".
  return [
    ['Longest task, typing a search', typing ? ms(typing) : 'under 50 ms', 'under 50 ms'],
    ['Ten cards after their response', ms(tenCards), ms(250)],
    ['Work for pages 28 to 30', latePages, '1.0 times'],
    ['Cards re-rendered by a letter in the city box', String(rerendered), '0'],
  ];
}) satisfies Suite;
