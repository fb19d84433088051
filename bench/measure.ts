import type { Page } from '@playwright/test';

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** The median of each metric over several runs. */
export const medians = (runs: number[][]) => runs[0].map((_, index) => median(runs.map(run => run[index])));

export async function slowDown(page: Page, times = 4) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: times });
}

/** Milliseconds from navigation start until `count` elements match the selector. */
export async function timeTo(page: Page, selector: string, count = 1): Promise<number> {
  const found = await page.waitForFunction(
    ([element, minimum]) =>
      document.querySelectorAll(element as string).length >= (minimum as number) && performance.now(),
    [selector, count],
    { polling: 'raf', timeout: 60_000 },
  );
  return (await found.jsonValue()) as number;
}

/** The longest main-thread task during `action`. The browser only reports tasks of 50 ms or more. */
export async function longestTask(page: Page, action: () => Promise<void>): Promise<number> {
  await page.evaluate(() => {
    const seen: number[] = [];
    const observer = new PerformanceObserver(list => seen.push(...list.getEntries().map(entry => entry.duration)));
    observer.observe({ type: 'longtask' });
    Object.assign(window, { longTasks: seen });
  });
  await action();
  await page.waitForTimeout(300);
  return page.evaluate(() => Math.max(0, ...(window as unknown as { longTasks: number[] }).longTasks));
}

/** Main-thread time spent during `action`, in milliseconds. */
export async function workOf(page: Page, action: () => Promise<void>): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const worked = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
  const before = await worked();
  await action();
  return (await worked()) - before;
}

/** An element's React props object is replaced on every re-render. */
const reactPropsOf = (selector: string) =>
  Array.from(
    document.querySelectorAll(selector),
    element => Object.entries(element).find(([name]) => name.startsWith('__reactProps'))?.[1],
  );

/** How many matching elements re-render during `action`. */
export async function countRerenders(page: Page, selector: string, action: () => Promise<void>): Promise<number> {
  const before = await page.evaluateHandle(reactPropsOf, selector);
  await action();
  await page.waitForTimeout(500);
  const after = await page.evaluateHandle(reactPropsOf, selector);
  return page.evaluate(([old, now]) => now.filter(properties => !old.includes(properties)).length, [before, after]);
}

/** Marks the matching elements that are mounted now, and returns a selector for them alone. */
export async function markMounted(page: Page, selector: string) {
  await page.locator(selector).evaluateAll(elements => elements.forEach(one => one.setAttribute('data-held', '')));
  return '[data-held]';
}

/** Uncompressed bytes of script loaded so far. */
export const scriptBytes = (page: Page) =>
  page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(entry => entry.initiatorType === 'script')
      .reduce((sum, entry) => sum + entry.decodedBodySize, 0),
  );
