import { test as base, expect, type Page } from '@playwright/test';

import type { Rule } from '../marketplace/control';
import { type Marketplace, startMarketplace } from '../marketplace/server';
import { browserFor, clickLikeAFinger } from './browser';
import { serveSite } from './site';

interface TestFixtures {
  market: Marketplace;
  /** A second phone, with its own storage, on the same marketplace. */
  otherPage: Page;
}

/** Each worker has its own marketplace and browser, so that tests run in parallel. */
export const test = base.extend<TestFixtures, { marketplace: Marketplace; site: string }>({
  marketplace: [
    async ({}, provide) => {
      const marketplace = await startMarketplace({ port: 0 });
      await provide(marketplace);
      await marketplace.close();
    },
    { scope: 'worker' },
  ],

  site: [
    async ({}, provide) => {
      const site = await serveSite('dist/test');
      await provide(site.url);
      site.close();
    },
    { scope: 'worker' },
  ],

  // The app is built for marketplace.localhost, which this browser maps to the worker's marketplace.
  browser: [
    async ({ playwright, marketplace }, provide) => {
      const browser = await playwright.chromium.launch(browserFor(marketplace.port));
      await provide(browser);
      await browser.close();
    },
    { scope: 'worker' },
  ],

  // Set E2E_URL to test an app that is already running.
  baseURL: ({ site }, provide) => provide(process.env.E2E_URL ?? site),

  context: async ({ context, hasTouch }, provide) => {
    if (hasTouch) await clickLikeAFinger(context);
    await provide(context);
  },

  otherPage: async ({ browser }, provide) => {
    const context = await browser.newContext();
    await clickLikeAFinger(context);
    await provide(await context.newPage());
    await context.close();
  },

  // Automatic, because the previous test may have left rules behind, and to catch misspelt endpoints in every test.
  market: [
    async ({ marketplace }, provide) => {
      marketplace.control.reset();
      marketplace.unserved.clear();
      await provide(marketplace);
      expect([...marketplace.unserved], 'requests without a route').toEqual([]);
    },
    { auto: true },
  ],
});

export const bodiesAt = (market: Marketplace, path: string) => market.control.requestsTo(path).map(({ body }) => body);

export const queriesAt = (market: Marketplace, path: string) =>
  market.control.requestsTo(path).map(({ query }) => query);

/** Holds back the matching responses until the returned function is called. */
export function holdResponse(market: Marketplace, rule: Rule) {
  let release = () => {};
  market.control.addRule({ ...rule, until: new Promise(resolve => (release = resolve)) });
  return release;
}

export { expect };
