/*
 * Feeds the app odd or failing responses and checks that its screens stay usable and say the right
 * thing. Rules in market.control alter the answer for a path, openRoute goes straight to the
 * screen that asks for it, and clearing the rules lets the same request succeed again. The first
 * two tests put wrong types, nulls and gaps into otherwise good data; the others make requests
 * fail and look at the message and at "Retry".
 */
import type { Page } from '@playwright/test';

import { ok } from '../../marketplace/routes/route';
import { productList, targets } from '../../src/navigation/targets';
import { button, openRoute, text } from '../pages/common';
import { drawer } from '../pages/drawer';
import { homePage } from '../pages/home';
import { productPage, wishlistPage } from '../pages/product';
import { listingPage, searchPage } from '../pages/search';
import { signIn } from '../pages/signIn';
import { expect, test } from '../test';

/**
 * An object where the app expects text. Shown as it is, it would read "[object Object]", which the
 * check after each test looks for.
 */
const record = { value: 'odd' };
/**
 * The given fields come last, so they can replace the price or the record mark as well as add to
 * them.
 */
const row = (product_id: number, fields: object) => ({
  product_uniq_id: `u${product_id}`,
  product_data: { product_id, is_product_record: 1, price: '₹ 10', ...fields },
});

const openProduct = (page: Page, productId: number) =>
  openRoute(page, {
    navigator: 'ProductStackNavigations',
    screen: 'ProductDetailsScreen',
    params: { productId, source: 'CATALOG' },
  });

