/*
 * Journeys through the product page: the wishlist, the WhatsApp and phone hand-offs, inquiries,
 * the profile prompt and recovery from a failed load. Each test signs in with a shared account and
 * moves through page objects, whose locators are looked up afresh at every use. Results are
 * checked on the screen, in the requests that `market.control` has recorded and in the hand-offs
 * noted for the page. Failures and expired tokens are arranged through `market.control` before the
 * step that should meet them.
 */
import type { Page } from '@playwright/test';

import { back, button, closeNewTabs, titled } from '../pages/common';
import { exploreAsBuyer, openFromDrawer } from '../pages/drawer';
import { homePage } from '../pages/home';
import { inquirySheet, productPage, wishlistPage } from '../pages/product';
import { accounts, signIn } from '../pages/signIn';
import { expectHandOffs, handOffs } from '../phone';
import { expect, queriesAt, test } from '../test';

const openWishlist = (page: Page) => openFromDrawer(page, 'Manage Product', 'Wishlist');

test('the wishlist updates from its own hearts and from product pages', async ({ page }) => {
  await signIn(page, accounts.paidSeller);
  await openWishlist(page);
  const wishlist = wishlistPage(page);
  await expect(wishlist.hearts).toHaveCount(3);
  await wishlist.hearts.first().click();
  await expect(wishlist.products).toHaveCount(2);

  await wishlist.products.last().click();
  const product = productPage(page);
  await product.remove.click();
  // Waiting for `save` shows that the removal has taken effect before the page is left; the list
  // is then expected to have dropped from 2 to 1.
  await expect(product.save).toBeVisible();
  await back(page);
  await expect(wishlist.products).toHaveCount(1);
  // No `first()` is needed: a click demands exactly one match, and one product is left.
  await wishlist.hearts.click();
  await expect(wishlist.empty).toBeVisible();
});

test('WhatsApp opens once, whichever screens are beneath the product', async ({ page, market }) => {
  const requests = () => market.control.requestsTo('whatsapp_redirection_url');
  closeNewTabs(page);
  await signIn(page, accounts.paidSeller);
  await openWishlist(page);
  await wishlistPage(page).products.first().click();
  // This locator is used again below for a product opened from the home, since it isn't tied to
  // one product.
  const { whatsapp } = productPage(page);
  await whatsapp.click();
  await expectHandOffs(page).toMatchObject([{ kind: 'open', detail: expect.stringMatching(/^https:\/\/wa\.me\//) }]);
  await back(page);
  await back(page);

  await exploreAsBuyer(page);
  await homePage(page).products('New on Orvanta').first().click();
  await whatsapp.click();
  // Two presses in all must give two hand-offs and two requests. A product screen left mounted and
  // answering as well would push either count to three.
  await expectHandOffs(page).toHaveLength(2);
  expect(requests()).toHaveLength(2);

  await page.reload();
  await openWishlist(page);
  // Waiting for the three products gives a stray hand-off time to happen before the list is found
  // empty.
  await expect(wishlistPage(page).products).toHaveCount(3);
  expect(await handOffs(page)).toEqual([]);
});

test('WhatsApp opens from an alert in a browser that allows new tabs only on a press', async ({ page }) => {
  // Must be added before `signIn` loads the app. `window.event` is set only while an event is
  // being handled, so an `open` called later, say after an awaited request, gets null as from a
  // popup blocker.
  await page.addInitScript(() => {
    const { open } = window;
    window.open = (...args) => (window.event?.type === 'click' ? open(...args) : null);
  });
  await signIn(page, accounts.buyer);
  await homePage(page).products('New on Orvanta').first().click();
  await productPage(page).whatsapp.click();
  // The wait starts before the press, so the new tab can't be missed.
  const tab = page.waitForEvent('popup');
  await button(page, 'Open').click();
  await tab;
});

test('an inquiry is about the related product selected on the page', async ({ page, market }) => {
  const sent = market.control.requestsTo;
  const requestedIds = () => queriesAt(market, 'product_detail_page').map(({ product_id }) => product_id);
  await signIn(page, accounts.paidSeller);
  await exploreAsBuyer(page);
  await homePage(page).products('New on Orvanta').first().click();
  const product = productPage(page);
  const sheet = inquirySheet(page);
  const other = product.other('Same Products from other suppliers', 0);
  await other.click();
  // The first id belongs to the product opened from the home, the second to the related one.
  await expect.poll(requestedIds).toHaveLength(2);
  const [opened, chosen] = requestedIds();
  expect(chosen).not.toBe(opened);

  await product.inquire.click();
  await sheet.submit.click();
  await sheet.exploreSeller.click();
  expect(sent('send_inquiry')).toMatchObject([{ body: { product_id: chosen, city_id: '12' } }]);
  await expect(page.getByRole('tab', { name: 'About Us' })).toBeVisible();

  await back(page);
  await expect(product.inquire).toBeVisible();
  // Returning may request details again, but the last id has to be the chosen product's, not the
  // opened one's.
  expect(requestedIds().at(-1)).toBe(chosen);
  await product.call.click();
  await expect.poll(() => sent('save_call_log')).toMatchObject([{ body: { product_id: chosen } }]);
  await expectHandOffs(page).toMatchObject([{ kind: 'open', detail: expect.stringMatching(/^tel:/) }]);
});

test('a non-seller is prompted to complete the profile before a call', async ({ page, market }) => {
  await signIn(page, accounts.buyer);
  const home = homePage(page);
  await home.products('New on Orvanta').first().click();
  const { call } = productPage(page);
  await call.click();
  await expect(page.getByText('Please update your company name to proceed.')).toBeVisible();
  // The prompt is already showing, so a call that went ahead regardless would have had its chance
  // to be logged.
  expect(market.control.requestsTo('save_call_log')).toEqual([]);
  expect(await handOffs(page)).toEqual([]);

  await button(page, 'OK').click();
  await expect(titled(page, 'My Profile')).toBeVisible();
  await back(page);
  await expect(home.search).toBeVisible();
});

test('a product that fails to load can be retried', async ({ page, market }) => {
  // With `times: 1` the first load fails and the one started by "Retry" gets the normal answer.
  market.control.addRule({ match: { method: 'GET', path: 'product_detail_page' }, response: { http: 500 }, times: 1 });
  await signIn(page, accounts.buyer);
  await homePage(page).products('New on Orvanta').first().click();
  await button(page, 'Retry').click();
  const { call } = productPage(page);
  await expect(call).toBeVisible();

  await back(page);
  // This time no "Retry" is pressed: the page has to get past the expired token by itself.
  market.control.expireTokens();
  await homePage(page).products('New on Orvanta').first().click();
  await expect(call).toBeVisible();
});
