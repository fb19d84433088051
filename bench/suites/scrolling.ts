/*
 * Compares the work of scrolling the app's home and its search results with that of a bare page
 * showing the same content. Each measurement first copies what the app has drawn (image boxes for
 * the home, card contents for the results), then againstBare scrolls the app and the bare page
 * over the same distance and gives the work and its ratio as text.
 */
import type { Page } from '@playwright/test';

import { openRoute } from '../../e2e/pages/common';
import { productList } from '../../src/navigation/targets';
import type { BarePage, BareRow } from '../bare';
import {
  type Bench,
  enlargeProducts,
  ms,
  newPage,
  pager,
  scroller,
  scrollRange,
  scrollWork,
  signedInPage,
  type Suite,
  times,
} from '../suite';

async function againstBare(bench: Bench, page: Page, bareUrl: string, content: BareRow[] | BarePage, runs: number) {
  const height = await scrollRange(page);
  const work = await scrollWork(page, height, runs);
  // The app's context is closed before the bare page opens, so the two do not run side by side
  // while the second is measured.
  await page.context().close();

  const bare = await newPage(bench);
  // An init script runs before the page's own scripts, so bareContent is already a global when
  // they start. It must be added before goto.
  await bare.addInitScript(bareContent => Object.assign(globalThis, { bareContent }), content);
  await bare.goto(bareUrl);
  await bare.locator('img').first().waitFor({ state: 'attached' });
  const bareWork = await scrollWork(bare, height, runs);
  await bare.context().close();
  return `${ms(work)}, ${times(work, bareWork)}`;
}

async function home(bench: Bench, bareUrl: string) {
  const page = await signedInPage(bench);
  await page.waitForTimeout(8000);
  const content = await (
    await scroller(page)
  ).evaluate(view => ({
    height: view.scrollHeight,
    images: Array.from(view.querySelectorAll('img')).map(image => {
      const { top, left, width, height } = image.getBoundingClientRect();
      return { uri: image.src, top, left, width, height };
    }),
  }));
  return againstBare(bench, page, bareUrl, content, 5);
}

/** The list is virtualised, so each card is copied when it mounts. */
const copyCards = async (page: Page) =>
  (await scroller(page)).evaluateHandle(view => {
    const rows: BareRow[] = [];
    const copied = new Set<Element>();
    const observer = new MutationObserver(() => {
      for (const cell of Array.from(view.firstElementChild!.children)) {
        // A cell without a link is passed over but not marked as copied, so a later change of the
        // list looks at it again.
        if (copied.has(cell) || !cell.querySelector('[role="link"]')) continue;
        copied.add(cell);
        // The tallest image of the card is taken as its photo; a card with no image gets an
        // undefined one.
        const photo = Array.from(cell.querySelectorAll('img')).sort((a, b) => b.height - a.height)[0];
        const image = photo && { uri: photo.src, width: photo.width, height: photo.height };
        const texts = (cell as HTMLElement).innerText.split('\n').filter(Boolean);
        rows.push({ height: cell.clientHeight, image, texts });
      }
    });
    // The observer reports direct children being added or removed. Cards already there are copied
    // at the first such change, since the callback walks all the current cells.
    observer.observe(view.firstElementChild!, { childList: true });
    return { rows, observer };
  });

async function results(bench: Bench, bareUrl: string) {
  enlargeProducts(bench.marketplace.world);
  const page = await signedInPage(bench);
  await openRoute(page, productList('steel pipe'));
  await page.getByRole('link').nth(5).waitFor();
  const copy = await copyCards(page);
  // Scrolling through the pages mounts the cards one after another, which is what fills rows.
  await pager(page, 'mobile_search_listing')(30);
  await page.waitForTimeout(2000);
  const rows = await copy.evaluate(({ rows, observer }) => {
    observer.disconnect();
    return rows;
  });
  return againstBare(bench, page, bareUrl, rows, 3);
}

export default (async bench => {
  const bareUrl = await bench.baselineUrl('bare');
  return [
    ['Work for scrolling the settled home', `${await home(bench, bareUrl)} a bare ScrollView`, '1.5 times'],
    ['Work for scrolling 300 results', `${await results(bench, bareUrl)} a bare FlatList`, '1.5 times'],
  ];
}) satisfies Suite;
