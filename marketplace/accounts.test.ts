/*
 * Exercises the marketplace server from outside, through its JSON API and its HTML pages, and
 * checks that what one endpoint shows agrees with what another has changed. `as` takes a phone
 * number and gives a function that calls the API as that user. Where a response alone can't settle
 * a point, a test reads `market.world`, the server's own state. That state is shared and the tests
 * change it, so it is reset before each of them and no test builds on an earlier one.
 */
import { beforeEach, expect, test } from '@jest/globals';

import { plans } from '../src/constants/plans';
import { as, buyer, callApi, freeSeller, market, seller, signIn } from '../test/market';

const newSeller = '+919000000004';
const newNumber = '+918888888888';

// The reset also empties the request log and the response rules, so neither payments nor altered
// responses leak into the next test.
beforeEach(() => market.control.reset());

const texts = (rows: { msg_data: string }[]) => rows.map(({ msg_data }) => msg_data).join('\n');
const titles = (rows: { product_name: string }[]) => rows.map(({ product_name }) => product_name);

/**
 * `init` is spread last, so headers passed in it would replace the `Accept` header instead of
 * adding to it.
 */
const pageOf = async (path: string, init?: RequestInit) =>
  (await fetch(`http://127.0.0.1:${market.port}/${path}`, { headers: { Accept: 'text/html' }, ...init })).text();

/** The app's payment page for a plan. */
const paymentPath = (userid: unknown, { planRupess, proposalId }: (typeof plans)[number]) =>
  `ov-payments/online-payment-action-app.html?${new URLSearchParams({
    userid: String(userid),
    amount: planRupess,
    currency: '"><img>',
    proposal_id: proposalId,
  })}`;

/** Presses the page's only button, `times` times. */
async function pay(userid: unknown, plan = plans[0], times = 1) {
  const path = paymentPath(userid, plan);
  const page = await pageOf(path);
  const form = new FormData();
  // The hidden fields are copied into the form as a browser would do it. The pattern needs the
  // attributes in exactly this order and values made of word characters; a field written otherwise
  // would be left out.
  for (const [, name, value] of page.matchAll(/<input type="hidden" name="(\w+)" value="(\w+)">/g)) {
    form.append(name, value);
  }
  // Each press sends the same form again, like an impatient double tap.
  for (let press = 0; press < times; press++) await pageOf(path, { method: 'POST', body: form });
  // This is the page as it was before the payment.
  return page;
}

test('a logout revokes the refresh token of its session only', async () => {
  // Two sign-ins of one user give two sessions, so the second shows whether the logout reached too
  // far.
  const [ended, other] = [await signIn(seller), await signIn(seller)];
  const refresh = ({ refresh_token, access_token }: Record<string, string>) =>
    callApi('app_login_api/refresh_token', { refresh_token }, access_token);
  // No body is passed, so the access token is what tells the server which session ends.
  await callApi('app_login_api/logout', undefined, ended.access_token);
  expect(await refresh(ended)).toMatchObject({ status_code: 401 });
  expect(await refresh(other)).toMatchObject({ status_code: 200 });
});

test('a payment makes the seller paid, with one order, and opens as many leads as the plan has', async () => {
  const user = await as(freeSeller);
  const { userid } = (await user('app_login_api/get_profile')).data;
  // Asking for the balance with a `lead_id` also opens that lead if the balance allows it, so this
  // call changes state.
  const opens = async (lead_id: number) =>
    (await user(`profile/buylead_balance?lead_id=${lead_id}`)).data.is_lead_purchased;
  const balance = async () => (await user('profile/buylead_balance')).data.total_sum;
  const { leads, conversations } = market.world;
  // Leads that already have a conversation are skipped, which leaves three that nobody has
  // answered yet.
  const [first, second, third] = leads
    .map(({ lead_id }) => lead_id)
    .filter(id => !conversations.some(({ lead_id }) => lead_id === id));
  // Array elements are awaited from left to right, so the balance is read after the attempt:
  // without a plan the lead stays closed and the balance stays 0.
  expect([await opens(first), await balance()]).toEqual([false, 0]);

  const page = await pay(userid, plans[0], 2);
  expect(page).toMatch(/<button[^>]*>Pay<\/button>/);
  // `paymentPath` puts markup into the currency, which must not reach the page as a tag.
  expect(page).not.toContain('<img>');
  expect((await user('app_login_api/get_profile')).data.ifpaid).toBe(true);
  // `toMatchObject` compares the length of arrays too, so the two presses must have left a single
  // order.
  expect(market.world.orders[userid]).toMatchObject([
    { amount: '199.00', order_status: 'Success', merchant_param5: '334' },
  ]);
  expect(await balance()).toBe(2);

  // Opening the same lead twice costs one unit: 2 becomes 1, not 0.
  expect([await opens(first), await opens(first), await balance()]).toEqual([true, true, 1]);
  // The second lead takes the last unit, so the third is refused and the balance stops at 0.
  expect([await opens(second), await opens(third), await balance()]).toEqual([true, false, 0]);
});

