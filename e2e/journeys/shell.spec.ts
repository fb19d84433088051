/*
 * Exercises what surrounds the individual screens: tabs, coach marks, the services sheet, the
 * drawer, back navigation, links, and behaviour when the network, the service or stored data
 * fails. Most tests start from a signed-in home page and return to it, which shows that the app is
 * still usable. A reload stands for an app restart, so state that should last, or should be lost,
 * is checked across one.
 */
import { back, coachMark, text, titled } from '../pages/common';
import { drawer, exploreAsBuyer } from '../pages/drawer';
import { homePage } from '../pages/home';
import { searchPage } from '../pages/search';
import { accounts, homeTab, signIn } from '../pages/signIn';
import { expect, queriesAt, test } from '../test';

test('a tab shows its coach mark before it first opens', async ({ page }) => {
  await signIn(page);
  const mark = coachMark(page, 'Keep a Track of Your Conversations');
  await homeTab(page, 'Message').click();
  await expect(mark).toBeVisible();
  // A click elsewhere on the page must not dismiss the mark. It goes away when the mark itself is
  // clicked.
  await page.mouse.click(180, 200);
  await expect(mark).toBeVisible();
  await mark.click();
  await expect(titled(page, 'My Requirement')).toBeVisible();
  await back(page);
  await homeTab(page, 'Message').click();
  await expect(titled(page, 'My Requirement')).toBeVisible();
  // Checked after the title is visible, so the tab has opened and the mark had its chance to
  // appear.
  await expect(mark).toBeHidden();
});

test('the services sheet opens from the tab bar and navigates', async ({ page }) => {
  await signIn(page);
  const sheet = page.getByRole('dialog', { name: 'OV Services' });
  // The disabled filter makes the locator wait for an enabled button of this name.
  await page.getByRole('button', { name: 'OV Services', disabled: false }).click();
  await coachMark(page, 'OV Services Launch').click();
  await sheet.getByRole('button', { name: 'Trade Shows' }).click();
  await expect(titled(page, 'Trade Shows')).toBeVisible();
  await back(page);
  await expect(homePage(page).search).toBeVisible();
  // Going back from a service must land on the home page with the sheet closed, not reopened.
  await expect(sheet).toBeHidden();
});

test("the browser's back button goes back in the app", async ({ page }) => {
  await signIn(page);
  const home = homePage(page);
  const menu = drawer(page);
  await home.products('OV Trusted').first().click();
  await expect(page.getByRole('toolbar')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('toolbar')).toBeHidden();
  await menu.open();
  await page.goBack();
  // With the drawer open, going back closes it and stays on the home page, as the next check
  // confirms.
  await expect(menu.button('Settings')).toBeHidden();
  await expect(home.search).toBeVisible();
});

test('a seller stays in the buyer view until the app restarts', async ({ page, market }) => {
  const menu = drawer(page);
  // Checks that the named tabs are present. It does not check that others are absent.
  const expectTabs = async (...names: string[]) => {
    for (const name of names) await expect(homeTab(page, name)).toBeVisible();
  };
  await signIn(page, accounts.paidSeller);
  await menu.open();
  await expect(menu.headings).toHaveCount(6);
  await menu.button('Explore as Buyer').click();
  await expectTabs('Message', 'Category', 'Account');
  // The exact match keeps longer texts such as "Explore as Buyer" from satisfying this.
  await expect(page.getByText('Buyer', { exact: true })).toBeVisible();

  await menu.open();
  await expect(menu.headings).toHaveText(['My Orvanta Profile', 'Message', 'Settings', 'Ov Assistance']);
  await menu.button('Seller Dashboard').click();
  await expectTabs('Inquiry', 'Buy Trade Leads', 'Add Product');
  // Switching views is local to the app and must not update the profile on the service.
  expect(market.control.requestsTo('profile/update_profile')).toEqual([]);

  await exploreAsBuyer(page);
  await expectTabs('Message');
  // The restart brings back the seller's tabs although the buyer view was active, so that choice
  // is not kept.
  await page.reload();
  await expectTabs('Inquiry');
});