// This looks at the page as each test leaves it, for odd values that leaked into the text and for
// "Go Back".
test.afterEach(({ page }) => expect(text(page, /undefined|\[object|Go Back/)).toHaveCount(0));

test('bad fields leave the sign-in, the home and the drawer usable, also after a restart', async ({ page, market }) => {
  const { addRule } = market.control;
  // The empty row has to be dropped and the other two kept: the name "good pipe" is shown as "Good
  // Pipe" and the number 7 as "7".
  const rows = [{}, row(1, { product_name: 'good pipe' }), row(2, { product_name: 7, price: record, moq: record })];
  const categories = [
    { main_cat_id: 1, main_cat_name: record },
    { main_cat_id: 2, main_cat_name: 'Good Category' },
  ];
  // The rules are in place before the sign-in, so the home gets the bad fields from its very first
  // requests.
  addRule({ match: { path: 'ov_version_new' }, merge: { version_info: { current_version: 1 } } });
  addRule({ match: { path: 'trusted_seller' }, merge: { data: rows } });
  addRule({ match: { path: 'get_top_category' }, merge: { data: categories } });
  addRule({ match: { path: 'get_profile' }, merge: { data: { city: record } } });
  await signIn(page);

  for (const restart of [false, true]) {
    if (restart) await page.reload();
    // A list of patterns must match the cards one by one and in number, so a card for the empty
    // row would fail here.
    await expect(homePage(page).products('OV Trusted')).toHaveText([/Good Pipe/, /7/]);
    await expect(text(page, 'Good Category')).toBeVisible();
  }
  await drawer(page).open();
  await drawer(page).pressLogOut();
  await expect(page.getByRole('alertdialog', { name: 'Logout' })).toBeVisible();
});

test('bad fields leave the search, the listings and the product page usable', async ({ page, market }) => {
  const { addRule } = market.control;
  // The first leader has no product data and the second is complete.
  const leaders = [{ id: 1 }, { id: 2, prod_data: { product_id: 2, prod_desc: 'good leader' } }];
  const [product] = market.world.products;
  const listing = listingPage(page);
  await signIn(page);

  await test.step('a record among the recent searches', async () => {
    addRule({ match: { path: 'recent_searches' }, merge: ok([{ doc_data: { keywords: [record, 'good term'] } }]) });
    await openRoute(page, targets.search);
    await expect(searchPage(page).choice('good term')).toBeVisible();
  });

  await test.step('results whose banners are null', async () => {
    addRule({ match: { path: 'mobile_search_listing' }, merge: { data: { listing_banner_data: null } } });
    await openRoute(page, productList('steel'));
    await expect(listing.cards.first()).toBeVisible();
  });

  // Without leaders the first card is the plain row. With them it is the second leader, because
  // the one without a product is skipped and leaders stand before the rows.
  for (const [name, data, first] of [
    ['no banner and no leaders', null, /Good Row/],
    ['a leader without a product', { INDUSTRY_LEADER_DATA: { industry_leader_data: leaders } }, /Good Leader/],
  ] as const) {
    await test.step(name, async () => {
      // Each round starts from a reloaded app. The rules are cleared once the home is ready, so
      // those of the steps before do not reach the old listing screen.
      await page.reload();
      await homePage(page).search.waitFor();
      market.control.clearRules();
      addRule({ match: { path: 'category_products' }, merge: ok([row(1, { product_name: 'good row' })]) });
      addRule({ match: { path: 'banner_image' }, response: { body: ok(null) } });
      addRule({ match: { path: 'get_search_banner' }, response: { body: ok(data) } });
      const params = { title: 'Pipes', catId: 7 };
      await openRoute(page, { navigator: 'ProductStackNavigations', screen: 'ProductListingOldScreen', params });
      await expect.poll(() => market.control.requestsTo('banner_image').length).toBeGreaterThan(0);
      await expect(listing.cards.first()).toContainText(first);
    });
  }

  await test.step('a product name that is no string', async () => {
    // The name is an object, but the company name is good and must still be shown, along with the
    // button for an inquiry.
    const data = { product_id: product.id, product_name: record, co_name: 'good company' };
    addRule({ match: { path: 'product_detail_page' }, merge: ok([{ product_uniq_id: 'u', product_data: { data } }]) });
    await openProduct(page, product.id);
    await expect(text(page, 'Good Company').first()).toBeVisible();
    await expect(productPage(page).inquire).toBeVisible();
  });
});

// Three failures are told apart: an answer without content shows the empty state, an HTTP error
// shows a general message, and a dropped request alone blames the connection.
test('only a missing response is blamed on the connection', async ({ page, market }) => {
  const connection = text(page, 'Please check your internet connection');
  await signIn(page);
  market.control.addRule({ match: { path: 'product_detail_page' }, response: { body: { status_code: 204 } } });
  await openProduct(page, 1);
  await expect(listingPage(page).empty).toBeVisible();
  await expect(connection).toBeHidden();

  // The earlier rule matches the same path, so it is removed before the new one is added.
  market.control.clearRules();
  market.control.addRule({ match: { path: 'product_detail_page' }, response: { http: 500 } });
  await openProduct(page, 2);
  await expect(text(page, 'Something went wrong!')).toBeVisible();
  await expect(connection).toBeHidden();

  market.control.addRule({ match: { path: 'get_wishlist' }, drop: true });
  await openRoute(page, targets.wishlist);
  await expect(connection).toBeVisible();
  // The request can succeed from here on, so "Retry" has to lead to the wishlist, whether it holds
  // products or is empty.
  market.control.clearRules();
  await button(page, 'Retry').click();
  await expect(wishlistPage(page).products.first().or(wishlistPage(page).empty)).toBeVisible();
});

// The first failure is in the HTTP status, the second in the status_code of the body. Both must be
// treated as errors and not as an empty list.
for (const [name, response] of [
  ['an HTTP error', { http: 500 }],
  ['a server error', { body: { status_code: 503, msg: 'Busy' } }],
] as const) {
  test(`${name} offers "Retry" in place of an empty search, category, call log or story list`, async ({
    page,
    market,
  }) => {
    const stories = { navigator: 'HomeStackNavigations', screen: 'SuccessStoryScreen' } as const;
    const category = { navigator: 'ProductStackNavigations', screen: 'ProductListingOldScreen' } as const;
    // Each entry pairs the path that fails with the screen that requests it.
    const lists = [
      ['mobile_search_listing', productList('steel')],
      ['category_products', { ...category, params: { title: 'Pipes', catId: 7 } }],
      ['call_log', targets.callLogs],
      ['testimonial', stories],
    ] as const;
    await signIn(page);
    for (const [path, target] of lists) {
      market.control.addRule({ match: { path }, response });
      await openRoute(page, target);
      await expect(button(page, 'Retry')).toBeVisible();
      // The rule goes before "Retry" is pressed, so that the second request is answered normally.
      // The button vanishing shows that the screen recovered, and it also keeps the next round
      // from finding an old "Retry".
      market.control.clearRules();
      await button(page, 'Retry').click();
      await expect(button(page, 'Retry')).toBeHidden();
    }
  });
}