test.each([
  ['an unknown user', { userid: '0' }],
  ['a price that no plan has', { amount: '1' }],
])('%s cannot pay', async (_, change) => {
  // 1002 is the free seller's `userid`, as `newAccount(2)` gives it.
  const path = paymentPath(1002, plans[0]);
  // `change` comes last and replaces one parameter, so the others stay valid and can't be the
  // reason for the refusal.
  const query = new URLSearchParams({ ...Object.fromEntries(new URLSearchParams(path.split('?')[1])), ...change });
  const url = `${path.split('?')[0]}?${query}`;
  expect(await pageOf(url)).not.toContain('<button');
  // The form is also posted without a button to press, because hiding the button alone wouldn't
  // stop a direct request.
  await pageOf(url, { method: 'POST', body: new FormData() });
  expect(market.world.accounts.find(({ userid }) => userid === 1002)?.ifpaid).toBe(false);
});

test("the banner's plan is one of the plans, and the offers page lists them all", async () => {
  const { package_name, price } = (await (await as(freeSeller))('profile/homescreen_banner')).data;
  // The banner's name is upper-cased before the comparison, so its own capitals don't matter, but
  // it must end in the word "plan".
  const plan = plans.find(({ planName }) => `${planName} PLAN` === package_name.toUpperCase());
  expect(plan?.planRupess).toBe(price);
  const page = await pageOf('special-offers.html');
  for (const { planRupess } of plans) expect(page).toContain(`₹ ${planRupess}`);
});

test.each([seller, freeSeller, newSeller, newNumber])("the seller page of %s has the profile's own data", async who => {
  const user = await as(who);
  const page = async () => {
    const profile = (await user('app_login_api/get_profile')).data;
    return { profile, shown: (await user(`restapi/v2/seller_details/?profile_id=${profile.profile_id}`)).data };
  };
  const { profile, shown } = await page();
  expect(shown.gst_no).toBe(profile.gst_no);
  // The seller page gives these flags as numbers and the profile as booleans, so both sides are
  // compared as booleans.
  expect([Boolean(shown.ifmanu), Boolean(shown.ifexporter)]).toEqual([profile.ifmanu, profile.ifexporter]);
  expect(Boolean(shown.about_us)).toBe([seller, freeSeller].includes(who));

  await user('profile/update_profile', { gst_no: '08ABCDE1234F1Z5', ifmanu: true, city: '' });
  const { shown: changed } = await page();
  expect(changed).toMatchObject({ gst_no: '08ABCDE1234F1Z5', ifmanu: 1 });
  // An empty city must not leave a gap in the description: two spaces after "from" would show that
  // the blank was filled in.
  expect(changed.about_us).not.toContain('from  ');
});

const fromSteel = /steel|pipe/i;
const aboutTextiles = /towel|bed|curtain|pillow/i;

// Each row holds a seller, the patterns that their notices must match, and the patterns that
// neither notices nor suggestions may match. The first pattern of the last list has to be the
// other trade's, because the check of the leads uses it.
test.each([
  [seller, [fromSteel, /keywords are switched off/, /unread/], [aboutTextiles, /GST/, /complete/i]],
  [freeSeller, [aboutTextiles, /unread/], [fromSteel, /GST/, /switched off/, /complete/i, /Kapoor|your call/]],
  [newSeller, [/GST/, /complete/i], [fromSteel, aboutTextiles, /unread/, /your product/i, /keyword/, /your call/]],
])('notifications, suggestions and leads of %s follow from their own data', async (who, expected, others) => {
  const user = await as(who);
  const notices = texts((await user('mov/app_notification_record_list_v2?per_page=50&page_no=1')).data);
  const suggestions = texts((await user('profile/suggested_action')).data);
  const keywords: { status: string }[] = (await user('restapi/manage_keyword')).data;
  // This works both ways: a disabled keyword must be announced, and without one the notice must be
  // absent.
  expect(notices.includes('switched off')).toBe(keywords.some(({ status }) => status === 'disable'));
  for (const pattern of expected) expect(notices).toMatch(pattern);
  for (const pattern of others) for (const text of [notices, suggestions]) expect(text).not.toMatch(pattern);

  const leads = titles((await user('lead_list?limit=100')).data);
  // Only neighbours are compared, so a title may come back further down. The last title is
  // compared with undefined and never counts as repeated.
  const repeated = leads.filter((title, index) => title === leads[index + 1]);
  expect(repeated).toEqual([]);
  if (who !== newSeller) expect(leads.every(title => !others[0].test(title))).toBe(true);
});

