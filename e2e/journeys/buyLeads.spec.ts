/*
 * These Playwright journeys follow a seller through buyer leads: the lead inbox, the categories
 * and the search reached from the landing, and the ways to contact a buyer. A test signs in
 * against the marketplace fixture, drives the screens through the object that leadsPage returns,
 * and then compares the requests that the fixture recorded. Those requests pile up during a test,
 * so the checks take the last one, filter them, or clear them before the step that matters. Rules
 * added to the fixture change its replies and have to be in place before the request they are
 * meant for.
 */
import type { Page } from '@playwright/test';

import { leadChat, targets } from '../../src/navigation/targets';
import { back, choose, openRoute, scrollUntil, titled } from '../pages/common';
import { leadsPage } from '../pages/leads';
import { accounts, signIn } from '../pages/signIn';
import { expectLastHandOff, handOffs } from '../phone';
import { expect, holdResponse, queriesAt, test } from '../test';

/**
 * Returns once the first card is visible, so a caller can press buttons on a card or change a
 * filter without waiting for the list itself.
 */
async function openInbox(page: Page, mobile: string) {
  await signIn(page, mobile);
  const leads = leadsPage(page);
  await leads.open();
  await expect(leads.cards.first()).toBeVisible();
  return leads;
}

test('the lead inbox filters, pages to its total and opens a lead with a reply', async ({ page, market }) => {
  // A function, because the recorded queries grow while the page works and have to be read again
  // for each check.
  const listed = () => queriesAt(market, 'lead_list');
  const leads = await openInbox(page, accounts.paidSeller);
  // One poll object serves the whole test: each toEqual on it starts a new poll, which reads the
  // latest query until it matches or times out.
  const lastQuery = expect.poll(() => listed().at(-1));
  const firstPage = { page_no: '1', limit: '10', message_type: 'lead' };

  await leads.tab('Unread').click();
  await lastQuery.toEqual({ ...firstPage, view_status: 'UNREAD' });
  // The currency belongs to this shared part because it stays in the query after the minimum order
  // value has been taken away again.
  const local = { ...firstPage, view_status: 'UNREAD', location: 'local', currency: 'INR' };
  await leads.tab('More').click();
  await leads.text('My City').click();
  await leads.text('Above 50,000').click();
  await leads.button('Apply').click();
  await lastQuery.toEqual({ ...local, minimum_order_value: '50000' });
  // Pressing a chosen value a second time drops it. The next query loses minimum_order_value but
  // keeps the tab, the location and the currency.
  await leads.tab('More').click();
  await leads.text('Above 50,000').click();
  await leads.button('Apply').click();
  await lastQuery.toEqual(local);
  // Clear takes away the choices made under More, and the All tab takes away view_status. The
  // query is compared after both, when it must equal the plain first page again.
  await leads.tab('More').click();
  await leads.button('Clear').click();
  await leads.tab('All').click();
  await lastQuery.toEqual(firstPage);

  // Exactly two full pages, so that only the total can end the list.
  market.control.addRule({ match: { path: 'lead_list' }, merge: { data_len: 20 } });
  // Must come before the search, so that listed() starts with page 1 of the search and not with
  // the filter queries above.
  market.control.clearRequests();
  await page.getByPlaceholder('Search in Buy Trade Leads').fill('pipe');
  let stepsAfterPage2 = 0;
  // The counter starts only when a second request is recorded, since && stops before it until
  // then. The check passes on its 11th run after that, which leaves scroll steps in which a wrong
  // third request would show up in the next expectation.
  await scrollUntil(page, () => expect(listed().length > 1 && ++stepsAfterPage2 > 10).toBe(true), 1500);
  expect(listed().map(({ page_no }) => page_no)).toEqual(['1', '2']);

  // The forced total has to go before the text is emptied, so that the full list loads with its
  // real length again.
  market.control.clearRules();
  await page.getByPlaceholder('Search in Buy Trade Leads').fill('');
  await leads.tab('Responded').click();
  await expect(leads.cards).toHaveCount(3);
  await leads.button('Chat with Buyer').first().click();
  await expect(leads.text('To our main warehouse. What is your rate?')).toBeVisible();
});

test('a paid seller replies on WhatsApp after the check', async ({ page }) => {
  const leads = await openInbox(page, accounts.paidSeller);
  await leads.button('Reply on WhatsApp').first().click();
  // The link needs the country code 91 before the digits, and a text that begins with "Hello" and
  // an encoded space.
  await expectLastHandOff(page).toMatch(/^https:\/\/wa\.me\/91\d+\?text=Hello%20/);
});

test('a lead that is not covered offers the plans', async ({ page, market }) => {
  // Keeps the balance requests that name a lead, so a general balance request does not disturb the
  // comparison.
  const checks = () => queriesAt(market, 'buylead_balance').filter(query => query.lead_id);
  const leads = await openInbox(page, accounts.freeSeller);
  await leads.button('Reply on WhatsApp').first().click();
  await leads.button('CANCEL').click();
  await leads.button('Chat with Buyer').first().click();
  await expect(leads.prompt).toBeVisible();
  const lead_id = checks()[0].lead_id!;
  // The WhatsApp button asks with isGlobal and the chat button asks without it. Both must name the
  // same lead, and the empty hand-offs show that WhatsApp was not opened before the plan was
  // checked.
  expect(checks()).toEqual([{ lead_id, isGlobal: 'true' }, { lead_id }]);
  expect(await handOffs(page)).toEqual([]);

  await leads.button('BUY NOW').click();
  await expect(titled(page, 'Choose Your Plan')).toBeVisible();
  await back(page);

  // Going straight to the chat's route must meet the same prompt as the button did, without
  // lead_header being requested. Cancelling then leads to the inbox.
  await openRoute(page, leadChat(lead_id));
  await expect(leads.prompt).toBeVisible();
  expect(market.control.requestsTo('lead_header')).toEqual([]);
  await leads.button('CANCEL').click();
  await expect(leads.cards.first()).toBeVisible();
});

