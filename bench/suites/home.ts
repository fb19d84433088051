/*
 * Compares the sellers' homes with the buyer's, by the time to their first content and the work
 * for scrolling them. Each home is reloaded three times in its own browser context, and the
 * medians are set against the buyer's figures. A separate page then counts how many sections of
 * the paid home re-render when only one of them has a reason to.
 */
import type { Page } from '@playwright/test';

import { sections, sellerHomePage } from '../../e2e/pages/sellerHome';
import { accounts } from '../../e2e/pages/signIn';
import { countRerenders, medians, timeTo } from '../measure';
import { type Bench, ms, scrollRange, scrollWork, signedInPage, type Suite, times } from '../suite';

/** What each home shows on its first screen once its responses are in. */
const firstContent = {
  buyer: 'img[src*="/banners/"]',
  freeSeller: '[aria-label="Suggested Actions"]',
  paidSeller: '[aria-label="Suggested Actions"]',
};

/**
 * Returning at `commit` lets the polling start while the new document is still loading. Waiting
 * for the load event could report content later than it appeared.
 */
async function timeToContent(page: Page, selector: string) {
  await page.reload({ waitUntil: 'commit' });
  return timeTo(page, selector);
}

/** The time from a start to the home's content, and the work for scrolling the settled home by 1,000 pixels. */
async function measureHome(bench: Bench, account: keyof typeof firstContent) {
  const page = await signedInPage(bench, accounts[account]);
  const runs: number[][] = [];
  for (let run = 0; run < 3; run++) {
    const rendered = await timeToContent(page, firstContent[account]);
    await page.waitForTimeout(5000);
    const distance = await scrollRange(page);
    // Homes differ in length, so the work is scaled: 600 ms over 2,500 pixels counts as 240.
    runs.push([rendered, ((await scrollWork(page, distance, 3)) / distance) * 1000]);
  }
  await page.context().close();
  return medians(runs);
}

const sectionsBut = (name: string) => `:is(${sections}):not([aria-label="${name}"])`;

/**
 * Holds back the leads' response until the rest of the home has settled, so its effect on the
 * other sections can be counted alone.
 */
async function countOtherSections(bench: Bench) {
  const page = await signedInPage(bench, accounts.paidSeller);
  const home = sellerHomePage(page);
  let releaseLeads = () => {};
  // The promise hands out its `resolve` at once. Requests for leads wait on it, and those made
  // after the release go straight through.
  const held = new Promise<void>(resolve => (releaseLeads = resolve));
  await page.route('**/lead_list*', route => held.then(() => route.continue()));
  // The route must be set before this reload, or the home would load its leads unhindered.
  await page.reload();
  await home.section('Manage Products').waitFor();
  await page.waitForTimeout(2000);

  const byLeads = await countRerenders(page, sectionsBut('Latest Buy Trade Leads'), async () => {
    releaseLeads();
    await home.leads.first().waitFor();
  });
  const name = home.form.getByPlaceholder('Enter a Product Name');
  // The first two letters are entered outside the count, which covers only the third.
  await name.fill('st');
  const byLetter = await countRerenders(page, sectionsBut('Post Buy Requirement'), () => name.press('e'));
  return [byLetter, byLeads];
}

export default (async bench => {
  // The buyer home comes first as the base for both ratios. The free home's scrolling figure is
  // not reported.
  const [buyer, buyerScroll] = await measureHome(bench, 'buyer');
  const [free] = await measureHome(bench, 'freeSeller');
  const [paid, paidScroll] = await measureHome(bench, 'paidSeller');
  const [byLetter, byLeads] = await countOtherSections(bench);

  const againstBuyer = (value: number, base: number) => `${ms(value)}, ${times(value, base)} the buyer home`;
  return [
    ['The buyer home is rendered, signed in', ms(buyer)],
    ['The free home is rendered, signed in', againstBuyer(free, buyer), '1.2 times'],
    ['The paid home is rendered, signed in', againstBuyer(paid, buyer), '1.2 times'],
    ['Work for scrolling the settled paid home, per 1,000 pixels', againstBuyer(paidScroll, buyerScroll), '1.2 times'],
    ['Other sections re-rendered by a letter in the requirement form', String(byLetter), '0'],
    ['Other sections re-rendered by a late response for the leads', String(byLeads), '0'],
  ];
}) satisfies Suite;
