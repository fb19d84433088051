import { expect, type Page } from '@playwright/test';

/* eslint-disable @typescript-eslint/no-explicit-any -- untyped globals of the page */

/** Calls one of the app's test hooks, which simulate the device. */
export const phone = <Result>(page: Page, part: string, action: string, ...values: unknown[]): Promise<Result> =>
  page.evaluate(
    ([p, a, v]) => (globalThis as any).phone[p as string][a as string](...(v as unknown[])),
    [part, action, values],
  );

/** What the app has passed to other apps since it was loaded. */
export const handOffs = (page: Page): Promise<{ kind: string; detail: string }[]> =>
  page.evaluate(() => (globalThis as any).phone.handOffs);

export const expectHandOffs = (page: Page) => expect.poll(() => handOffs(page));

/** Asserts on the URL or message that was passed on last. */
export const expectLastHandOff = (page: Page) => expect.poll(async () => (await handOffs(page)).at(-1)?.detail);

/** Everything that the app has stored on the device. */
export const storage = (page: Page) => page.evaluate(() => ({ ...localStorage }) as Record<string, string>);

export const stored = async (page: Page, key: string) => (await storage(page))[key];

/** Starts recording analytics events, and returns a function that lists their names. */
export async function recordEvents(page: Page) {
  const names = await page.evaluateHandle(() => {
    const logged: string[] = [];
    (globalThis as any).phone.analytics.setSinks([{ event: (name: string) => logged.push(name) }]);
    return logged;
  });
  return () => names.jsonValue();
}
