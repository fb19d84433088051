/*
 * Drives a seller's detail page against the test marketplace and checks what it shows, what it
 * sends and how it recovers from failed loads. Two tests reach one fixed seller by a direct route,
 * and the other opens the signed-in seller's own page through the drawer. Answers are shaped
 * through market.control, so a rule must be in place before the step that triggers the request it
 * matches.
 */
import type { Page } from '@playwright/test';

import { choose, openRoute, shown, tab, titled } from '../pages/common';
import { openFromDrawer } from '../pages/drawer';
import { inquirySheet, productPage } from '../pages/product';
import { accounts, signIn } from '../pages/signIn';
import { expectHandOffs } from '../phone';
import { bodiesAt, expect, holdResponse, test } from '../test';

/** Kulkarni Steel Works, whose number is masked. */
const profileId = 6003;

/**
 * Sign-in comes first because the route is opened inside the running app. The account differs from
 * the seller shown, so the page appears as a visitor sees it, with its action bar.
 */
async function openSeller(page: Page) {
  await signIn(page, accounts.paidSeller);
  await openRoute(page, { navigator: 'SellerStackNavigations', screen: 'SellerDetailScreen', params: { profileId } });
}

test('the page describes the company, takes an inquiry and calls', async ({ page, market }) => {
  // The script element and the onerror handler would each set window.ran, which the last line of
  // this test reads.
  const about_us = '<p>Since 1990</p><script>window.ran = 1</script><img src="x" onerror="window.ran = 1">';
  market.control.addRule({ match: { path: 'seller_details' }, merge: { data: { about_us } } });
  await openSeller(page);
  await expect(page.getByText('Since 1990')).toBeVisible();
  await expect(page.getByLabel('Sunday: closed')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Verified' })).toBeVisible();

  const bar = productPage(page);
  const sheet = inquirySheet(page);
  await bar.inquire.click();
  await page.getByLabel('Quantity*').fill('40');
  await choose(page, page.getByRole('combobox'), 'Bags');
  await sheet.submit.click();
  await sheet.exploreSeller.click();
  // The inquiry and the call log must carry these same three fields. The seller's user id and
  // profile id are different numbers.
  const company = { from_page: 'SELLER', seller_userid: 2003, seller_profile_id: profileId };
  // Comparing the whole array also proves that one inquiry was sent, with the quantity still a
  // string.
  expect(bodiesAt(market, 'send_inquiry')).toEqual([
    { quantity: '40', unit: 'Bags', city_id: '12', mobile: '+919000000001', ...company },
  ]);
  await expect(titled(page, 'Top Products & Services')).toBeVisible();

  await bar.call.click();
  await expectHandOffs(page).toMatchObject([{ kind: 'open', detail: 'tel:+912071170000,302' }]);
  // Polled because the log request may arrive after the hand-off to the phone.
  await expect.poll(() => bodiesAt(market, 'save_call_log')).toEqual([company]);
  expect(await page.evaluate(() => 'ran' in window)).toBe(false);
});

test("one's own page never has an action bar, and its cards have no buttons", async ({ page, market }) => {
  const respond = holdResponse(market, { match: { path: 'seller_details' } });
  await signIn(page, accounts.paidSeller);
  await openFromDrawer(page, 'My Orvanta Profile', 'My Business Details');
  await tab(page, 'Product').click();
  // count() reads once without waiting. A retrying check could miss a bar that appears while the
  // record is held back and goes once it arrives.
  expect(await shown(page.getByRole('toolbar')).count()).toBe(0);

  respond();
  await expect(titled(page, 'Top Products & Services')).toBeVisible();
  // Waits for a card first, as the check for no buttons would also pass on an empty list.
  await expect(shown(page.getByRole('link')).first()).toBeVisible();
  await expect(shown(page.getByRole('button', { name: /Send Inquiry|Call|WhatsApp/ }))).toHaveCount(0);
});

test('a record or a catalogue that fails offers a retry, and both load again after a product page', async ({
  page,
  market,
}) => {
  for (const path of ['seller_details', 'get-seller-products']) {
    market.control.addRule({ match: { method: 'GET', path }, drop: true });
  }
  await openSeller(page);
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  await expect(productPage(page).call).toBeHidden();

  // Removes the seller_details rule, which was added first. The catalogue still fails, so the
  // retry button must now appear in the Product tab.
  market.control.rules.shift();
  await retry.click();
  await tab(page, 'Product').click();
  await expect(retry).toBeVisible();
  market.control.clearRules();
  await retry.click();

  const card = shown(page.getByRole('link')).first();
  await card.click();
  await expect(productPage(page).whatsapp).toBeVisible();
  // Holds the catalogue request made on return, so the progress bar stays long enough to be seen.
  const respond = holdResponse(market, { match: { path: 'get-seller-products' } });
  await page.goBack();
  await expect(titled(page, 'Kulkarni Steel Works')).toBeVisible();
  await expect(shown(page.getByRole('progressbar'))).toBeVisible();
  respond();
  await expect(titled(page, 'Top Products & Services')).toBeVisible();
  await expect(card).toBeVisible();
});