test('from the landing through a category to a buyer', async ({ page, market }) => {
  const sent = market.control.requestsTo;
  const checks = () => sent('buylead_balance').filter(({ query }) => query.lead_id);
  await signIn(page, accounts.paidSeller);
  await openRoute(page, targets.buyLeadsLanding);
  const leads = leadsPage(page);
  await leads.button('Building & Construction').click();
  await leads.button(/^Steel Pipes\(\d+\)$/).click();
  await expect(titled(page, 'Steel Pipes')).toBeVisible();
  await leads.button('VIEW DETAILS').first().click();

  // The name, address and number are masked until the second VIEW DETAILS, the one on the lead's
  // own screen.
  for (const masked of ['Snxxxxxx', 'PaXXXXXXXX', '+91XXXXXXXX']) await expect(leads.text(masked)).toBeVisible();
  await leads.button('VIEW DETAILS').click();
  await expect(leads.text('Sneha Patil')).toBeVisible();
  await leads.button('HIDE DETAILS').click();
  await expect(leads.text('Snxxxxxx')).toBeVisible();
  // The array must match in length too, so showing and hiding the details may cause one balance
  // check in total.
  expect(checks()).toMatchObject([{ query: { isGlobal: 'true' } }]);

  await leads.button('CONTACT BUYER').click();
  const offer = page.getByPlaceholder('Describe product / service you offer');
  // The length rule counts characters: 49 are refused with the message and 50 are accepted,
  // although both texts are a single word. The button stays disabled until the checkbox is ticked,
  // so that has to happen before the length can be tested.
  await offer.fill('x'.repeat(49));
  await expect(leads.button('SEND DETAILS NOW')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await leads.button('SEND DETAILS NOW').click();
  await expect(leads.text('Please Describe product/min char 50 word')).toBeVisible();
  await offer.fill('x'.repeat(50));
  // Holds back the reply until respond() is called. In between, the button must be disabled and
  // the thanks must not show yet.
  const respond = holdResponse(market, { match: { path: 'buylead_popup' } });
  await leads.button('SEND DETAILS NOW').click();
  await expect(leads.button(/SEND DETAILS NOW/)).toBeDisabled();
  await expect(leads.text('Thank You!')).toBeHidden();
  respond();
  await expect(leads.text('Thank You!')).toBeVisible();
  // Exactly one post is expected, so the attempt with 49 characters must not have sent anything.
  expect(sent('buylead_popup')).toMatchObject([
    { body: { message: 'x'.repeat(50), mobile: `+91${accounts.paidSeller}` } },
  ]);
  await leads.button('Close').click();

  // The list reloads its own leads, and the next one's buyer has the app.
  market.control.clearRequests();
  market.control.addRule({ match: { path: 'check_app' }, merge: { data: { app_exists: '1' } } });
  await back(page);
  await leads.button('VIEW DETAILS').nth(1).click();
  // The first listing request after the clearing must ask for page 1 again, which shows that the
  // return reloads the list.
  expect(sent('category_buylead_listing')[0].query).toEqual({ category_id: '301', limit: '10', page: '1' });
  await expect(leads.text('Dexxxxxx')).toBeVisible();
  await leads.button('CONTACT BUYER').click();
  // With app_exists set to 1, the same button leads to a lead_header request, where the earlier
  // buyer got the form.
  await expect.poll(() => sent('lead_header')).toHaveLength(1);
});

test('a search from the landing narrows by country, age and city, and survives a visit to a lead', async ({
  page,
  market,
}) => {
  const searches = () => queriesAt(market, 'buylead_search');
  await signIn(page, accounts.paidSeller);
  await openRoute(page, targets.buyLeadsLanding);
  const leads = leadsPage(page);
  await leads.keyword.fill('pipe');
  await page.getByRole('combobox', { name: 'Country' }).click();
  await page.getByPlaceholder('search', { exact: true }).fill('ind');
  await page.getByRole('option', { name: 'India', exact: true }).click();
  await choose(page, page.getByRole('combobox', { name: 'Last Days' }), '6 month');
  await leads.button('Search').click();

  // The pattern is anchored at the start only, so the label may go on after the city's name.
  await page.getByRole('radio', { name: /^Pune/ }).click();
  await expect(leads.cards).toHaveCount(3);
  await leads.button('VIEW DETAILS').first().click();
  await expect(leads.text('Buyer Details')).toBeVisible();
  await back(page);
  await expect(leads.cards).toHaveCount(3);
  const search = { keyword: 'pipe', country: 'IN', duration: '180' };
  // Three searches are expected: the plain one, the one narrowed to Pune, and the same again after
  // the visit to the lead. The choices arrive as codes: India as IN and 6 month as 180.
  await expect.poll(searches).toEqual([search, { ...search, city: 'Pune' }, { ...search, city: 'Pune' }]);
});
