/*
 * These journeys cover a seller's own products and catalogue: adding, editing, listing and bulk
 * adding of products, and the progress report of a catalogue. They work through the page objects
 * for the product list and the product form, then compare the screen with the requests that the
 * marketplace fixture recorded. The product form saves in stages, so the tests look at the
 * requests between steps as well as at the end. Some tests also read the fixture's world for ids,
 * or change it before signing in.
 */
import type { Page } from '@playwright/test';

import { buyPlan } from '../../marketplace/model/orders';
import type { Marketplace } from '../../marketplace/server';
import { plans } from '../../src/constants/plans';
import { targets } from '../../src/navigation/targets';
import { myProductsPage, productForm } from '../pages/catalog';
import {
  back,
  button,
  choose,
  closeAlert,
  closeNewTabs,
  openRoute,
  pickPhoto,
  scrollUntil,
  titled,
  toast,
} from '../pages/common';
import { openFromDrawer } from '../pages/drawer';
import { accounts, signIn } from '../pages/signIn';
import { expectLastHandOff } from '../phone';
import { expect, queriesAt, test } from '../test';

const listPath = 'restapi/product_listing';

/** "My Products" starts on a catalogue only if the home has loaded them, which it does before its own products. */
async function openCatalogProducts(page: Page, market: Marketplace) {
  await signIn(page, accounts.paidSeller);
  await expect.poll(() => queriesAt(market, listPath)).toHaveLength(1);
  await openFromDrawer(page, 'Manage Product', 'My Products');
}

