import type { Page } from '@playwright/test';

import { back, button, openRoute, shown, titled } from '../pages/common';
import { listingPage } from '../pages/search';
import { accounts, homeTab, signIn } from '../pages/signIn';
import { bodiesAt, expect, test } from '../test';

const form = { navigator: 'PostbyreqStackNavigations', screen: 'PostbyreqScreen' } as const;
const myRequirements = { navigator: 'AccountStackNavigations', screen: 'MyRequirementScreen' } as const;
const olderList = { navigator: 'AccountStackNavigations', screen: 'AccountEnquireScreen' } as const;

const rows = (page: Page) => shown(page.getByRole('link'));

test('a requirement is posted once, and the form is gone afterwards', async ({ page, market }) => {
  await signIn(page, accounts.paidSeller);
  await openRoute(page, form);
  const submit = button(page, 'Submit Your Requirement');
  await submit.click();
  await expect(shown(page.getByRole('alert'))).toHaveText(['Please enter product name']);

  await shown(page.getByPlaceholder('Product Name', { exact: true })).fill('bas');
  await button(page, 'basmati rice').click();
  await button(page, '500').click();
  await shown(page.getByRole('combobox', { name: 'Unit', exact: true })).click();
  await page.getByText('Bags', { exact: true }).click();
  market.control.addRule({ match: { method: 'POST', path: 'post_requirement' }, delay: 300 });
  await submit.dblclick();

  await expect(page.getByText('Your requirement has been posted. Sellers will contact you soon')).toBeVisible();
  expect(bodiesAt(market, 'post_requirement')).toEqual([
    { product_name: 'basmati rice', quantity: '500', unit: 'Bags', mobile: '+919000000001' },
  ]);
  await page.goBack();
  await expect(homeTab(page, 'Home')).toBeVisible();
  await expect(page.getByText('Submit Your Requirement')).toHaveCount(0);
});

test('without a company name the form opens the profile', async ({ page }) => {
  await signIn(page, accounts.buyer);
  await openRoute(page, form);
  await expect(page.getByText('Please update your company name to proceed.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(shown(page.getByText('Company Name')).first()).toBeVisible();
  await back(page);
  await expect(homeTab(page, 'Home')).toBeVisible();
});

test('conversations are paged, searched locally and reloaded only after a message', async ({ page, market }) => {
  const pages = () => market.control.requestsTo('message_listiing_api_new').map(({ query }) => query.page_no);
  await signIn(page, accounts.buyer);
  await openRoute(page, myRequirements);
  await listingPage(page).scrollUntil(() => pages().length === 2);
  const search = page.getByPlaceholder('Search in My Requirements');
  await search.fill('no such seller');
  await expect(titled(page, 'No Buy Requirements Available')).toBeVisible();
  await search.fill('DESHPANDE');
  await expect(rows(page)).toHaveCount(1);
  expect(pages()).toEqual(['1', '2']);

  await rows(page).click();
  await shown(page.getByRole('textbox')).fill('Please send two samples');
  await button(page, 'Send').click();
  await expect.poll(() => market.control.requestsTo('post_rfi_message')).toHaveLength(1);
  await expect(shown(page.getByRole('textbox'))).toHaveValue('');
  await back(page);
  await expect(rows(page)).toContainText('Please send two samples');
  expect(pages()).toEqual(['1', '2', '1']);

  await back(page);
  await openRoute(page, myRequirements);
  await rows(page).filter({ hasText: 'Precision Bearing House' }).click();
  await expect(search).toBeHidden();
  await back(page);
  await expect(rows(page).first()).toBeVisible();
  expect(pages()).toEqual(['1', '2', '1', '1']);
});

test('the older list deletes a requirement, and says so when it cannot', async ({ page, market }) => {
  const deleteBearings = async () => {
    await page.getByRole('menuitem', { name: 'Delete' }).click();
    await button(page, 'Yes,Delete').click();
  };
  const path = 'mark_fulfill_or_delete';
  market.control.addRule({
    match: { method: 'POST', path },
    response: { body: { status_code: 400, msg: 'Not now' } },
    times: 1,
  });
  await signIn(page, accounts.buyer);
  await openRoute(page, olderList);
  const options = button(page, 'Options for Ball Bearings');
  await options.click();
  await button(page, 'Requirement options').click(); // the coach mark
  await deleteBearings();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();

  await options.click();
  await deleteBearings();
  await expect(page.getByText('Requirement deleted')).toBeVisible();
  await button(page, 'OK').click();
  await expect(options).toBeHidden();
  expect(market.control.requestsTo(path)[1].body).toEqual({
    inquiry_id: expect.any(Number),
    delete: true,
    fulfilled: false,
    type: 'inq',
  });
});

test('a high rating is posted once and offers the store review', async ({ page, market }) => {
  const path = 'feedback_response_by_buyer';
  market.control.addRule({ match: { method: 'POST', path }, delay: 200 });
  await signIn(page, accounts.buyer);
  await openRoute(page, olderList);
  await button(page, 'Give Feedback').first().click();
  await button(page, 'Yes').click();
  await page.getByRole('radio', { name: 'Requirement fulfilled by OV Vendor.' }).click();
  await button(page, 'Next').click();
  await button(page, '9').click();

  await expect(page.getByText('Thank you for your feedback')).toBeVisible();
  await expect(page.getByText('Not likely')).toBeHidden();
  await expect(page.getByText('Do you want to rate Orvanta')).toBeVisible();
  expect(market.control.requestsTo(path)).toMatchObject([{ body: { fulfilled: true, rating: 9 } }]);
});

test("a requirement's sellers open under one popup, whose ending returns to the list", async ({ page }) => {
  await signIn(page, accounts.buyer);
  await openRoute(page, olderList);
  await rows(page).filter({ hasText: 'Ball Bearings' }).click();
  await expect(page.getByText('Precision Bearing House')).toBeVisible();
  await button(page, 'Yes').click();
  await page.getByRole('radio', { name: 'Requirement Postponed.' }).click();
  await button(page, 'Next').click();
  await button(page, 'Go Back to My Requirements').click();

  await expect(page.getByText('Thank you for your feedback')).toBeVisible();
  await expect(titled(page, 'My Requirements')).toBeVisible();
  await expect(page.getByText('Is your buy requirement completed now?')).toBeHidden();
});

test('the responses page shows its sample', async ({ page }) => {
  await signIn(page, accounts.buyer);
  await openRoute(page, { navigator: 'PostbyreqStackNavigations', screen: 'PostbyreqDetailsScreen' });
  await expect(titled(page, 'Office Chairs')).toBeVisible();
  await expect(page.getByText(/ ago$/)).toHaveCount(9);
});
