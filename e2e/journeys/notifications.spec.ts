/*
 * Tests the notification centre and the messages that open from it or arrive by push. openAs signs
 * in and opens the centre, since the outcome of pressing a row depends on the kind of record and
 * on the seller's plan. The tests then follow the route, the receipt or answer posted, and the
 * screen reached by going back. Responses are held or altered where the check of a lead must be
 * slow or fail.
 */
import type { Page } from '@playwright/test';

import { targets } from '../../src/navigation/targets';
import { inquiryAbout, openSellerChat } from '../pages/chat';
import { back, button, closeAlert, expectRoute, openRoute, scrollUntil, shown, tab } from '../pages/common';
import { notificationsPage } from '../pages/inbox';
import { accounts, signIn } from '../pages/signIn';
import { phone } from '../phone';
import { bodiesAt, expect, holdResponse, queriesAt, test } from '../test';

const listPath = 'app_notification_record_list';

/**
 * The home is loaded by signing in, so its requests are already recorded when the centre opens;
 * the first test counts on that.
 */
async function openAs(page: Page, mobile: string) {
  await signIn(page, mobile);
  const centre = notificationsPage(page);
  await centre.open();
  return centre;
}

test("the centre continues from the home's first page and reloads by tab", async ({ page, market }) => {
  const centre = await openAs(page, accounts.paidSeller);
  await expect(centre.row('Did Neha Kapoor visit you?')).toBeVisible();
  await scrollUntil(page, () => expect(centre.row('Review the keywords')).toBeVisible({ timeout: 300 }));
  // Page 1 appears once although both the home and the centre show its records. The centre goes on
  // with page 2 instead of loading the first again.
  expect(queriesAt(market, listPath).map(({ page_no }) => page_no)).toEqual(['1', '2', '3']);

  // The tokens expire just before the tab is pressed, so its rows must still arrive although the
  // next request starts with an expired token.
  market.control.expireTokens();
  await tab(page, 'Products').click();
  await expect(centre.row('has been approved')).toBeVisible();
  await expect(centre.row('Did Neha Kapoor visit you?')).toBeHidden();
  // Comparing the last query leaves open how many attempts the expired token costs. A change of
  // tab starts again at page 1.
  expect(queriesAt(market, listPath).at(-1)).toEqual({ per_page: '10', page_no: '1', notificationType: 'PRODUCT' });
});

test('only a plain record posts a receipt, and each opens its screen', async ({ page, market }) => {
  const centre = await openAs(page, accounts.paidSeller);
  const receipts = () => bodiesAt(market, 'notification_mark_read');
  await centre.row('Products with photos').click();
  await expectRoute(page, 'MyProductScreen');
  await back(page);

  await centre.row('keywords are switched off').click();
  await expectRoute(page, 'ManageKeywordsScreen');
  // Two rows have been opened by now, and the list must hold one receipt: the row about photos has
  // posted none.
  await expect
    .poll(receipts)
    .toMatchObject([{ notification_type: 'manage_keywords', read_source: 'App Notification' }]);
  await back(page);
  // Going back from the keywords leads to the inquiry settings, not directly to the centre.
  await expectRoute(page, 'InquiriesSettingsScreen');
});

test('a lead offers the plans to a free seller, also above the lead inbox', async ({ page, market }) => {
  const centre = await openAs(page, accounts.freeSeller);
  // Holding the balance check keeps the loading indicator on screen long enough to be seen; the
  // offer follows after respond.
  const respond = holdResponse(market, { match: { path: 'buylead_balance' } });
  await centre.row('View lead').first().click();
  await expect(shown(page.getByRole('progressbar', { name: 'Loading' }))).toBeVisible();
  respond();
  await page.getByRole('button', { name: 'BUY NOW' }).click();
  await expectRoute(page, 'PlansScreen');
  await back(page);

  await centre.row('Be the first to quote').click();
  await page.getByRole('button', { name: 'CANCEL' }).click();
  await expect(page.getByRole('button', { name: 'CANCEL' })).toBeHidden();
  // This lead places the lead inbox under the offer, so cancelling leaves the seller there instead
  // of in the centre.
  await expectRoute(page, 'NewBuyLeadListingScreen');
});

test('a lead opens its chat for a paid seller, unless the check fails', async ({ page, market }) => {
  const centre = await openAs(page, accounts.paidSeller);
  // The merged data also says that the lead is not purchased, so a failed check could be mistaken
  // for a reason to sell a plan. The error must win: no offer and no change of screen.
  const merge = { status_code: 500, msg: 'Please try later', data: { is_lead_purchased: false } };
  // With times set to 1 the rule is used up by the first press, and the second one gets the normal
  // answer.
  market.control.addRule({ match: { path: 'buylead_balance' }, merge, times: 1 });
  await centre.row('View lead').first().click();
  await closeAlert(page, 'Please try later');
  await expect(page.getByRole('button', { name: 'BUY NOW' })).toBeHidden();
  await expectRoute(page, 'NotificationScreen');

  await centre.row('View lead').first().click();
  await expectRoute(page, 'NewChatBuyLeadScreen', { connectedSellerId: null, leadId: expect.any(Number) });
});

test('a visit is confirmed once', async ({ page }) => {
  const centre = await openAs(page, accounts.paidSeller);
  await centre.row('Did Neha Kapoor visit you?').click();
  const name = page.getByText('Neha Kapoor', { exact: true });
  await expect(name).toBeVisible();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(name).toBeHidden();
  // The row stays in the list after the confirmation. Pressing it again has to report the earlier
  // approval.
  await centre.row('Did Neha Kapoor visit you?').click();
  await expect(page.getByText('Meeting already approved')).toBeVisible();
});

test('a meeting push is answered over a chat and over another tab', async ({ page, market }) => {
  await signIn(page, accounts.paidSeller);
  // Delivers the push while some other screen is open, answers it and waits until the question is
  // gone. The id differs per call, so the two posted answers can be told apart.
  const answer = async (name: string, salelead_id: string) => {
    const meeting = { send_from: 'sfa_to_mov', reason: 'meeting_code_approval', employee_name: 'Neha Kapoor' };
    await phone(page, 'push', 'arrive', { ...meeting, body: 'Did I visit you today?', salelead_id });
    await button(page, name).click();
    await expect(page.getByText('Did I visit you today?')).toBeHidden();
  };
  await openRoute(page, targets.inquiryTab);
  await answer('No', '1');
  await expectRoute(page, 'InquiryScreen');

  const chat = await openSellerChat(page, inquiryAbout(market, 'GI Round Pipe').rfi_id);
  await chat.input.fill('On my way');
  await answer('Yes', '2');
  // The unsent text must survive the question that was shown above the chat.
  await expect(chat.input).toHaveValue('On my way');
  // "No" is sent as 0 and "Yes" as 1, each once and in the order given.
  expect(bodiesAt(market, 'ov_app_customer_approval')).toEqual([
    { salelead_id: '1', ov_app_approved: 0 },
    { salelead_id: '2', ov_app_approved: 1 },
  ]);
});
