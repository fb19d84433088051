/*
 * Measures the seller's buy leads on a world enlarged to more than 300 of them. It first counts
 * the cards that re-render while a letter is typed in the search form, then compares the work for
 * late and early pages of the inbox.
 */
import { openRoute } from '../../e2e/pages/common';
import { leadsPage } from '../../e2e/pages/leads';
import { accounts } from '../../e2e/pages/signIn';
import { onOfferFor } from '../../marketplace/model/leads';
import type { World } from '../../marketplace/model/world';
import { leadSearch, targets } from '../../src/navigation/targets';
import { countRerenders } from '../measure';
import { latePagesWork, pager, signedInPage, type Suite } from '../suite';

const card = '[role="listitem"]';

/** More than 300 leads for the seller's inbox. */
function enlarge(world: World) {
  const originals = onOfferFor(world, world.accounts[0]);
  // With 40 originals it adds seven copies, 320 leads in all. It relies on at least one original,
  // and the id offset keeps the copies distinct.
  for (let copy = 1; copy * originals.length <= 300; copy++) {
    world.leads.push(...originals.map(lead => ({ ...lead, lead_id: lead.lead_id + copy * 1e6 })));
  }
}

export default (async bench => {
  enlarge(bench.marketplace.world);
  const page = await signedInPage(bench, accounts.paidSeller);
  const leads = leadsPage(page);

  await openRoute(page, leadSearch({ searchText: 'pipe' }));
  await leads.text('Trade Offers').waitFor();
  await page.waitForTimeout(2000); // until the list has stopped mounting rows
  const rerendered = await countRerenders(page, card, () => leads.keyword.press('s'));

  await openRoute(page, targets.buyLeads);
  await leads.tab('Unread').waitFor();
  await leads.button('Chat with Buyer').first().waitFor();
  // The pager starts counting at 1, so the first page must be there already.
  const latePages = await latePagesWork(page, pager(page, 'lead_list'));

  return [
    ['Lead cards re-rendered by a letter in the search form', String(rerendered), '0'],
    ['Work for lead inbox pages 28 to 30', latePages, 'at most 1.2 times'],
  ];
}) satisfies Suite;
