import { rmSync } from 'node:fs';

import { type Browser, chromium } from '@playwright/test';

import { browserFor, testBuild } from '../e2e/browser';
import { serveSite } from '../e2e/site';
import type { World } from '../marketplace/model/world';
import { startMarketplace } from '../marketplace/server';
import { findChromium } from '../scripts/chromium';
import { step } from '../scripts/run';
import { firstVisit, home, search } from './visits';

/** How long the splash is shown, whatever has been loaded by then. */
const splashPause = 1000;

type Row = [what: string, figure: string, goal?: string];

const ms = (value: number) => `${Math.round(value)} ms`;
const task = (value: number) => (value ? ms(value) : 'under 50 ms');
const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;
const times = (value: number, base: number) => `${(value / base).toFixed(1)} times`;

async function measure(browser: Browser, app: string, empty: string): Promise<Row[]> {
  const [emptyDrawn, emptyBytes] = await firstVisit(browser, empty, '#root div');
  const parts = ['[aria-label="Orvanta"]', '[aria-label="Mobile Number"]'];
  const [splash, login, bytes] = await firstVisit(browser, app, ...parts);
  const { page, drawn, scrolling } = await home(browser, app);
  const found = await search(page);
  return [
    ['An empty app is drawn', `${ms(emptyDrawn)}, ${kilobytes(emptyBytes)} of script`],
    ['Splash is drawn', `${ms(splash)}, ${times(splash, emptyDrawn)} the empty app`, '1.6 times'],
    ['Sign-in can be used, after the splash', ms(login - splash), ms(splashPause + 300)],
    ['Script of the first visit', `${kilobytes(bytes)}, ${times(bytes, emptyBytes)} the empty app`],
    ['Home is drawn, signed in', ms(drawn)],
    ['Longest task, scrolling the home', task(scrolling), 'under 50 ms'],
    ['Longest task, typing a search', task(found.typing), 'under 50 ms'],
    ['Ten cards after their answer', ms(found.tenCards), ms(250)],
    ['Longest task, scrolling 300 results', task(found.scrolling), 'under 50 ms'],
    ['Work for pages 28 to 30', `${times(found.work.late, found.work.early)} that for pages 4 to 6`, '1.0 times'],
    ['Cards that a letter in the city box redraws', String(found.redrawn), '0'],
  ];
}

function print(rows: Row[]) {
  const width = (column: number) => Math.max(...rows.map(row => row[column]?.length ?? 0)) + 2;
  for (const [what, figure, goal] of rows) {
    console.log(what.padEnd(width(0)), figure.padEnd(width(1)), goal ? `goal: ${goal}` : '');
  }
}

/** Four times the goods, for a search with 300 results. */
function enlarge({ products }: World) {
  const goods = [...products];
  for (const copy of [1, 2, 3]) products.push(...goods.map(product => ({ ...product, id: product.id + copy * 1e6 })));
}

async function main() {
  rmSync('dist/empty', { recursive: true, force: true });
  const built =
    (await step('the app', 'npx expo export -p web --output-dir dist/test', testBuild)) &&
    (await step('an empty app', 'cd bench/empty && npx expo export -p web --output-dir ../../dist/empty', testBuild));
  if (!built) return void (process.exitCode = 1);

  const marketplace = await startMarketplace({ port: 0 });
  enlarge(marketplace.world);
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