test('a free seller adds a featured product in three steps', async ({ page, market }) => {
  const saves = () => market.control.requestsTo('enhancement_product');
  await signIn(page, accounts.freeSeller);
  await openFromDrawer(page, 'Manage Product', 'My Products');
  await expect(myProductsPage(page).count).toContainText('15');
  await button(page, 'ADD NEW PRODUCT').click();

  const form = productForm(page);
  // One word is refused and two are enough: "Steel" fails and "Steel pipe" passes. Checking the
  // viewport, not just visibility, also requires the form to have scrolled up to the message.
  await form.field('Product Name *').fill('Steel');
  await form.next.click();
  await expect(page.getByText('Product name should be 2 word')).toBeInViewport();
  await form.field('Product Name *').fill('Steel pipe');
  // The anchors pick the one suggestion with exactly this text, not a longer one that contains it.
  await form.suggestions.filter({ hasText: /^steel pipes & tubes$/ }).click();
  await form.field('Product Description *').fill('For curtain rails');
  await form.field('Product Code *').fill('SP-1');
  await choose(page, form.dropDown('Select Category'), 'Steel Pipes & Tubes');
  await pickPhoto(page, button(page, 'GALLERY'));
  await expect(form.preview).toBeVisible();
  await form.next.click();

  // Filling the price waits for the second step to appear. The first save can therefore be read
  // straight afterwards without polling.
  await form.field('Price*').fill('0');
  // The empty query means that a new product is created. The image has to begin with the expected
  // characters, so a data URL prefix in front of them would fail.
  expect(saves()[0].query).toEqual({});
  expect(saves()[0].body).toMatchObject({
    category: 101,
    source: 'FEATUREDPRODUCT',
    image: expect.stringMatching(/^\/9j\//),
  });
  // A price of 0 is stopped by an alert, and the form stays on this step so that the value can be
  // corrected.
  await form.next.click();
  await closeAlert(page, 'Please enter valid Price');
  await form.field('Price*').fill('450');
  // Going back and forward saves the first step a second time. The typed price must survive that,
  // and the second save must carry the id of the product already created, so that no duplicate
  // arises. The test expects the new product at the head of the world's list.
  await button(page, 'Previous').click();
  await form.next.click();
  await expect(form.field('Price*')).toHaveValue('450');
  expect(saves()[1].query).toEqual({ product_id: String(market.world.products[0].id) });

  await form.field('Minimum Order Quantity*').fill('20');
  await choose(page, form.dropDown('Unit'), 'Meter');
  await form.next.click();
  await choose(page, form.dropDown('Condition*'), 'New');
  await page.getByRole('checkbox', { name: 'Advance' }).click();
  await page.getByRole('radio', { name: 'Yes' }).click();
  // The list stays open while several markets are picked, so it needs the click outside to close
  // before the next button can be used.
  await form.dropDown('Main Export Markets').click();
  for (const name of ['Europe', 'Africa', 'Asia']) await page.getByRole('option', { name }).click();
  await page.mouse.click(5, 5); // outside the list, which closes it
  // Takes away one of three choices. Europe, Africa and Asia become Europe and Asia in the posted
  // fields, in the order in which they were picked.
  await button(page, 'Remove Africa').click();
  await form.submit.click();

  await expect(page.getByText('Your product has been added successfully.')).toBeVisible();
  // Keeps the posts and leaves out requests that use another method on the same path.
  const posts = market.control.requestsTo('get_product_custom_field').filter(({ method }) => method === 'POST');
  // One post carries the fields of the last two steps together: the price and unit from the
  // second, the condition and terms from the third. The "Yes" for samples is sent as 1.
  expect(posts.map(({ body }) => body.custom_fields)).toEqual([
    {
      price: '450',
      minimum_quantity: '20',
      unit_measure: 'Meter',
      condition: 'New',
      payment_terms: ['Advance'],
      main_export_markets: ['Europe', 'Asia'],
      samples_available: '1',
    },
  ]);
  await button(page, 'Go to my Products').click();
  // The count goes from 15 to 16, and the new product stands first with its price and unit.
  await expect(myProductsPage(page).count).toContainText('16');
  await expect(myProductsPage(page).rows.first()).toContainText('₹ 450 / Meter');
});

test('a paid seller shares and edits a catalogue product', async ({ page, market }) => {
  await openCatalogProducts(page, market);
  await myProductsPage(page).options('GI Round Pipe').click();
  await button(page, 'Share Product').click();
  // The shared text must end in the product's own id, 70002, which the edit below sends as well.
  await expectLastHandOff(page).toMatch(/^Checkout our product GI Round Pipe click here- http.*\/product\/70002$/);
  await button(page, 'Edit Product Details').click();

  const form = productForm(page);
  await expect(form.field('Product Name *')).toHaveValue('GI Round Pipe');
  await expect(form.dropDown('Select Private Category')).toHaveText('Steel Pipes & Tubes');
  // A catalogue product is edited without a choice of product type, and its category comes from
  // the private ones.
  await expect(titled(page, 'Select Product Type')).toHaveCount(0);
  await form.field('Brand Name').fill('Sahyadri');
  await form.next.click();

  await expect(form.field('Price*')).toHaveValue('580');
  await expect(form.dropDown('Unit')).toHaveText('Piece');
  // The price field checked above belongs to the next step, so the save of the first step is
  // already recorded here.
  const [{ query, body }] = market.control.requestsTo('enhancement_product');
  expect(query).toEqual({ product_id: '70002' });
  expect(body).toMatchObject({
    brand_name: 'Sahyadri',
    source: 'CATALOG',
    catalog_id: 50010,
    private_category_id: 101,
  });
  // The photo was not touched, so the save must leave the image out altogether.
  expect(body).not.toHaveProperty('image');
  await form.next.click();
  await form.submit.click();
  await expect(page.getByText('Your product has been updated successfully')).toBeVisible();
});

test('own products are listed by page, status and source, and in collections', async ({ page, market }) => {
  // Gives the latest listing query, so each comparison has to follow a wait for the rows or the
  // count which that query brings.
  const lastQuery = () => queriesAt(market, listPath).at(-1);
  const catalog = { source: 'CATALOG', catalog_id: '50010' };
  await openCatalogProducts(page, market);
  const products = myProductsPage(page);
  // Waiting for the catalogue's count matters, because the home has already sent a listing request
  // of its own, which would otherwise be the last one.
  await expect(products.count).toContainText('42');
  expect(lastQuery()).toEqual({ ...catalog, page_no: '1' });
  // The short timeout makes a failed look cheap, so that scrolling goes on quickly between tries.
  // The product sits on the second page, which must have been requested by then.
  await scrollUntil(page, () => expect(products.options('Brass Rod, 25 mm')).toBeInViewport({ timeout: 200 }), 700);
  expect(lastQuery()).toEqual({ ...catalog, page_no: '2' });

  await products.tab('Pending').click();
  await expect(products.rows).toHaveCount(6);
  // A new status starts from page 1 again, although the list had reached page 2, and the catalogue
  // stays in the query.
  expect(lastQuery()).toEqual({ ...catalog, status: 'Pending', page_no: '1' });
  // The status goes back to All first, so that the featured products are not narrowed to pending
  // ones.
  await products.tab('All').click();
  await button(page, 'Product type').click();
  await button(page, 'Featured Products').click();
  await expect(titled(page, 'My Featured Products')).toBeVisible();
  await expect(products.rows).toHaveCount(5);

  await back(page);
  await openFromDrawer(page, 'Manage Product', 'My Collections');
  const bars = page.getByRole('group', { name: 'TMT Bars' });
  // Four products are shown in the group and the "2+" button stands for the rest: 4 + 2 gives the
  // six rows behind it.
  await expect(bars.getByRole('button', { name: /TMT Bar/ })).toHaveCount(4);
  await bars.getByRole('button', { name: '2+' }).click();
  await expect(products.rows).toHaveCount(6);
  await page.goBack();
  await expect(titled(page, 'My Catalog Product Collections')).toBeVisible();
  await expect(bars).toBeVisible();
});

test('three products are submitted at once, and only the rejected one is resent', async ({ page, market }) => {
  const uploads = () => market.control.requestsTo('sell_on_ov');
  await signIn(page, accounts.freeSeller);
  await openRoute(page, targets.addProduct);
  await button(page, 'Add bulk products').click();

  for (const [index, name] of ['Towels', 'Curtains', 'Bed Linen'].entries()) {
    const card = page.getByRole('group', { name: `Product ${index + 1}` });
    await card.getByRole('button', { name: 'Add photo' }).click();
    await pickPhoto(page, button(page, 'Gallery'));
    // Waits until the picker has gone, so that the next steps, and the next card's Gallery button,
    // do not meet the one still open.
    await expect(button(page, 'Gallery')).toHaveCount(0);
    await card.getByLabel('Product Name').fill(name);
    await card.getByRole('button', { name, exact: true }).click();
    await card.getByLabel('Quantity').fill('50');
    await card.getByLabel('Price').fill('120');
    await choose(page, card.getByRole('combobox', { name: 'Select Unit' }), 'Pieces');
    await choose(page, card.getByRole('combobox', { name: 'Select Currency' }), 'INR');
  }
  // One of the three uploads is refused and the other two go through, because the rule is used up
  // after a single reply.
  market.control.addRule({
    match: { path: 'sell_on_ov' },
    response: { body: { status_code: 500, msg: 'Busy' } },
    times: 1,
  });
  await button(page, 'Update Products').click();
  await closeAlert(page, 'Busy');
  // The two accepted products are marked as added, which is what keeps them out of the next
  // attempt.
  await expect(page.getByText('Added', { exact: true })).toHaveCount(2);

  await button(page, 'Update Products').click();
  await expect(toast(page)).toHaveText('Products added successfully');
  await expect(titled(page, 'Add Featured Product')).toBeVisible();
  // Three uploads in the first attempt and one in the second make four. The last one must repeat
  // the name of the first, the upload that used up the refusal.
  expect(uploads()).toHaveLength(4);
  expect(uploads()[3].body).toMatchObject({
    prod_name: uploads()[0].body.prod_name,
    quantity: '50',
    currency: '2',
    image: { name: expect.stringMatching(/\.jpg$/), type: 'image/jpeg' },
  });
});

test('the report of a catalogue in the making is still there after "Contact Support"', async ({ page, market }) => {
  // Set up before anything is pressed, since the links in this test open outside the page.
  closeNewTabs(page);
  const user = market.world.accounts.find(({ name }) => name === 'Farida Shaikh')!;
  // The plan is bought directly in the world, before signing in, so that the report has an order
  // to show when it is opened.
  buyPlan(market.world, user, plans[0], 'OV1');
  await signIn(page, accounts.freeSeller);
  await openRoute(page, targets.catalogProgress);
  await page.getByRole('link', { name: 'Create' }).click();
  await expectLastHandOff(page).toContain('mattersheet_list.html');

  await button(page, 'Contact Support').click();
  // The report must really have been left. Otherwise the checks after going back would pass
  // without proving that it was restored.
  await expect(titled(page, 'Catalog Progress Report')).toHaveCount(0);
  await back(page);
  await expect(page.getByText('Development in Progress')).toBeVisible();
  await expect(page.getByText('Completed', { exact: true })).toHaveCount(3);
  // A catalogue still in the making must not offer the button that the live one in the next test
  // has.
  await expect(button(page, 'View Catalog')).toHaveCount(0);
});

test('a live catalogue opens from its report', async ({ page }) => {
  closeNewTabs(page);
  await signIn(page, accounts.paidSeller);
  await openRoute(page, targets.catalogProgress);
  await button(page, 'View Catalog').click();
  // The address handed off must end in the number of the seller's catalogue, so a general page
  // would not pass.
  await expectLastHandOff(page).toMatch(/\/catalogue\/5001$/);
});
