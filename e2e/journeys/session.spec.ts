/*
 * Follows sessions through sign-in, token refresh, sign-out and forced endings, in one tab or in
 * two that share a browser context. The tests provoke each case through market.control, then check
 * the visible page, the recorded requests and what is left in storage. Expiring tokens has no
 * visible effect until the app makes its next request, so a reload or a navigation follows it.
 */
import type { Page } from '@playwright/test';

import { targets } from '../../src/navigation/targets';
import { closeAlert, openRoute, text } from '../pages/common';
import { drawer } from '../pages/drawer';
import { homePage } from '../pages/home';
import { accounts, codePage, firstRender, homeTab, loginPage, openLogin, signIn } from '../pages/signIn';
import { storage } from '../phone';
import { expect, holdResponse, test } from '../test';

/** After a sign-out, storage holds device details only. */
async function expectNothingKept(page: Page) {
  // Listed in sorted order because the stored keys are sorted before the comparison. The match is
  // exact, so one extra key starting with @ fails it.
  const deviceKeys = ['@app_id', '@brand', '@deviceId', '@hasSeenGetStarted', '@model', '@notification_id'];
  await expect
    .poll(async () =>
      Object.keys(await storage(page))
        .filter(key => key[0] === '@' && key !== '@ipAddress') // may be stored before or after the sign-out
        .sort(),
    )
    .toEqual(deviceKeys);
  // Searches the values as well, under keys of every kind, including those without @ that the
  // check above filters out.
  await expect.poll(async () => JSON.stringify(await storage(page))).not.toMatch(/Kavita|Rohan|userid/);
}

/** Opens the app in a second tab of the same browser. */
async function openTab(page: Page) {
  // A page from the same context shares local storage with the first, so the new tab starts signed
  // in without a login of its own.
  const tab = await page.context().newPage();
  await tab.goto('/');
  await homeTab(tab, 'Home').waitFor(firstRender);
  return tab;
}

test('two tabs that refresh the same token both stay signed in', async ({ page, market }) => {
  const refreshes = () => market.control.requestsTo('refresh_token').length;
  await signIn(page, accounts.paidSeller);
  const otherTab = await openTab(page);
  // Expired once both tabs have loaded, so that the next request from either one needs a refresh.
  market.control.expireTokens();

  // Holds the first refresh alone. The second tab therefore asks with the same old token before
  // the first has received new ones.
  const release = holdResponse(market, { match: { path: 'refresh_token' }, times: 1 });
  for (const tab of [page, otherTab]) await openRoute(tab, targets.receivedInquiries);
  // The second one is refused, and its tab waits only a moment for the new tokens.
  await expect.poll(refreshes, { intervals: [50] }).toBe(2);
  release();
  for (const tab of [page, otherTab]) await expect(text(tab, 'Scaffolding Pipe').first()).toBeVisible();
  // Still two: the refused tab carried on with the tokens the other one obtained and sent no third
  // refresh.
  expect(refreshes()).toBe(2);
});

test('a tab follows when another one signs out, or in as somebody else', async ({ page }) => {
  await signIn(page, accounts.buyer);
  const otherTab = await openTab(page);
  await expect(otherTab.getByText('Hi, Kavita Rao')).toBeVisible();

  await drawer(page).open();
  await drawer(page).pressLogOut();
  await page.getByRole('alertdialog', { name: 'Logout' }).getByRole('button', { name: 'Yes' }).click();
  // Nothing was pressed in the second tab, so it must have noticed the sign-out by itself.
  await expect(loginPage(otherTab).next).toBeVisible();
  await expectNothingKept(page);

  await signIn(page, accounts.freeSeller);
  for (const tab of [page, otherTab]) await expect(tab.getByText('Hi, Farida Shaikh')).toBeVisible();
});

test('a rejected token refresh ends the session', async ({ page, market }) => {
  await signIn(page);
  await homePage(page).loaded();
  market.control.expireTokens();
  // Both settings precede the reload, so the restarted app finds its token expired and its refresh
  // refused.
  market.control.refuseRefresh();
  await page.reload();
  await expect(loginPage(page).next).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expectNothingKept(page);
  // A second start shows that the session is not restored from something left in storage.
  await page.reload();
  await expect(loginPage(page).next).toBeVisible();
});

test('the service ends a session', async ({ page, market }) => {
  await signIn(page);
  await homePage(page).loaded();
  // The value that ends the session here is false. A response carrying true, as in the "no data"
  // case of shell.spec.ts, leaves the user signed in.
  market.control.addRule({ match: { path: 'get-app-banners' }, merge: { forced_logout: false } });
  await page.reload();
  await expect(loginPage(page).next).toBeVisible();
  const logouts = market.control.requestsTo('logout');
  // Matching against an array of one also requires that exactly one logout was sent.
  expect(logouts).toMatchObject([{ query: { forced_logout: '1', device_id: 'web' } }]);
  await expectNothingKept(page);
});

test('signing out leaves nothing behind for the next user', async ({ page, market }) => {
  const logouts = () => market.control.requestsTo('logout').length;
  const menu = drawer(page);
  const question = page.getByRole('alertdialog', { name: 'Logout' });
  await signIn(page, accounts.paidSeller);
  await menu.open();
  await menu.pressLogOut();
  await question.getByRole('button', { name: 'No' }).click();
  await menu.open();
  expect(logouts()).toBe(0);

  await menu.pressLogOut();
  // The double click checks that a second press does not send a second logout, which the count
  // below would show.
  await question.getByRole('button', { name: 'Yes' }).dblclick();
  await expect(loginPage(page).next).toBeVisible();
  expect(logouts()).toBe(1);
  await expectNothingKept(page);

  await signIn(page, accounts.buyer);
  await expect(page.getByText('Hi, Kavita Rao')).toBeVisible();
  // This tab belongs to the buyer's view, so the previous seller's set of tabs has not survived.
  await expect(homeTab(page, 'Message')).toBeVisible();
});

test('a failed sign-in shows its error, and a dropped one can be retried', async ({ page, market }) => {
  const requests = () => market.control.requestsTo('login_app').length;
  const login = loginPage(page);
  const response = { body: { status_code: 500, msg: 'Service busy' } };
  // The earlier rule wins while it lasts: the first attempt gets this error, and later ones fall
  // through to the drop rule. The failure is in the body's status_code.
  market.control.addRule({ match: { path: 'login_app' }, response, times: 1 });
  market.control.addRule({ match: { path: 'login_app' }, drop: true });
  await openLogin(page);
  await login.mobile.fill(accounts.buyer);
  await login.next.click();
  await closeAlert(page, 'Service busy');

  await login.next.click();
  // A lower bound rather than exactly two, which leaves room for a dropped request being sent
  // again.
  await expect.poll(requests).toBeGreaterThan(1);
  await closeAlert(page, 'Something went wrong!');
  market.control.clearRules();
  // The number is not filled in again, so the retry also shows that the form kept it.
  await login.next.click();
  await expect(codePage(page).cells.first()).toBeVisible();
});
