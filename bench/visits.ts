/*
 * Takes timings of the app in a phone-sized, slowed-down browser: a first visit, a signed-in home
 * and a search through 300 results. firstVisit opens a new context for each run, while home hands
 * back its signed-in page still open, the state in which search can start. Each search reloads
 * that page, and the scrolling and city box steps then use the last results.
 */
import type { Browser, Page } from '@playwright/test';

import { homePage } from '../e2e/pages/home';
import { searchPage } from '../e2e/pages/search';
import { accounts, code, codePage, loginPage } from '../e2e/pages/signIn';
import { countRerenders, longestTask, medians, scriptBytes, slowDown, timeTo, workOf } from './measure';

const runs = 5;
const card = '[role="link"]';

async function newPage(browser: Browser): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 360, height: 800 }, hasTouch: true, isMobile: true });
  const page = await context.newPage();
  // The flag is set before the page's own scripts run, on each load including reloads.
  await page.addInitScript(() => localStorage.setItem('@hasSeenGetStarted', 'true'));
  await slowDown(page);
  return page;
}

/** The times at which the parts of a first visit stand on the page, and the script it has loaded by then. */
export async function firstVisit(browser: Browser, url: string, ...parts: string[]) {
  const visits: number[][] = [];
  for (let run = 0; run < runs; run++) {
    const page = await newPage(browser);
    // With 'commit', goto returns once the navigation has been accepted, not when the page has
    // loaded, so the waiting for parts starts early.
    await page.goto(url, { waitUntil: 'commit' });
    const times: number[] = [];
    for (const part of parts) times.push(await timeTo(page, part));
    visits.push([...times, await scriptBytes(page)]);
    await page.context().close();
  }
  return medians(visits);
}

/**
 * isFar is asked before each turn of the wheel, so nothing is scrolled if it is true at once.
 */
async function scroll(page: Page, isFar: () => boolean) {
  await page.mouse.move(180, 400);
  while (!isFar()) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(60);
  }
}

/** The home of one who has signed in. */
export async function home(browser: Browser, url: string) {
  const page = await newPage(browser);
  await page.goto(url);
  await loginPage(page).mobile.fill(accounts.buyer);
  await loginPage(page).next.click();
  await codePage(page).enter(code);
  await homePage(page).products('OV Trusted').first().waitFor();

  // The sign-in is over by now, so the reload measures the start of the app for a user who is
  // already signed in.
  await page.reload({ waitUntil: 'commit' });
  const drawn = await timeTo(page, '[aria-label="OV Trusted"]');
  let turns = 0;
  // turns++ compares the old value: the calls with 0 to 14 each scroll once and the one with 15
  // stops, which makes 15 turns of 400 pixels, 6000 in all.
  return { page, drawn, scrolling: await longestTask(page, () => scroll(page, () => turns++ === 15)) };
}

/** Types a search and waits for its results. */
async function ask(page: Page) {
  await page.reload();
  await homePage(page).search.click();
  const { field } = searchPage(page);
  const typing = await longestTask(page, () => field.pressSequentially('steel pipe', { delay: 100 }));

  const answer = page.waitForResponse(response => response.url().includes('mobile_search_listing'));
  await field.press('Enter');
  await (await answer).finished();
  const answered = await page.evaluate(() => performance.now());
  return [typing, (await timeTo(page, card, 10)) - answered];
}

/** A search, from its first letter to the last of 300 results. */
export async function search(page: Page) {
  await homePage(page).search.click();
  await page.getByRole('button', { name: 'Search for Anything, Anywhere' }).click(); // introduced once
  const searches: number[][] = [];
  for (let run = 0; run < runs; run++) searches.push(await ask(page));
  const [typing, tenCards] = medians(searches);

  // Counting starts at 1 because the first page was requested by the last ask. Each further
  // listing request adds Number(true), so scrollTo stops when a page has been requested, which may
  // be before it is drawn.
  let pages = 1;
  page.on('request', request => (pages += Number(request.url().includes('mobile_search_listing'))));
  const scrollTo = (number: number) => scroll(page, () => pages >= number);
  await scrollTo(2);
  const work = { early: 0, late: 0 };
  const scrolling = await longestTask(page, async () => {
    await scrollTo(3);
    // Pages 4 to 6 are weighed here and 28 to 30 below. Both spans are three pages long, so the
    // two figures can be compared, while the longest task is taken over the whole way from page 2
    // to 30.
    work.early = await workOf(page, () => scrollTo(6));
    await scrollTo(27);
    work.late = await workOf(page, () => scrollTo(30));
  });

  await page.getByRole('button', { name: 'Select City' }).click();
  const city = page.getByPlaceholder('Search City');
  await city.waitFor();
  return { typing, tenCards, scrolling, work, redrawn: await countRerenders(page, card, () => city.press('p')) };
}
