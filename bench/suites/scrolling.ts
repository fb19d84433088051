import type { Page } from '@playwright/test';

import { openRoute } from '../../e2e/pages/common';
import { productList } from '../../src/navigation/targets';
import type { BarePage, BareRow } from '../bare';
import { medians, workOf } from '../measure';
import { type Bench, enlargeProducts, newPage, pager, scroll, signedInPage, type Suite, times } from '../suite';

const step = 400;

/** The tallest vertical scroller on the page. */
const scroller = (page: Page) =>
  page.evaluateHandle(() =>
    Array.from(document.querySelectorAll('div'))
      .filter(view => getComputedStyle(view).overflowY === 'auto' && view.clientHeight > 0)
      .reduce((tallest, view) => (view.scrollHeight > tallest.scrollHeight ? view : tallest)),
  );

/** The median work for scrolling from the top through `height`. */
async function scrollWork(page: Page, height: number, runs: number) {
  const works: number[][] = [];
  for (let run = 0; run < runs; run++) {
    await (await scroller(page)).evaluate(view => (view.scrollTop = 0));
    await page.waitForTimeout(2000);
    let scrolled = 0;
    works.push([await workOf(page, () => scroll(page, () => (scrolled += step) > height))]);
  }
  return medians(works)[0];
}

async function againstBare(bench: Bench, page: Page, bareUrl: string, content: BareRow[] | BarePage, runs: number) {
  const height = await (await scroller(page)).evaluate(view => view.scrollHeight - view.clientHeight);
  const work = await scrollWork(page, height, runs);
  await page.context().close();

  const bare = await newPage(bench);
  await bare.addInitScript(bareContent => Object.assign(globalThis, { bareContent }), content);
  await bare.goto(bareUrl);
  await bare.locator('img').first().waitFor({ state: 'attached' });
  const bareWork = await scrollWork(bare, height, runs);
  await bare.context().close();
  return times(work, bareWork);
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

async function results(bench: Bench, bareUrl: string) {
  enlargeProducts(bench.marketplace.world);
  const page = await signedInPage(bench);
  await openRoute(page, productList('steel pipe'));
  await page.getByRole('link').nth(5).waitFor();
  await pager(page, 'mobile_search_listing')(30);
  await page.waitForTimeout(2000);

  // The list is virtualised, so the mounted cards stand for all 300.
  const cards = await (
    await scroller(page)
  ).evaluate(view =>
    Array.from(view.firstElementChild!.children)
      .filter(cell => cell.querySelector('[role="link"]'))
      .map(cell => {
        const photo = Array.from(cell.querySelectorAll('img')).sort((a, b) => b.height - a.height)[0];
        const image = photo && { uri: photo.src, width: photo.width, height: photo.height };
        return { height: cell.clientHeight, image, texts: (cell as HTMLElement).innerText.split('\n').filter(Boolean) };
      }),
  );
  const rows = Array.from({ length: 300 }, (_, index) => cards[index % cards.length]);
  return againstBare(bench, page, bareUrl, rows, 3);
}

export default (async bench => {
  const bareUrl = await bench.baselineUrl('bare');
  return [
    ['Work for scrolling the settled home', `${await home(bench, bareUrl)} a bare ScrollView`, '1.5 times'],
    ['Work for scrolling 300 results', `${await results(bench, bareUrl)} a bare FlatList`, '1.5 times'],
  ];
}) satisfies Suite;
