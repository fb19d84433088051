import { test as base } from '@playwright/test';

import { type Marketplace, startMarketplace } from '../marketplace/server';
import { browserFor } from './browser';
import { serveSite } from './site';

/** Each worker has its own marketplace and browser, so that tests run in parallel. */
export const test = base.extend<{ market: Marketplace }, { marketplace: Marketplace; site: string }>({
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

  // Automatic, because the previous test may have left rules behind.
  market: [
    async ({ marketplace }, provide) => {
      marketplace.control.reset();
      await provide(marketplace);
    },
    { auto: true },
  ],
});

export const bodiesAt = (market: Marketplace, path: string) => market.control.requestsTo(path).map(({ body }) => body);

export const queriesAt = (market: Marketplace, path: string) =>
  market.control.requestsTo(path).map(({ query }) => query);

export { expect } from '@playwright/test';
