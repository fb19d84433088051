/*
 * Counts rows of the inbox and the call log that render again although a user sees no change in
 * them, and weighs the work of late inbox pages. The seller's conversations are enlarged before
 * the sign-in, then one page is led through the filter sheet, paging and the call log in turn, so
 * each step starts from the state the step before it left.
 */
import { openRoute, tab } from '../../e2e/pages/common';
import { inboxPage } from '../../e2e/pages/inbox';
import { accounts } from '../../e2e/pages/signIn';
import type { World } from '../../marketplace/model/world';
import { countRerenders, markMounted } from '../measure';
import { latePagesWork, pager, signedInPage, type Suite } from '../suite';

const callButton = '[aria-label^="Call "]';

/** Gives the paid seller 300 inquiries. */
function enlarge({ accounts: [paidSeller], conversations }: World) {
  // Conversations with a lead_id do not count towards the 300. With 40 others, count runs from 40
  // to 299: the first copy is of received[40 % 40], the first conversation, under rfi_id 1000040,
  // so the copies get distinct ids.
  const received = conversations.filter(({ seller, lead_id }) => seller === paidSeller.userid && !lead_id);
  for (let count = received.length; count < 300; count++)
    conversations.push({ ...received[count % received.length], rfi_id: 1e6 + count });
}

export default (async bench => {
  enlarge(bench.marketplace.world);
  const page = await signedInPage(bench, accounts.paidSeller);
  const inbox = inboxPage(page);
  await inbox.open();
  await inbox.whatsappButtons.nth(9).waitFor();

  const bySheet = await countRerenders(page, callButton, async () => {
    await tab(page, 'More').click();
    await page.getByRole('radio', { name: 'My City' }).click();
  });
  await page.getByRole('button', { name: 'Close' }).click();
  // The sheet has to be gone before the inbox behind it is scrolled.
  await page.getByRole('dialog').waitFor({ state: 'hidden' });

  // Only the first ten rows are watched: those of the next page are new.
  const scrollToPage = pager(page, 'rfi_list');
  const held = await markMounted(page, callButton);
  const byNextPage = await countRerenders(page, held, () => scrollToPage(2));

  const latePages = await latePagesWork(page, scrollToPage);

  await openRoute(page, { navigator: 'ProductStackNavigations', screen: 'CallLogsScreen' });
  const search = page.getByPlaceholder('Search in Call Log');
  await page.getByText('Last call').first().waitFor();
  const bySearch = await countRerenders(page, callButton, () => search.press('h'));

  return [
    ['Held inquiry rows re-rendered by the next page', String(byNextPage), '0'],
    ['Inquiry rows re-rendered by the filter sheet and a pick in it', String(bySheet), '0'],
    ['Work for inbox pages 28 to 30', latePages, '1.2 times'],
    ['Call log rows re-rendered by a letter in the search', String(bySearch), '0'],
  ];
}) satisfies Suite;
