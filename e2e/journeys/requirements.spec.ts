/*
 * Journeys through buy requirements: posting one, reading its conversations, deleting it and
 * giving feedback. Screens are mostly reached by `openRoute` with a navigator and a screen name
 * rather than by pressing through menus, always after signing in. Several tests count recorded
 * requests, because the rules here are about what must not be sent twice or fetched again.
 * `holdResponse` and one-off rules keep a request pending or make it fail at a chosen moment.
 */
import { back, button, closeAlert, coachMark, openRoute, shown, text, titled } from '../pages/common';
import { requirementForm, requirementRows } from '../pages/requirements';
import { listingPage } from '../pages/search';
import { accounts, homeTab, signIn } from '../pages/signIn';
import { bodiesAt, expect, holdResponse, queriesAt, test } from '../test';

/**
 * `as const` keeps the names as literal types instead of widening them to `string`.
 */
const newRequirement = { navigator: 'PostbyreqStackNavigations', screen: 'PostbyreqScreen' } as const;
const myRequirements = { navigator: 'AccountStackNavigations', screen: 'MyRequirementScreen' } as const;
const olderList = { navigator: 'AccountStackNavigations', screen: 'AccountEnquireScreen' } as const;

test('a requirement is posted once, and the form is gone afterwards', async ({ page, market }) => {
  await signIn(page, accounts.paidSeller);
  await openRoute(page, newRequirement);
  const form = requirementForm(page);
  await form.submit.click();
  // Given an array, `toHaveText` also demands that exactly one alert is shown.
  await expect(shown(page.getByRole('alert'))).toHaveText(['Please enter product name']);

  await form.name.fill('bas');
  await button(page, 'basmati rice').click();
  await form.chooseAmount('500', 'Bags');
  // Holding the answer keeps the first post pending while the second press of the double click
  // lands. If it were answered at once, the form could be gone before that press, and the test
  // would prove little.
  const respond = holdResponse(market, { match: { method: 'POST', path: 'post_requirement' } });
  await form.submit.dblclick();
  respond();

  await expect(page.getByText('Your requirement has been posted. Sellers will contact you soon')).toBeVisible();
  expect(bodiesAt(market, 'post_requirement')).toEqual([
    { product_name: 'basmati rice', quantity: '500', unit: 'Bags', mobile: '+919000000001' },
  ]);
  // The browser's own back is used here, so the form must have left the history as well.
  await page.goBack();
  await expect(homeTab(page, 'Home')).toBeVisible();
  // A count of 0 means the form isn't in the document at all; `toBeHidden` would also accept a
  // form kept mounted out of sight.
  await expect(page.getByText('Submit Your Requirement')).toHaveCount(0);
});

