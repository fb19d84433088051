/*
 * Takes a seller through buying a plan, looking at past orders and opening their invoices. The
 * payment and the invoices are shown in an iframe, so their contents are read through a frame
 * locator, while the questions and errors around them belong to the page. The purchase is followed
 * to its effects: the plan selected, the order listed and a buyer's details unlocked.
 */
import type { Page } from '@playwright/test';

import { back, button, closeAlert, openRoute, text, titled } from '../pages/common';
import { leadsPage } from '../pages/leads';
import { accounts, signIn } from '../pages/signIn';
import { expect, test } from '../test';

const openOrders = (page: Page) =>
  openRoute(page, { navigator: 'PaymentStackNavigator', screen: 'OrderHistoryScreen' });

test('a seller buys a plan, is asked before leaving the payment, and can open a lead', async ({ page, market }) => {
  await signIn(page, accounts.freeSeller);
  await openRoute(page, { navigator: 'PaymentStackNavigator', screen: 'PlansScreen' });
  // BASIC is selected at first, so the MIRELT seen later in the payment and the orders comes from
  // the press below.
  await expect(page.getByRole('radio', { name: /^BASIC/ })).toBeChecked();
  await page.getByRole('radio', { name: /^MIRELT/ }).click();
  await button(page, 'Buy Plan').click();

  await expect(titled(page, 'Included In Mirelt Plan')).toBeVisible();
  // The plan cannot be activated until the checkbox is ticked.
  await expect(button(page, 'Activate Plan')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button(page, 'Activate Plan').click();

  const payment = page.frameLocator('iframe');
  const paymentPage = payment.getByText('INR 999');
  await expect(paymentPage).toBeVisible();
  const query = new URL((await page.locator('iframe').getAttribute('src'))!).searchParams;
  // The account is looked up by the userid in the payment address. The profile and the mail
  // address in the same query must then belong to that account.
  const user = market.world.accounts.find(({ userid }) => String(userid) === query.get('userid'))!;
  // Spreading the parameters gives name and value pairs in order, so an additional, missing or
  // moved parameter fails as well.
  expect([...query]).toEqual([
    ['profile_id', String(user.profile_id)],
    ['userid', String(user.userid)],
    ['amount', '999'],
    ['currency', 'INR'],
    ['mail_cc', user.default_email],
    ['source', 'ov_app'],
    ['product_type', 'buylead'],
    ['product_id', '334'],
    ['proposal_id', '101'],
  ]);

  // The browser's back raises a question instead of leaving, and "No" must keep the payment page
  // usable, since it is paid on right after.
  await page.goBack();
  await expect(page.getByText('Do you want to close this transaction?')).toBeVisible();
  await button(page, 'No').click();
  await expect(paymentPage).toBeVisible();
  await payment.getByRole('button', { name: 'Pay' }).click();
  await expect(payment.getByText('Your Mirelt Plan is active')).toBeVisible();
  // The question comes up even after the payment has gone through. "Yes" returns to the plans,
  // where the bought one is now selected.
  await back(page);
  await button(page, 'Yes').click();
  await expect(page.getByRole('radio', { name: /^MIRELT/ })).toBeChecked();
  await page.goBack();
  await expect(titled(page, 'Upgrade Plan')).toBeHidden();

  await openOrders(page);
  // A list of one text also checks the count: the single payment leaves a single order, in spite
  // of the interrupted attempt to leave.
  await expect(text(page, / Plan$/)).toHaveText(['Mirelt Plan']);
  await back(page);
  const leads = leadsPage(page);
  await leads.open();
  // The purchase has to open the lead directly, with the buyer's details as the result.
  await leads.button('Chat with Buyer').first().click();
  await expect(titled(page, 'Details of the Buyer')).toBeVisible();
});

test('orders show their plans, and the successful ones their invoices', async ({ page, market }) => {
  await signIn(page, accounts.paidSeller);
  // Fails the first request alone, so the list needs "Retry" and the second attempt succeeds.
  market.control.addRule({ match: { path: 'fetch-all-payment-orders' }, response: { http: 500 }, times: 1 });
  await openOrders(page);
  await button(page, 'Retry').click();

  await expect(text(page, / Plan$/)).toHaveText([
    'Zobrane Plan',
    'Mirelt Plan',
    'Mirelt Plan',
    'Basic Plan',
    'Basic Plan',
  ]);
  await expect(page.getByText(/^\w+ \d\d \d{4}\s+04:05PM$/)).toBeVisible();
  // Five orders but four invoices: one order was not successful and offers none.
  await expect(button(page, 'View Invoice')).toHaveCount(4);

  // The index counts invoice buttons, not orders, so because one order has no button, nth(2) need
  // not be the third order.
  await button(page, 'View Invoice').nth(2).click();
  await expect(page.frameLocator('iframe').getByText('₹ 199.00')).toBeVisible();
  await expect(page.locator('iframe')).toHaveAttribute('sandbox', '');
  await back(page);

  // Added after one invoice has already been shown, so the next delivery fails once. "Retry" must
  // then load the invoice that was asked for, the first one.
  market.control.addRule({
    match: { path: 'deliver_order' },
    response: { body: { status_code: 500, msg: 'Not ready' } },
    times: 1,
  });
  await button(page, 'View Invoice').first().click();
  await closeAlert(page, 'Not ready');
  await button(page, 'Retry').click();
  await expect(page.frameLocator('iframe').getByText('₹ 3999.00')).toBeVisible();
});

test('a seller without orders gets the empty state', async ({ page }) => {
  await signIn(page, accounts.freeSeller);
  await openOrders(page);
  // The free seller has no orders, and an empty list must give this heading.
  await expect(titled(page, 'No Order History Found')).toBeVisible();
});