test('the app shows the offline page, then restarts on reconnect', async ({ page, context }) => {
  await signIn(page);
  await context.setOffline(true);
  await expect(page.getByRole('heading', { name: 'No Internet Connection' })).toBeVisible();
  await context.setOffline(false);
  await expect(homePage(page).search).toBeVisible();
});

test('a link to a search opens it with its city', async ({ page, market }) => {
  await signIn(page);
  // Each plus sign in the query decodes to a space. The title shows "steel pipe" alone, while the
  // request joins the city to it as "steel pipe in Pune".
  const link = 'https://www.orvanta.example/search?a=1&q=steel+pipe&city=Pune';
  // The init script runs before the app's own code on the next load, hence the reload below. The
  // link is passed as an argument because the function is serialised and cannot read variables of
  // this test.
  await page.addInitScript(start => Object.assign(globalThis, { phone: { launch: { link: start } } }), link);
  await page.reload();
  await expect(titled(page, 'steel pipe')).toBeVisible();
  await expect.poll(() => queriesAt(market, 'mobile_search_listing')[0]).toMatchObject({ term: 'steel pipe in Pune' });
});

test('the app stays navigable whatever the service responds with', async ({ page, market }) => {
  // Triples the timeout, as the same journey runs once for each of the five responses.
  test.slow();
  const responses = {
    nothing: { drop: true },
    'an error': { response: { http: 500, body: 'Internal Server Error' } },
    'a web page': { response: { body: '<html><body>We will be back soon</body></html>' } },
    'an empty body': { response: { body: '' } },
    'no data': { response: { body: { status_code: 200, data: null, forced_logout: true } } },
  } as const;
  await signIn(page);
  const home = homePage(page);
  const search = searchPage(page);
  const errorMessage = text(page, /Something went wrong!|No Products\/Supplier Found/);

  for (const [name, rule] of Object.entries(responses)) {
    await test.step(name, async () => {
      // The app is not reloaded between rounds, so each one must end on the home page with its
      // products still shown.
      await home.products('OV Trusted').first().waitFor();
      // Rules pile up and an earlier match wins, so the previous round's catch-all would otherwise
      // hide the new one.
      market.control.clearRules();
      // Has to come before the catch-all. It matches without changing anything, which lets these
      // requests through.
      market.control.addRule({ match: { path: 'resources/' } }); // images load normally
      market.control.addRule({ match: {}, ...rule });
      await home.products('OV Trusted').first().click();
      await expect(errorMessage).toBeVisible();
      await back(page);

      await home.search.click();
      const mark = coachMark(page, 'Search for Anything, Anywhere');
      // The mark may show on one visit and not on a later one. Waiting for either element first
      // matters because isVisible below answers at once without waiting.
      await mark.or(search.field).waitFor();
      if (await mark.isVisible()) await mark.click();
      await search.search('pipe');
      await expect(errorMessage).toBeVisible();
      await back(page);
      await expect(search.field).toBeVisible();
      await back(page);
      await expect(home.search).toBeVisible();
    });
  }

  market.control.clearRules();
  // A restart with a healthy service shows that the bad responses left nothing harmful in storage.
  await page.reload();
  await expect(home.products('OV Trusted').first()).toBeVisible();
});

test('the home recovers from corrupt persisted data', async ({ page }) => {
  await signIn(page);
  const rail = homePage(page).products('OV Trusted').first();
  await rail.waitFor();
  await page.addInitScript(() => {
    // The init script runs on every load, but session storage survives reloads. The marker limits
    // the damage to one load, so a recovery that reloads the page is not corrupted again.
    if (sessionStorage.length) return;
    sessionStorage.setItem('corrupted', 'once');
    const saved = JSON.parse(localStorage.getItem('persist:homeConfig')!);
    // The field holds JSON as a string inside the outer JSON. It still parses, but yields a string
    // where a record is expected, so the failure comes later, when the data is used.
    localStorage.setItem('persist:homeConfig', JSON.stringify({ ...saved, ovTrustedData: '["no record"]' }));
  });
  await page.reload();
  await expect(page.getByRole('alert')).toHaveText('Something went wrong!');
  await page.getByRole('button', { name: 'Go Back' }).click();
  await expect(rail).toBeVisible();
});
