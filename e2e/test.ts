import { test as base } from '@playwright/test';

import { type Marketplace, startMarketplace } from '../marketplace/server';
import { browserFor } from './browser';
import { serveSite } from './site';

/** Every worker has a marketplace and a browser of its own, so that journeys run side by side. */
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

  // The app was built for the host marketplace.localhost; this worker's browser finds its own marketplace there.
  browser: [
    async ({ playwright, marketplace }, provide) => {
      const browser = await playwright.chromium.launch(browserFor(marketplace.port));
      await provide(browser);
      await browser.close();
    },
    { scope: 'worker' },
  ],

  // E2E_URL tries the journeys on an app that is running already.
  baseURL: ({ site }, provide) => provide(process.env.E2E_URL ?? site),

  // Also for the journeys that don't ask for it: the one before may have left its rules.
  market: [
    async ({ marketplace }, provide) => {
      marketplace.control.reset();
      await provide(marketplace);
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';
