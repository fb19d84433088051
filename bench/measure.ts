import type { Page } from '@playwright/test';

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** What is usual in several runs, for each of the things that they measure. */
export const medians = (runs: number[][]) => runs[0].map((_, index) => median(runs.map(run => run[index])));

export async function slowDown(page: Page, times = 4) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: times });
}

/** Milliseconds from opening the page until a part, or several, stand in it, by the page's own clock. */
export async function timeTo(page: Page, selector: string, count = 1): Promise<number> {
  const found = await page.waitForFunction(
    ([part, least]) => document.querySelectorAll(part as string).length >= (least as number) && performance.now(),
    [selector, count],
    { polling: 'raf', timeout: 60_000 },
  );
  return (await found.jsonValue()) as number;
}

/** The longest task of the main thread while something is done; the browser tells those of 50 ms and more. */
export async function longestTask(page: Page, doing: () => Promise<void>): Promise<number> {
  await page.evaluate(() => {
    const seen: number[] = [];
    const observer = new PerformanceObserver(list => seen.push(...list.getEntries().map(entry => entry.duration)));
    observer.observe({ type: 'longtask' });
    Object.assign(window, { longTasks: seen });
  });
  await doing();
  await page.waitForTimeout(300);
  return page.evaluate(() => Math.max(0, ...(window as unknown as { longTasks: number[] }).longTasks));
}

/** Milliseconds for which the main thread works while something is done. */
export async function workOf(page: Page, doing: () => Promise<void>): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const worked = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
  const before = await worked();
  await doing();
  return (await worked()) - before;
}

/** React gives a part new properties whenever it draws it. */
const propertiesOf = (selector: string) =>
  Array.from(
    document.querySelectorAll(selector),
    part => Object.entries(part).find(([name]) => name.startsWith('__reactProps'))?.[1],
  );

/** How many of the parts are drawn anew while something is done. */
export async function countRerenders(page: Page, selector: string, doing: () => Promise<void>): Promise<number> {
  const before = await page.evaluateHandle(propertiesOf, selector);
  await doing();
  await page.waitForTimeout(500);
  const after = await page.evaluateHandle(propertiesOf, selector);
  return page.evaluate(([old, now]) => now.filter(properties => !old.includes(properties)).length, [before, after]);
}

/** Bytes of script that the page has loaded so far, as the files are long. */
export const scriptBytes = (page: Page) =>
  page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(entry => entry.initiatorType === 'script')
      .reduce((sum, entry) => sum + entry.decodedBodySize, 0),
  );
