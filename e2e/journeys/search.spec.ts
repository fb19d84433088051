/*
 * Journeys through product search as a buyer: suggestions, recent searches, voice input, filters
 * and paging. `openSearch` brings each test to the search screen, and from there a term leads to
 * the results list. Many checks read the queries sent to `mobile_search_listing`, where every
 * value is a string, because they show which term, page and filter the app really asked for. Back
 * steps matter as well: they tell whether a new search replaced the old results or was stacked on
 * them.
 */
import type { Page } from '@playwright/test';

import { back, expectRoute } from '../pages/common';
import { exploreAsBuyer } from '../pages/drawer';
import { homePage } from '../pages/home';
import { inquirySheet } from '../pages/product';
import { listingPage, searchPage } from '../pages/search';
import { accounts, signIn } from '../pages/signIn';
import { expect, queriesAt, test } from '../test';

/**
 * Starts from a signed-out page and ends with the search screen open. The account is a seller's,
 * so it has to switch to the buyer's side before searching.
 */
async function openSearch(page: Page) {
  await signIn(page, accounts.paidSeller);
  await exploreAsBuyer(page);
  await searchPage(page).open();
}

test('a search leads from a suggestion to an inquiry', async ({ page, market }) => {
  const sent = market.control.requestsTo;
  await openSearch(page);
  const search = searchPage(page);
  await expect(search.field).toBeFocused();
  await search.field.fill('ste');
  await search.choice('steel pipes & tubes').click();

  const listing = listingPage(page);
  await expect(listing.title('Steel Pipes & Tubes')).toBeVisible();
  await expect(listing.cards.first()).toBeVisible();
  // Exact equality covers two things: the results were requested once, and the query carries
  // nothing besides these five values.
  expect(queriesAt(market, 'mobile_search_listing')).toEqual([
    { per_page: '10', page: '1', term: 'steel pipes & tubes', referrer: 'from_search', userid: '1001' },
  ]);

  await listing.inquire.first().click();
  const sheet = inquirySheet(page);
  const quantity = page.getByLabel('Quantity*');
  await expect(quantity).toHaveValue('100');
  await expect(page.getByLabel('Unit*')).toHaveValue('Piece');
  // 99 is just under the minimum of 100 and must be refused without a request; 100 is the lowest
  // quantity accepted.
  await quantity.fill('99');
  await sheet.submit.click();
  await expect(page.getByText('Seller has MOQ policy,enter 100 or more orders.')).toBeVisible();
  expect(sent('send_inquiry')).toEqual([]);
  await quantity.fill('100');
  await sheet.submit.click();
  await expect(page.getByText('Inquiry Submitted successfully!')).toBeVisible();
  // The field shows "Piece", but the unit is posted with a leading space.
  expect(sent('send_inquiry')).toMatchObject([
    { body: { quantity: '100', unit: ' Piece', city_id: '12', mobile: `+91${accounts.paidSeller}` } },
  ]);
  await sheet.exploreSeller.click();
  await expectRoute(page, 'SellerDetailScreen');
});

test('city and filters are sent with every page', async ({ page, market }) => {
  const requests = () => queriesAt(market, 'mobile_search_listing');
  // Empties the banner list in every results answer and leaves the rest of the answer as it is.
  market.control.addRule({ match: { path: 'mobile_search_listing' }, merge: { data: { listing_banner_data: [] } } });
  await openSearch(page);
  await searchPage(page).search('steel');
  const listing = listingPage(page);
  await listing.chooseCity('Select City', 'Pune');
  // The city has no parameter of its own: it travels inside the term, so "steel" with Pune becomes
  // "steel in Pune".
  await expect.poll(() => requests().at(-1)).toMatchObject({ term: 'steel in Pune', page: '1', per_page: '10' });

  // Applying a filter clears the city.
  await listing.filter('Manufacturer');
  await expect(listing.chip('manufacturer')).toBeVisible();
  await expect.poll(() => requests().at(-1)).toMatchObject({ term: 'steel', manufacturer: 'true' });

  // A failed page is retried with the same filters.
  market.control.rules.unshift({ match: { path: 'mobile_search_listing' }, response: { http: 500 }, times: 1 });
  // Returning an empty array drops the queries made without the filter, so only pages of the
  // filtered list are counted.
  const pages = () => requests().flatMap(query => (query.manufacturer ? query.page : []));
  await listing.scrollUntil(() => pages().length >= 4);
  // Page 2 appears twice, once failed and once retried, before page 3. The slice ignores whatever
  // further scrolling may have requested.
  expect(pages().slice(0, 4)).toEqual(['1', '2', '2', '3']);

  await listing.chip('manufacturer').click();
  await expect.poll(() => requests().at(-1)).toMatchObject({ term: 'steel', page: '1' });
  // Needed besides the check above, since `toMatchObject` lets extra keys pass.
  expect(requests().at(-1)).not.toHaveProperty('manufacturer');
});

