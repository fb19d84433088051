/*
 * Journeys from the seller home, for free, paid and new sellers: its sections, leads, requirement
 * form, photo uploads, company card, notifications and suggestions. `openHome` signs in and
 * returns the page object that the tests share. What leaves the app, such as calls and WhatsApp
 * links, is read from the hand-offs; what reaches the server is read from `market`, whose `world`
 * also supplies expected names and ids. Where timing matters, a test waits for the first lead as a
 * sign that the home has loaded, or holds an answer until the screen is in the wanted state.
 */
import type { Page } from '@playwright/test';

import { ok } from '../../marketplace/routes/route';
import { targets } from '../../src/navigation/targets';
import { back, closeAlert, closeNewTabs, coachMark, expectRoute, openRoute, pickPhoto, shown } from '../pages/common';
import { sellerHomePage } from '../pages/sellerHome';
import { accounts, loginPage, signIn } from '../pages/signIn';
import { expectLastHandOff, phone, stored } from '../phone';
import { bodiesAt, expect, holdResponse, queriesAt, test } from '../test';

const freeHome = 'SellFreeSellerHomeScreen';
const paidHome = 'SellPaidSellerHomeScreen';

/**
 * Doesn't wait for the home's content. Tests that reload, send a push or check that something is
 * absent wait for a lead or a suggestion first.
 */
async function openHome(page: Page, mobile: string) {
  await signIn(page, mobile);
  return sellerHomePage(page);
}

test('a free seller follows a suggestion, searches and shares the store', async ({ page }) => {
  const home = await openHome(page, accounts.freeSeller);
  await expect(home.button(/Zobrane Plan.*Avail Offer.*₹ 3999/)).toBeVisible();
  // Polled because sections can appear one after another as their data arrives. The order is part
  // of the check.
  await expect
    .poll(home.sectionNames)
    .toEqual([
      'Suggested Actions',
      'Product photos',
      'Share your store',
      'Buyer replies',
      'Manage Products',
      'Latest Buy Trade Leads',
      'Buy Trade Leads for your Products',
      'Post Buy Requirement',
      'All Categories',
      'Rating',
    ]);

  await expect(page.getByRole('tab', { name: /^Page \d$/ })).toHaveCount(2);
  // The suggestion about keywords is reached by moving on from the first of the two pages.
  await home.button('Next').click();
  await home.button(/^Check the keywords/).click();
  await expectRoute(page, 'ManageKeywordsScreen');
  await back(page);
  // Back passes through the settings screen, which was never pressed open, before it reaches the
  // home.
  await expectRoute(page, 'InquiriesSettingsScreen');
  await back(page);
  await expectRoute(page, freeHome);

  await home.button('Search Buy Trade Leads').click();
  await expectRoute(page, 'NewBuyTradeLeadScreen');
  await back(page);
  // The choice changes both the label of the search button and the screen it opens: leads before,
  // products now.
  await page.getByRole('combobox', { name: 'Search in' }).click();
  await page.getByRole('dialog').getByText('Product', { exact: true }).click();
  await home.button('Search Product').click();
  await expectRoute(page, 'SearchScreen');
  await back(page);

  await home.button('Share').click();
  // Encoding turns the comma into %2C and each line break into %0A. `toContain` checks only this
  // beginning of the message.
  await expectLastHandOff(page).toContain(
    `https://wa.me/?text=${encodeURIComponent('Hi Buyer,\n\nDiscover my business')}`,
  );
});

