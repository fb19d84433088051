import type { Page } from '@playwright/test';

/** What the middle one of several runs gives. */
export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

export async function slowDown(page: Page, times = 4) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: times });
}

/** Milliseconds from opening the page until the text or picture stands in it, by the page's own clock. */
export async function timeTo(page: Page, selector: string): Promise<number> {
  const found = await page.waitForFunction(
    what => (document.querySelector(what) ? performance.now() : false),
    selector,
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

/** Bytes of script that the page has loaded so far, as the files are long. */
export const scriptBytes = (page: Page) =>
  page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(entry => entry.initiatorType === 'script')
      .reduce((sum, entry) => sum + entry.decodedBodySize, 0),
  );