test('without a company name the form opens the profile', async ({ page }) => {
  await signIn(page, accounts.buyer);
  await openRoute(page, newRequirement);
  await expect(page.getByText('Please update your company name to proceed.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(text(page, 'Company Name').first()).toBeVisible();
  await back(page);
  await expect(homeTab(page, 'Home')).toBeVisible();
});

test('conversations are paged, searched locally and reloaded only after a message', async ({ page, market }) => {
  // Page numbers in the order requested. Each check below compares the whole history, so an extra
  // reload anywhere shows up.
  const pages = () => queriesAt(market, 'message_listiing_api_new').map(({ page_no }) => page_no);
  await signIn(page, accounts.buyer);
  await openRoute(page, myRequirements);
  await listingPage(page).scrollUntil(() => pages().length === 2);
  const search = page.getByPlaceholder('Search in My Requirements');
  await search.fill('no such seller');
  await expect(titled(page, 'No Buy Requirements Available')).toBeVisible();
  await search.fill('DESHPANDE');
  await expect(requirementRows(page)).toHaveCount(1);
  // Both searches were answered from the rows already loaded: still only pages 1 and 2.
  expect(pages()).toEqual(['1', '2']);

  await requirementRows(page).click();
  // The list's search field is a textbox too. It has to be out of sight before the message is
  // typed into the textbox that is shown.
  await expect(search).toBeHidden();
  await shown(page.getByRole('textbox')).fill('Please send two samples');
  await button(page, 'Send').click();
  await expect.poll(() => market.control.requestsTo('post_rfi_message')).toHaveLength(1);
  await expect(shown(page.getByRole('textbox'))).toHaveValue('');
  await back(page);
  await expect(requirementRows(page)).toContainText('Please send two samples');
  // The message caused one reload, from page 1.
  expect(pages()).toEqual(['1', '2', '1']);

  await back(page);
  await openRoute(page, myRequirements);
  await requirementRows(page).filter({ hasText: 'Vivek Bearing House' }).click();
  await expect(search).toBeHidden();
  await back(page);
  await expect(requirementRows(page).first()).toBeVisible();
  // The last '1' comes from opening the list again. Reading a conversation without writing added
  // nothing.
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
  // The coach mark covers the first use of the options and its press leads on to the menu. The
  // second attempt below meets no coach mark.
  await coachMark(page, 'Requirement options').click();
  await deleteBearings();
  await closeAlert(page, 'Not now');

  await options.click();
  await deleteBearings();
  await expect(page.getByText('Requirement deleted')).toBeVisible();
  await button(page, 'OK').click();
  await expect(options).toBeHidden();
  // Index 1 is the second attempt; index 0 is the one refused with "Not now".
  expect(bodiesAt(market, path)[1]).toEqual({
    inquiry_id: expect.any(Number),
    delete: true,
    fulfilled: false,
    type: 'inq',
  });
});

test('a high rating is posted once and offers the store review', async ({ page, market }) => {
  const path = 'feedback_response_by_buyer';
  // While the delayed answer is pending, a repeated post would be recorded too, and the list at
  // the end must hold exactly one.
  market.control.addRule({ match: { method: 'POST', path }, delay: 200 });
  await signIn(page, accounts.buyer);
  await openRoute(page, olderList);
  await button(page, 'Give Feedback').first().click();
  await button(page, 'Yes').click();
  await page.getByRole('radio', { name: 'Requirement fulfilled by OV Vendor.' }).click();
  await button(page, 'Next').click();
  await button(page, '9').click();

  await expect(page.getByText('Thank you for your feedback')).toBeVisible();
  // The rating scale has to be gone by the time the store review is offered, so the two don't
  // stack.
  await expect(page.getByText('Not likely')).toBeHidden();
  await expect(page.getByText('Do you want to rate Orvanta')).toBeVisible();
  expect(market.control.requestsTo(path)).toMatchObject([{ body: { fulfilled: true, rating: 9 } }]);
});

test("a requirement's sellers open under a single feedback popup, which leads back to the list", async ({ page }) => {
  await signIn(page, accounts.buyer);
  await openRoute(page, olderList);
  await requirementRows(page).filter({ hasText: 'Ball Bearings' }).click();
  await expect(page.getByText('Vivek Bearing House')).toBeVisible();
  await button(page, 'Yes').click();
  await page.getByRole('radio', { name: 'Requirement Postponed.' }).click();
  await button(page, 'Next').click();
  await button(page, 'Go Back to My Requirements').click();

  await expect(page.getByText('Thank you for your feedback')).toBeVisible();
  await expect(titled(page, 'My Requirements')).toBeVisible();
  // A second popup beneath the first would still be asking this question after the return to the
  // list.
  await expect(page.getByText('Is your buy requirement completed now?')).toBeHidden();
});

test('the responses page shows its sample', async ({ page }) => {
  await signIn(page, accounts.buyer);
  await openRoute(page, { navigator: 'PostbyreqStackNavigations', screen: 'PostbyreqDetailsScreen' });
  await expect(titled(page, 'Office Chairs')).toBeVisible();
  await expect(page.getByText(/ ago$/)).toHaveCount(9);
});