test('a paid seller returns a call, gets the summary and calls the account manager', async ({ page, market }) => {
  const home = await openHome(page, accounts.paidSeller);
  await expect
    .poll(home.sectionNames)
    .toEqual([
      'Suggested Actions',
      'Missed Calls',
      'Share your store',
      'Latest Buy Trade Leads',
      'Buyer replies',
      'Buy Trade Leads for your Products',
      'Buy Trade Leads Balance',
      'Manage Products',
      'Post Buy Requirement',
      'Your Requirements',
      'All Categories',
      'Rating',
    ]);
  await expect(page.getByText('Avail Offer')).toHaveCount(0);
  // The section's text runs together, so the count 2 and the label "Daily" read as "2Daily". The
  // final `$` makes sure that nothing follows the 5.
  await expect(home.section('Buy Trade Leads Balance')).toHaveText(/47.*2Daily.*10Weekly.*30Monthly.*\(Weekly\)5$/);

  // Without `exact`, "Call" would also match longer names that contain it.
  const calls = home.section('Missed Calls').getByRole('button', { name: 'Call', exact: true });
  await expect(calls).toHaveCount(3);
  await calls.first().click();
  // The expected number is looked up by name in the market's data instead of being repeated here.
  const caller = market.world.accounts.find(({ name }) => name === 'Imran Qureshi')!;
  await expectLastHandOff(page).toBe(`tel:${caller.default_mobile}`);

  await home.button('Monthly Business Summary').click();
  await expectLastHandOff(page).toContain('business-summary/5001');
  // New tabs aren't closed in this test, so the app's page is brought forward again before the
  // next presses.
  await page.bringToFront();

  await home.button('Need Help').click();
  await home.button('Contact Account Manager').click();
  await expect(page.getByRole('dialog')).toContainText('Neha Kapoor');
  await page.getByRole('dialog').getByRole('button', { name: 'Call' }).click();
  await expectLastHandOff(page).toBe('tel:+919000000200');
  await expect(page.getByRole('dialog')).toBeHidden();

  await home.button('Get a Loan').click();
  await expectRoute(page, 'WebviewScreen');
  // All the presses above may log just these two events, in this order. The two screen names
  // differ in wording and can't be swapped.
  await expect
    .poll(() => bodiesAt(market, 'events/log').map(({ event_type, screen }) => [event_type, screen]))
    .toEqual([
      ['customer_performance_report_clicked', 'Seller paid screen'],
      ['5001', 'Paid seller screen'],
    ]);
  await back(page);

  await home.section('Your Requirements').getByText('Harpreet Singh').click();
  await expectRoute(page, 'ChatInquiryScreen');
  await back(page);
  await expect(home.section('Buy Trade Leads Balance')).toBeVisible();
});

test('a free seller is offered a plan in place of a lead', async ({ page, market }) => {
  const home = await openHome(page, accounts.freeSeller);
  // Two ways of replying to the same lead both end in the plan offer, which is first declined and
  // then accepted.
  await home.button('Chat with Buyer').first().click();
  await home.button('CANCEL').click();
  await home.button('Reply on WhatsApp').first().click();
  await home.button('BUY NOW').click();
  await expectRoute(page, 'PlansScreen');

  const lead_id = String(market.world.leads[0].lead_id);
  const checks = queriesAt(market, 'buylead_balance');
  // Each press made its own balance check. The one for WhatsApp also carries `isGlobal`, which
  // tells the two apart. The id was turned into a string because query values are strings.
  expect(checks).toEqual([{ lead_id }, { lead_id, isGlobal: 'true' }]);
});

test('a paid seller replies to leads, and an open conversation needs no check', async ({ page, market }) => {
  closeNewTabs(page);
  const home = await openHome(page, accounts.paidSeller);
  await home.leads.first().getByLabel('Reply on WhatsApp').click();
  // The number must be the country code 91 and ten digits, followed by a message that starts with
  // "Hello ".
  await expectLastHandOff(page).toMatch(/^https:\/\/wa\.me\/91\d{10}\?text=Hello%20/);
  // The reply takes the balance section away, while the leads below it stay in use.
  await expect(home.section('Buy Trade Leads Balance')).toBeHidden();

  // From here on a balance check gets no answer. The chat with the last lead can therefore open
  // only if it doesn't wait for one.
  market.control.addRule({ match: { path: 'buylead_balance' }, drop: true });
  await home.leads.last().getByText('Chat with Buyer').click();
  await expectRoute(page, 'NewChatBuyLeadScreen', { connectedSellerId: expect.any(Number) });
});

