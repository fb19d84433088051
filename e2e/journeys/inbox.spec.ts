/*
 * Exercises a paid seller's inbox and the call lists reached from the drawer. Search text, tab and
 * filter should end up in the query of the list request, so the tests compare recorded queries
 * exactly and clear the record when they need to prove that a step sent nothing. Rules on the
 * market hold or drop the list response to bring out the loading and retry states. The call lists
 * are the opposite case: their search works without a request.
 */
import { back, button, closeNewTabs, expectRoute, scrollUntil, shown, tab, titled } from '../pages/common';
import { openFromDrawer } from '../pages/drawer';
import { inboxPage } from '../pages/inbox';
import { accounts, signIn } from '../pages/signIn';
import { expectHandOffs } from '../phone';
import { expect, holdResponse, queriesAt, test } from '../test';

const listPath = 'rfi_list';
/**
 * Strings, because the values are compared with those read from a query string.
 */
const firstPage = { page_no: '1', limit: '10' };

test.beforeEach(({ page }) => signIn(page, accounts.paidSeller));

test('search text, tab and filter reach the service', async ({ page, market }) => {
  const inbox = inboxPage(page);
  // Each call starts a new poll on the newest query. Earlier requests do not matter, and a request
  // that is still to come is waited for.
  const lastQuery = () => expect.poll(() => queriesAt(market, listPath).at(-1));
  await inbox.open();
  await expect(inbox.whatsappButtons.first()).toBeVisible();
  await expect(button(page, 'Back')).toHaveCount(0);

  // The ampersand would split the query into two parameters if it were sent unescaped, so the term
  // must arrive whole.
  await inbox.search.fill('GI & MS');
  await expect(titled(page, 'No Inquiries Received')).toBeVisible();
  await lastQuery().toEqual({ ...firstPage, search_term: 'GI & MS' });

  await inbox.search.fill('pipe');
  await tab(page, 'Unread').click();
  const unread = { ...firstPage, search_term: 'pipe', read_unread: 'UNREAD' };
  await lastQuery().toEqual(unread);
  await expect(inbox.whatsappButtons.first()).toBeVisible();

  // Cleared before the radio is pressed, so the empty list two steps later shows that choosing a
  // filter sends nothing until "Apply".
  market.control.clearRequests();
  await tab(page, 'More').click();
  await page.getByRole('radio', { name: 'My City' }).click();
  expect(queriesAt(market, listPath)).toEqual([]);
  await page.getByRole('button', { name: 'Apply' }).click();
  await lastQuery().toEqual({ ...unread, location: 'local' });
  await expect(tab(page, 'Unread')).toHaveAttribute('aria-selected', 'true');

  await tab(page, 'More').click();
  await page.getByRole('button', { name: 'Clear' }).click();
  // Clearing the filter drops location alone; the search text and the unread tab stay in the
  // query.
  await lastQuery().toEqual(unread);
  await expect(inbox.search).toHaveValue('pipe');
});

test('a row calls, replies on WhatsApp and opens its chat; back reloads the same list', async ({ page, market }) => {
  const inbox = inboxPage(page);
  closeNewTabs(page);
  await inbox.open();
  await tab(page, 'Unread').click();
  await inbox.search.fill('Qureshi');
  // Waiting for one match also makes the press further down unambiguous, since a click on a
  // locator with several matches throws.
  await expect(inbox.whatsappButtons).toHaveCount(1);
  await shown(page.getByRole('button', { name: 'Call Imran Qureshi' })).click();
  await inbox.whatsappButtons.click();
  await expectHandOffs(page).toMatchObject([
    { detail: 'tel:+919000000101' },
    { detail: expect.stringMatching(/^https:\/\/wa\.me\/919000000101\?text=\S*Imran\S*GI%20Round%20Pipe/) },
  ]);

  await button(page, /^Imran Qureshi Qureshi Constructions/).click();
  // The product name and quantity together pick the conversation, and its rfi_id is then expected
  // in the route. If nothing matched, the destructuring would throw.
  const { rfi_id } = market.world.conversations.find(
    ({ product, quantity }) => product.name === 'GI Round Pipe' && quantity === '6 Ton',
  )!;
  await expectRoute(page, 'NewChatScreen', { rfId: rfi_id });

  market.control.clearRequests();
  // Held back so that the progress bar is sure to be on screen when it is checked; a quick answer
  // could remove it first. respond lets the response through.
  const respond = holdResponse(market, { match: { path: listPath } });
  await back(page);
  await expect(inbox.search).toHaveValue('Qureshi');
  await expect(shown(page.getByRole('progressbar'))).toBeVisible();
  respond();
  await expect(shown(page.getByRole('progressbar'))).toHaveCount(0);
  // The record was cleared before going back, so this also proves that the return sends a single
  // request, with search and tab intact.
  expect(queriesAt(market, listPath)).toEqual([{ ...firstPage, search_term: 'Qureshi', read_unread: 'UNREAD' }]);
});

test('without a response the inbox offers "Retry" and keeps the search', async ({ page, market }) => {
  const inbox = inboxPage(page);
  await inbox.open();
  // Added after the inbox is open, so the first list loads normally and the failure hits the
  // search. The rule has to be cleared before "Retry", or the second attempt would be dropped too.
  market.control.addRule({ match: { path: listPath }, drop: true });
  await inbox.search.fill('pipe');
  const retry = button(page, 'Retry');
  await expect(retry).toBeVisible();

  market.control.clearRules();
  await retry.click();
  await expect(inbox.whatsappButtons.first()).toBeVisible();
  await expect(inbox.search).toHaveValue('pipe');
  expect(queriesAt(market, listPath).at(-1)).toEqual({ ...firstPage, search_term: 'pipe' });
});

// Each entry holds the drawer title, the empty-state heading and the request path. Two of the
// screens share show_call_log.
for (const [title, emptyState, path] of [
  ['Call Alerts', 'No Results Found', 'missed_call'],
  ['Call Log', 'No Call Logs Found', 'show_call_log'],
  ['Contact Book', 'Your Contact List is Empty', 'show_call_log'],
]) {
  test(`the drawer opens "${title}", whose search sends no request`, async ({ page, market }) => {
    await openFromDrawer(page, 'Leads & Inquiries', title);
    await expect(titled(page, title)).toBeVisible();
    if (title === 'Call Alerts') {
      await tab(page, 'Received').click();
      // The first page barely fills the screen, so the second may load by itself at any time: load it first.
      const pages = ['1', '2'].map(page_no => ({ ...firstPage, page_no, filter: 'received' }));
      // The last two queries are enough: requests sent before the tab was chosen lack the filter
      // and are left out.
      await scrollUntil(page, () => expect(queriesAt(market, path).slice(-2)).toEqual(pages));
    }
    const row = shown(page.getByRole('button', { name: 'Call Lakshmi Nair' })).first();
    await expect(row).toBeVisible();

    market.control.clearRequests();
    const search = page.getByPlaceholder(`Search in ${title}`);
    await search.fill('nobody');
    await expect(titled(page, emptyState)).toBeVisible();
    // Checked once the empty state is visible, when the search has already taken effect. A check
    // right after typing could pass too early.
    expect(queriesAt(market, path)).toEqual([]);
    await search.clear();
    await expect(row).toBeVisible();
  });
}