test('recent searches appear under the empty field', async ({ page }) => {
  await openSearch(page);
  const search = searchPage(page);
  await search.search('cotton shirt');
  const listing = listingPage(page);
  await expect(listing.cards.first()).toBeVisible();
  await back(page);
  await expect(search.field).toHaveValue('');
  await expect(search.choice('cotton shirt')).toHaveCount(1);

  // Two letters still leave the recent searches showing; the third hides them.
  await search.field.fill('co');
  await expect(search.recent).toBeVisible();
  await search.field.fill('cot');
  await expect(search.recent).toBeHidden();
  // With text in the field, back only clears it and stays on the search screen. Once the field is
  // empty, back leaves for the home, as the end of the test shows.
  await back(page);
  await expect(search.field).toHaveValue('');

  await search.choice('cotton shirt').click();
  await expect(listing.cards.first()).toBeVisible();
  await back(page);
  // Repeating a recent search must not list it twice.
  await expect(search.choice('cotton shirt')).toHaveCount(1);
  await back(page);
  await expect(homePage(page).search).toBeVisible();
});

test('a search from the results replaces them', async ({ page, market }) => {
  await openSearch(page);
  const search = searchPage(page);
  const listing = listingPage(page);
  await search.search('steel');
  await expect(listing.cards.first()).toContainText(/steel|pipe/i);
  await listing.search.click();
  await search.search('shirt');
  await expect(listing.title('Shirt')).toBeVisible();
  await expect(listing.cards.first()).toContainText(/shirt/i);

  // Going back shows the empty state again, not endless placeholders.
  await listing.search.click();
  await search.search('xyzzy');
  await expect(listing.empty).toBeVisible();
  await listing.search.click();
  await back(page);
  await expect(listing.empty).toBeVisible();

  // The search is repeated after a token refresh.
  market.control.expireTokens();
  await listing.search.click();
  await search.search('steel');
  await expect(listing.cards.first()).toContainText(/steel|pipe/i);
  // One step back reaches the search field, not the results of the earlier searches.
  await back(page);
  await expect(search.field).toBeVisible();
});

test('voice search opens the results', async ({ page }) => {
  // The browser's own recogniser needs an online service.
  await page.addInitScript(() => {
    // Replaces the recogniser with one the test can drive. `say` is put on `window` only by
    // `start`, so its presence tells that the app has begun to listen.
    class Recogniser extends EventTarget {
      start() {
        const say = (transcript: string) => {
          // Mirrors the shape of a browser result: a list of alternatives that also carries
          // `isFinal`, found at `results[0][0]`.
          const alternatives = Object.assign([{ transcript, confidence: 1 }], { isFinal: true });
          this.dispatchEvent(Object.assign(new Event('result'), { resultIndex: 0, results: [alternatives] }));
        };
        Object.assign(window, { say });
      }
      stop() {}
      abort() {}
    }
    Object.assign(window, { webkitSpeechRecognition: Recogniser, SpeechRecognition: Recogniser });
  });
  await openSearch(page);
  await searchPage(page).speak.click();
  await expect(page.getByText('Please Speak....')).toBeVisible();
  // Without this wait, `say` could be called before it exists. The strings are evaluated in the
  // page, which avoids declaring `say` as a property of `window`.
  await page.waitForFunction('window.say');
  await page.evaluate("say('steel pipe')");
  await expect(listingPage(page).title('Steel Pipe')).toBeVisible();
  await expect(page.getByText('Please Speak....')).toBeHidden();
});

test('one jump to the end of ten results requests page 2', async ({ page, market }) => {
  market.control.addRule({ match: { path: 'mobile_search_listing' }, merge: { data: { listing_banner_data: [] } } });
  await openSearch(page);
  await searchPage(page).search('steel');
  const { cards } = listingPage(page);
  await expect(cards).toHaveCount(10);
  await page.waitForTimeout(500); // until the list has narrowed its render window
  // Wheel events go to whatever is under the pointer, so it is first placed over the list. The
  // single large step then skips the positions that gradual scrolling would pass through.
  await cards.first().hover();
  await page.mouse.wheel(0, 20_000);
  await expect.poll(() => queriesAt(market, 'mobile_search_listing').map(query => query.page)).toEqual(['1', '2']);
});
