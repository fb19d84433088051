import type { Browser, Page } from '@playwright/test';

import { clickLikeAFinger } from '../e2e/browser';
import { signIn } from '../e2e/pages/signIn';
import type { World } from '../marketplace/model/world';
import type { Marketplace } from '../marketplace/server';
import { medians, slowDown, workOf } from './measure';

export type Row = [what: string, figure: string, goal?: string];

/** What a suite runs on. The marketplace is reset before each suite, which may enlarge `marketplace.world`. */
export interface Bench {
  browser: Browser;
  marketplace: Marketplace;
  appUrl: string;
  /** Builds and serves one of the apps that ours is compared with. */
  baselineUrl: (name: 'empty' | 'bare') => Promise<string>;
}

/** The default export of each file in `suites/`. */
export type Suite = (bench: Bench) => Promise<Row[]>;

export const ms = (value: number) => `${Math.round(value)} ms`;
export const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;
export const times = (value: number, base: number) => `${(value / base).toFixed(1)} times`;

async function phoneContext({ browser, appUrl }: Bench) {
  const viewport = { width: 360, height: 800 };
  const context = await browser.newContext({ baseURL: appUrl, viewport, hasTouch: true, isMobile: true });
  await clickLikeAFinger(context);
  return context;
}

/** A blank page on a slow phone that has seen the onboarding. */
export async function newPage(bench: Bench): Promise<Page> {
  const page = await (await phoneContext(bench)).newPage();
  await page.addInitScript(() => localStorage.setItem('@hasSeenGetStarted', 'true'));
  await slowDown(page);
  return page;
}

/** The account's home on a slow phone. */
export async function signedInPage(bench: Bench, mobile?: string): Promise<Page> {
  const page = await (await phoneContext(bench)).newPage();
  await signIn(page, mobile);
  await slowDown(page);
  return page;
}

const scrollStep = 400;

/** Scrolls down in steps until `isDone`. */
export async function scroll(page: Page, isDone: () => boolean) {
  // In the side margin: a finger doesn't hover over the cards.
  await page.mouse.move(2, 400);
  while (!isDone()) {
    await page.mouse.wheel(0, scrollStep);
    await page.waitForTimeout(60);
  }
}

/** The tallest vertical scroller on the page. */
export const scroller = (page: Page) =>
  page.evaluateHandle(() =>
    Array.from(document.querySelectorAll('div'))
      .filter(view => getComputedStyle(view).overflowY === 'auto' && view.clientHeight > 0)
      .reduce((tallest, view) => (view.scrollHeight > tallest.scrollHeight ? view : tallest)),
  );

export const scrollRange = async (page: Page) =>
  (await scroller(page)).evaluate(view => view.scrollHeight - view.clientHeight);

/** The median work for scrolling from the top through `height`. */
export async function scrollWork(page: Page, height: number, runs: number) {
  const works: number[][] = [];
  for (let run = 0; run < runs; run++) {
    await (await scroller(page)).evaluate(view => (view.scrollTop = 0));
    await page.waitForTimeout(2000);
    let scrolled = 0;
    works.push([await workOf(page, () => scroll(page, () => (scrolled += scrollStep) > height))]);
  }
  return medians(works)[0];
}

/** Counts the further pages that a list requests from `path`, and returns a function that scrolls until a given page. */
export function pager(page: Page, path: string) {
  let pages = 1;
  page.on('request', request => (pages += Number(request.method() !== 'OPTIONS' && request.url().includes(path))));
  return (number: number) => scroll(page, () => pages >= number);
}

/** The work for a long list's pages 28 to 30, as a multiple of that for pages 4 to 6. */
export async function latePagesWork(page: Page, scrollToPage: ReturnType<typeof pager>) {
  await scrollToPage(3);
  const early = await workOf(page, () => scrollToPage(6));
  await scrollToPage(27);
  const late = await workOf(page, () => scrollToPage(30));
  return `${times(late, early)} that for pages 4 to 6`;
}

/** Five times the products, for a search with 300 results. */
export function enlargeProducts({ products }: World) {
  const originals = [...products];
  for (const copy of [1, 2, 3, 4])
    products.push(...originals.map(product => ({ ...product, id: product.id + copy * 1e6 })));
}