test('a requirement is checked, posted once and gone afterwards', async ({ page, market }) => {
  const home = await openHome(page, accounts.freeSeller);
  const name = home.form.getByPlaceholder('Enter a Product Name');
  const quantity = home.form.getByLabel('Quantity');
  const submit = home.button('Get Verified Sellers');
  // The array makes this exact: one alert at a time, for the first field that fails. The calls
  // below follow the order of the checks, which is name, quantity, then unit.
  const expectError = async (message: string) => {
    await submit.click();
    await expect(home.form.getByRole('alert')).toHaveText([message]);
  };

  await expectError('Please enter product name');
  await name.fill('bas');
  await home.button('basmati rice').click();
  await expectError('Please enter quantity');
  // Zero is refused with a message of its own, different from the one for an empty field.
  await quantity.fill('0');
  await expectError('Please enter valid quantity');
  await quantity.fill('40');
  await expectError('Please select unit');
  await home.form.getByRole('combobox').click();
  // While the choices are open, the form behind them is hidden from the accessibility tree, so the
  // locator has to include hidden elements.
  await expect(home.form.getByRole('combobox', { includeHidden: true })).toHaveText('...');
  await page.getByText('Bags', { exact: true }).click();

  // Keeps the first post unanswered during the double click, so that a second one would be sent
  // and recorded if the button allowed it.
  const respond = holdResponse(market, { match: { method: 'POST', path: 'post_requirement' } });
  await submit.dblclick();
  respond();
  await expectRoute(page, 'NewPbrSuccessScreen', {
    from: 'Pbr',
    keyword: 'basmati rice',
    msg: expect.stringContaining('has been posted'),
  });
  expect(bodiesAt(market, 'post_requirement')).toMatchObject([
    { product_name: 'basmati rice', quantity: '40', unit: 'Bags', mobile: '+919000000002' },
  ]);

  await page.goBack();
  // Going back returns to the home with the form emptied, so the same requirement can't be posted
  // again by accident.
  await expect(name).toHaveValue('');
  await expect(quantity).toHaveValue('');
  await page.reload();
  await expect(name).toBeVisible();
  // A reload must not bring the success page back.
  await expectRoute(page, freeHome);
});

test('a refused photo leaves no preview, and an accepted one leads to the success page', async ({ page, market }) => {
  const home = await openHome(page, accounts.freeSeller);
  const pick = () => pickPhoto(page, home.button(/^Add a photo/).first());

  const response = { body: { status_code: 500, msg: 'The photo is too dark' } };
  // The answer is held so that the preview can be seen while the upload is pending. Released at
  // once, the refusal could remove it before the check.
  const respond = holdResponse(market, { match: { method: 'POST', path: 'upload_product' }, response, times: 1 });
  await pick();
  await expect(page.getByAltText('Picked photo')).toBeVisible();
  respond();
  await closeAlert(page, 'The photo is too dark');
  await expect(page.getByAltText('Picked photo')).toBeHidden();
  await expectRoute(page, freeHome);

  // The first card asking for a photo stands for this seller's first product without an image. The
  // refused upload must not have given it one, so the second attempt has to name the same product.
  const product = market.world.products.find(({ seller, image }) => seller === 5002 && !image)!;
  await pick();
  await expectRoute(page, 'AddProductSucessScreen');
  // Index 1 skips the refused upload. The id is compared as a string, the form in which it is
  // posted.
  expect(bodiesAt(market, 'upload_product')[1].product_id).toBe(String(product.id));
});

test('a photo that is accepted after the home was left covers no other screen', async ({ page, market }) => {
  const home = await openHome(page, accounts.freeSeller);
  const response = { body: ok({}, { msg: 'Photo added' }) };
  const respond = holdResponse(market, { match: { method: 'POST', path: 'upload_product' }, response, times: 1 });
  await pickPhoto(page, home.button(/^Add a photo/).first());
  // The home is left while the upload is still pending; only then is the answer released.
  await openRoute(page, targets.search);
  respond();
  // The message proves that the answer has been handled, so the route check after it isn't made
  // too early.
  await expect(page.getByText('Photo added')).toBeVisible();
  await expectRoute(page, 'SearchScreen');
});

test('a new seller adds the company name, which survives an expired token', async ({ page, market }) => {
  const home = await openHome(page, accounts.newSeller);
  const name = page.getByPlaceholder('Enter your company name');
  // A name made only of spaces counts as empty.
  await name.fill('  ');
  await home.button('Add Now').click();
  await closeAlert(page, 'Please enter your company name');
  await name.fill('Soni Blue Pottery');
  // Lets the home finish loading its leads first. Otherwise one of its own requests could meet the
  // expired token in place of "Add Now".
  await home.leads.first().waitFor();
  const accessToken = () => stored(page, '@access_token');
  const expired = await accessToken();
  market.control.expireTokens();
  await home.button('Add Now').click();
  // The first press fails, but it gets the token replaced. Polling until the stored token differs
  // makes sure that the second press uses the new one.
  await closeAlert(page, 'Something went wrong!');
  await expect.poll(accessToken).not.toBe(expired);

  await home.button('Add Now').click();
  await expect(home.section('Company name')).toBeHidden();
  // The new seller is the last account in the market's data.
  await expect.poll(() => market.world.accounts.at(-1)?.co_name).toBe('Soni Blue Pottery');
});