test.each([seller, freeSeller])('%s has read the leads that they have answered', async who => {
  const leads: Record<string, unknown>[] = (await (await as(who))('lead_list?limit=100')).data;
  const answered = leads.filter(({ contacted_sender_id }) => contacted_sender_id);
  expect(answered.map(({ view_status }) => view_status)).toEqual(answered.map(() => 'READ'));
  // Without this the comparison above would also pass for an empty list.
  expect(answered.length).toBeGreaterThan(0);
});

test('a requirement that was just posted reaches every seller', async () => {
  await (
    await as(buyer)
  )('restapi/post_requirement', { product_name: 'Basmati rice', quantity: '40', unit: 'Ton' });
  // The post has to come first in each list, whatever the seller's trade.
  for (const who of [seller, freeSeller, newSeller]) {
    expect(titles((await (await as(who))('lead_list?limit=2')).data)[0]).toBe('Basmati rice');
  }
});

test("the catalogue report starts with the seller's own order", async () => {
  const completed = async (who: string) => {
    const [report] = (await (await as(who))('housekeeping/odd/app_catalog_progress_report.html')).data;
    return Object.keys(report).filter(stage => report[stage].status === 'completed');
  };
  expect(await completed(seller)).toHaveLength(6);
  expect([await completed(freeSeller), await completed(newSeller)]).toEqual([[], []]);
  // This pays for the free seller, whose report had no completed stage until now.
  await pay(1002);
  expect(await completed(freeSeller)).toEqual(['invoice_data', 'verification_date_time', 'mattersheet_data']);
});

test('only products without a photo ask for one', async () => {
  const user = await as(freeSeller);
  const asked = async (): Promise<number[]> =>
    (await user('profile/product_details?limit=4')).data.map(
      ({ featured_product_id }: { featured_product_id: number }) => featured_product_id,
    );
  const ids = await asked();
  expect(ids.length).toBeGreaterThan(1);
  // The expected list has one empty string per id, so the check also fails if an id is missing
  // from the world's products.
  expect(market.world.products.filter(({ id }) => ids.includes(id)).map(({ image }) => image)).toEqual(
    ids.map(() => ''),
  );

  const form = new FormData();
  form.append('product_id', String(ids[0]));
  form.append('image', new File(['photo'], 'photo.png', { type: 'image/png' }));
  await user('profile/upload_product', form);
  // The remaining ids keep their order. This holds while no more than four products lack a photo;
  // with a fifth, the limit of 4 would let it move up into the list.
  expect(await asked()).toEqual(ids.slice(1));

  // The new product is sent without a photo, so it has to join the list.
  const { product_id } = (await user('restapi/sell_on_ov', { prod_name: 'Beach Towel' })).data;
  expect(await asked()).toContain(product_id);
});

test("a buyer's conversations are ordered by their last message", async () => {
  const user = await as(buyer);
  const list = async () => (await user('restapi/message_listiing_api_new?limit=50')).data;
  const times = (await list()).map(({ generated_epoch }: { generated_epoch: number }) => generated_epoch);
  // The copy matters: `sort` works in place, and sorting `times` itself would compare the array
  // with itself.
  expect(times).toEqual([...times].sort((one, other) => other - one));

  const { rfi_id } = (await list()).find(({ type }: { type: string }) => type === 'INQUIRY');
  const last = (await list()).at(-1);
  // The last conversation must not be the first inquiry in the list, so that the message goes to
  // another one.
  expect(last.rfi_id).not.toBe(rfi_id);
  // Writing to the conversation at the bottom must bring it to the top.
  await user('post_rfi_message/', { rfi_id: last.rfi_id, msg: 'Any news?' });
  expect((await list())[0]).toMatchObject({ rfi_id: last.rfi_id, message: 'Any news?' });
});

test("nobody's wishlist or viewed products are their own", async () => {
  const user = await as(seller);
  const { profile_id } = (await user('app_login_api/get_profile')).data;
  const saved = (await user('restapi/get_wishlist?details_type=1')).data;
  const viewed = (await user('get_recent_products_by_id/', {})).data.products;
  const sellers = [...saved, ...viewed].map(({ product_data }) => product_data.profile_id);
  // Enough products must be there for the next check to mean something.
  expect(sellers.length).toBeGreaterThan(3);
  expect(sellers).not.toContain(profile_id);
});
