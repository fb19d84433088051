import { rmSync } from 'node:fs';

import { type Browser, chromium, type Page } from '@playwright/test';

import { browserFor, testBuild } from '../e2e/browser';
import { homePage } from '../e2e/pages/home';
import { searchPage } from '../e2e/pages/search';
import { accounts, code, codePage, loginPage } from '../e2e/pages/signIn';
import { serveSite } from '../e2e/site';
import { startMarketplace } from '../marketplace/server';
import { findChromium } from '../scripts/chromium';
import { step } from '../scripts/run';
import { longestTask, median, scriptBytes, slowDown, timeTo } from './measure';

const runs = 5;

/** How long the splash is shown, whatever has been loaded by then. */
const splashPause = 1000;

interface Row {
  what: string;
  figure: string;
  goal?: string;
}

const ms = (value: number) => `${Math.round(value)} ms`;
const task = (value: number) => (value ? ms(value) : 'under 50 ms');
const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;

async function newPage(browser: Browser): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 360, height: 800 }, hasTouch: true, isMobile: true });
  const page = await context.newPage();
  await page.addInitScript(() => localStorage.setItem('@hasSeenGetStarted', 'true'));
  await slowDown(page);
  return page;
}

/** The times at which the parts of a first visit stand on the page, and the script it has loaded by then. */
async function firstVisit(browser: Browser, url: string, ...parts: string[]) {
  const visits: number[][] = [];
  for (let run = 0; run < runs; run++) {
    const page = await newPage(browser);
    await page.goto(url, { waitUntil: 'commit' });
    const times: number[] = [];
    for (const part of parts) times.push(await timeTo(page, part));
    visits.push([...times, await scriptBytes(page)]);
    await page.context().close();
  }
  return visits[0].map((_, index) => median(visits.map(visit => visit[index])));
}

async function signIn(page: Page, url: string) {
  await page.goto(url);
  await loginPage(page).mobile.fill(accounts.buyer);
  await loginPage(page).next.click();
  await codePage(page).enter(code);
  await homePage(page).products('OV Trusted').first().waitFor();
}

async function scroll(page: Page, turns: number) {
  await page.mouse.move(180, 400);
  for (let turn = 0; turn < turns; turn++) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(60);
  }
}

async function measure(browser: Browser, app: string, empty: string): Promise<Row[]> {
  const [emptyDrawn, emptyBytes] = await firstVisit(browser, empty, '#root div');
  const [splash, login, bytes] = await firstVisit(
    browser,
    app,
    '[aria-label="Orvanta"]',
    '[aria-label="Mobile Number"]',
  );

  const page = await newPage(browser);
  await signIn(page, app);
  await page.reload({ waitUntil: 'commit' });
  const home = await timeTo(page, '[aria-label="OV Trusted"]');
  const homeScroll = await longestTask(page, () => scroll(page, 15));

  await page.reload();
  const { typing, results, listScroll } = await search(page);
  return [
    { what: 'An empty app is drawn', figure: `${ms(emptyDrawn)}, ${kilobytes(emptyBytes)} of script` },
    { what: 'Splash is drawn', figure: `${ms(splash)}, ${times(splash, emptyDrawn)}`, goal: '1.6 times the empty app' },
    { what: 'Sign-in can be used, after the splash', figure: ms(login - splash), goal: ms(splashPause + 300) },
    { what: 'Script of the first visit', figure: `${kilobytes(bytes)}, ${times(bytes, emptyBytes)}` },
    { what: 'Home is drawn, signed in', figure: ms(home) },
    { what: 'Longest task, scrolling the home', figure: task(homeScroll), goal: 'under 50 ms' },
    { what: 'Longest task, typing a search', figure: task(typing), goal: 'under 50 ms' },
    { what: 'Ten cards after their answer', figure: ms(results), goal: ms(250) },
    { what: 'Longest task, scrolling the results', figure: task(listScroll), goal: 'under 50 ms' },
  ];
}

const times = (value: number, base: number) => `${(value / base).toFixed(1)} times the empty app`;

async function search(page: Page) {
  const { search: openSearch } = homePage(page);
  await openSearch.click();
  await page.getByRole('button', { name: 'Search for Anything, Anywhere' }).click();
  const { field } = searchPage(page);
  const typing = await longestTask(page, () => field.pressSequentially('steel pipe', { delay: 100 }));

  const answer = page.waitForResponse(response => response.url().includes('mobile_search_listing'));
  await field.press('Enter');
  await (await answer).finished();
  const answered = await page.evaluate(() => performance.now());
  const results = (await timeTo(page, '[role="link"]')) - answered;
  const listScroll = await longestTask(page, () => scroll(page, 60));
  return { typing, results, listScroll };
}

function print(rows: Row[]) {
  const width = (column: keyof Row) => Math.max(...rows.map(row => row[column]?.length ?? 0));
  const [what, figure] = [width('what'), width('figure')];
  for (const row of rows) {
    console.log(row.what.padEnd(what + 2), row.figure.padEnd(figure + 2), row.goal ? `goal: ${row.goal}` : '');
  }
}

async function main() {
  rmSync('dist/empty', { recursive: true, force: true });
  const built =
    (await step('the app', 'npx expo export -p web --output-dir dist/test', testBuild)) &&
    (await step('an empty app', 'cd bench/empty && npx expo export -p web --output-dir ../../dist/empty', testBuild));
  if (!built) return void (process.exitCode = 1);

  const marketplace = await startMarketplace({ port: 0 });
  const [app, empty] = await Promise.all([serveSite('dist/test'), serveSite('dist/empty')]);
  process.env.CHROMIUM = await findChromium();
  const browser = await chromium.launch(browserFor(marketplace.port));
  print(await measure(browser, app.url, empty.url));
  await browser.close();
  await marketplace.close();
  app.close();
  empty.close();
}

void main();