test('"Update Later" hides the company card from the next start', async ({ page }) => {
  const home = await openHome(page, accounts.newSeller);
  await home.button('Update Later').click();
  // The choice takes effect only at the next start, so the card stays for now.
  await expect(home.section('Company name')).toBeVisible();
  await page.reload();
  // Before the home has loaded, the card would be missing anyway and the check below would prove
  // nothing.
  await home.leads.first().waitFor();
  await expect(home.section('Company name')).toBeHidden();
});

test('the bell counts what arrives in the background, and opens the notifications through its coach mark', async ({
  page,
}) => {
  // Has to come before `openHome`, because init scripts run only on later page loads, ahead of the
  // app's own code.
  await page.addInitScript(() => localStorage.setItem('@notificationCount', '3'));
  const home = await openHome(page, accounts.freeSeller);
  await expect(shown(page.getByText('3', { exact: true }))).toBeVisible();
  await phone(page, 'push', 'arriveInBackground', { title: 'New inquiry' });
  // The push has arrived without the open page showing it. This event stands for the user's return
  // to the app, when the badge goes from 3 to 4.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  const badge = shown(page.getByText('4', { exact: true }));
  await expect(badge).toBeVisible();
  await home.button('Notifications').click();
  await expect(page.getByText('Get instant alerts')).toBeVisible();
  // The first press on the bell brings up only the coach mark; pressing the mark is what opens the
  // notifications.
  await coachMark(page, 'Notifications').click();
  await expectRoute(page, 'NotificationScreen');
  await back(page);
  await expectRoute(page, freeHome);
  await expect(badge).toBeHidden();
});

// The same push leads to different screens: the free seller gets the product list, the paid seller
// stays on the home.
for (const [account, route] of [
  ['freeSeller', 'MyProductScreen'],
  ['paidSeller', paidHome],
] as const) {
  test(`a pressed push of type "Product" leads a ${account} to ${route}`, async ({ page }) => {
    const home = await openHome(page, accounts[account]);
    await home.leads.first().waitFor();
    await phone(page, 'push', 'pressInBackground', { notification_type: 'Product', notification_id: '5' });
    // For the paid seller the route is the same before and after, so the count reset to '0' is
    // what shows that the push was handled.
    await expect.poll(() => stored(page, '@notificationCount')).toBe('0');
    await expectRoute(page, route);
  });
}

test('a seller banner without `forced_logout` signs the seller out', async ({ page, market }) => {
  const home = await openHome(page, accounts.paidSeller);
  await home.leads.first().waitFor();
  // The answer reports success and merely lacks the flag, yet that is enough to sign the seller
  // out. The rule has no limit, so it covers every banner request after the reload.
  market.control.addRule({ match: { path: 'homescreen_banner' }, response: { body: { status_code: 200, data: {} } } });
  await page.reload();
  await expect(loginPage(page).next).toBeVisible();
});

test('the list of all suggestions keeps its rows through tabs and "Delete"', async ({ page, market }) => {
  const home = await openHome(page, accounts.freeSeller);
  // "Next" appears once the home has its suggestions. The list opened after it must use those,
  // since only one request is expected in all.
  await home.button('Next').waitFor();
  await openRoute(page, { navigator: 'HomeStackNavigations', screen: 'SuggestedActionScreen' });
  const options = home.button('Options');
  await expect(options).toHaveCount(7);
  expect(market.control.requestsTo('suggested_action')).toHaveLength(1);

  // The tab's name is spelled as the app shows it, and the locator depends on that spelling.
  await page.getByRole('tab', { name: 'Enquirires' }).click();
  await options.first().click();
  await home.button('Delete').click();
  await home.button('Notification deleted').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // "Delete" confirms with a message but takes no row away: all seven remain.
  await expect(options).toHaveCount(7);

  await back(page);
  await expect(home.button('Next')).toBeVisible();
});
