/*
 * Runs the home screen against the mock market: the order of its sections, the requests it sends,
 * its scroll position after a return, the bell and a pressed push. Each test signs in first, and
 * whatever must affect the first load, such as rules, seeded storage or a response listener, is
 * set up before that. Results are read both from the page and from the requests that the market
 * recorded.
 */
import { inquiryAbout } from '../pages/chat';
import { back, coachMark, titled } from '../pages/common';
import { homePage } from '../pages/home';
import { accounts, firstRender, signIn } from '../pages/signIn';
import { phone, stored } from '../phone';
import { bodiesAt, expect, queriesAt, test } from '../test';

const notificationsTitle = /^Notifications?$/;
const inquiriesTitle = /Received Inquiries|Enquire List/;

/**
 * Listed in the order they appear on the page. The first two are also the ones that remain when
 * the services return no data, which the last test relies on through slice(0, 2).
 */
const sections = [
  'Hi, Kavita Rao',
  'Summer-Ready Deals.Verified Suppliers.Just a Click Away.',
  'Top Categories',
  'OV Trusted',
  'New on Orvanta',
  'Recommended on Orvanta',
  'Recently Viewed Products',
  'Featured Products',
];

test('a buyer browses the home, opens a product and returns to the same scroll position', async ({ page, market }) => {
  // Returns the counts in a fixed order: banners, trusted sellers, top categories. It is a
  // function so that the poll after the return reads fresh numbers.
  const requestCounts = () =>
    ['get-app-banners', 'trusted_seller', 'get_top_category'].map(path => market.control.requestsTo(path).length);
  // Started before signIn and awaited much later, because the response can arrive while signing in
  // and a listener added afterwards would miss it.
  const arrivals = page.waitForResponse(/new_arrival_products/, firstRender);
  await signIn(page);
  const home = homePage(page);
  await expect(home.products('Featured Products')).toHaveCount(12);
  const headings = await home.headings.allTextContents();
  // Unknown headings are filtered out first, so additional ones do no harm, while a missing,
  // repeated or misplaced section still fails.
  expect(headings.filter(heading => sections.includes(heading))).toEqual(sections);
  await expect(home.products('OV Trusted')).toHaveCount(10);
  await expect(home.products('OV Trusted').getByLabel('Trusted')).toHaveCount(10);
  await expect(home.products('New on Orvanta').getByLabel('Trusted')).toHaveCount(0);
  await expect(home.viewAll('Featured Products')).toHaveCount(0);
  expect(requestCounts()).toEqual([1, 1, 1]);
  expect(market.control.requestsTo('trusted_seller')[0].headers).toMatchObject({
    'content-type': 'application/json',
    'x-authorization': expect.any(String),
  });

  const product = home.products('New on Orvanta').first();
  await product.scrollIntoViewIfNeeded();
  const offset = await home.scrollOffset();
  // Makes the comparison after the return meaningful: a home that jumped back to the top would
  // have offset 0, which must differ from the saved value.
  expect(offset).toBeGreaterThan(300);
  await product.click();
  // The first card of the rail has to match the first record of the response, so the id and source
  // expected in the detail request come from there.
  const { product_id, source } = (await (await arrivals).json()).data[0].product_data;
  await expect
    .poll(() => queriesAt(market, 'product_detail_page')[0])
    .toMatchObject({ product_id: String(product_id), source });
  await back(page);
  await expect(home.search).toBeVisible();
  expect(await home.scrollOffset()).toBe(offset);
  // Coming back asks for the trusted sellers once more and leaves the other two alone, so [1, 1,
  // 1] becomes [1, 2, 1].
  await expect.poll(requestCounts).toEqual([1, 2, 1]);
});

test("the bell's coach mark is shown once per user", async ({ page }) => {
  await page.addInitScript(() => {
    // An init script runs again on each page load. Seeding an empty storage alone keeps a later
    // load from overwriting what the app has saved since.
    if (!localStorage.length) {
      localStorage.setItem('@seen_learning_modals', '{"7":{"LearningNotificationModal":true}}');
      // The stored 12 is displayed as "10+".
      localStorage.setItem('@notificationCount', '12');
    }
  });
  await signIn(page);
  const { bell } = homePage(page);
  await expect(page.getByText('10+')).toBeVisible();
  await bell.click();
  await expect(page.getByText('Get instant alerts')).toBeVisible();
  await coachMark(page, 'Notifications').click();
  await expect(titled(page, notificationsTitle)).toBeVisible();

  await back(page);
  await expect(page.getByText('10+')).toBeHidden();
  // The second press has to lead straight to the notifications, with no coach mark to press in
  // between.
  await bell.click();
  await expect(titled(page, notificationsTitle)).toBeVisible();
});

test('a notification pressed outside the app opens the inquiry above the list and the home', async ({
  page,
  market,
}) => {
  await signIn(page);
  const { search } = homePage(page);
  const rfi_id = String(inquiryAbout(market, 'Cotton Bed Sheet', accounts.buyer).rfi_id);
  await phone(page, 'push', 'pressInBackground', {
    notification_type: 'NEW_INQUIRY',
    notification_id: '5',
    rfi_id,
  });
  // The inquiry lies on top of two more screens, so both are hidden now and the two steps back
  // below uncover first the list and then the home.
  await expect(search).toBeHidden();
  await expect(titled(page, inquiriesTitle)).toBeHidden();
  await expect
    .poll(() => bodiesAt(market, 'notification_mark_read')[0])
    .toMatchObject({ notification_id: '5', rfi_id, read_source: 'Push Notification' });
  await back(page);
  await expect(titled(page, inquiriesTitle)).toBeVisible();
  await back(page);
  await expect(search).toBeVisible();
  expect(await stored(page, '@notificationCount')).toBe('0');
});

test('empty responses cause no request loop', async ({ page, market }) => {
  // The body reports success with an empty list and also sets forced_logout, yet the home is still
  // expected to appear.
  const nothing = { body: { status_code: 200, msg: '', data: [], forced_logout: true } };
  const paths = ['get-app-banners', 'catalog', 'product', 'get_top_category'];
  for (const path of paths) market.control.addRule({ match: { path }, response: nothing });
  market.control.addRule({ match: { path: 'get_profile' }, merge: { data: { ifpaid: true } } });
  await signIn(page);
  const home = homePage(page);
  await expect(home.search).toBeVisible();
  // The absence of further requests cannot be waited for, so the test lets a fixed time pass
  // before it counts.
  await page.waitForTimeout(5000); // time for a loop to show
  const requests = market.control.requests.map(({ path }) => path);
  expect(requests.length).toBeLessThan(25);
  expect(requests.filter(path => path.includes('get-app-banners'))).toHaveLength(1);
  const headings = await home.headings.filter({ visible: true }).allTextContents();
  expect(headings.filter(heading => sections.includes(heading))).toEqual(sections.slice(0, 2));
});
