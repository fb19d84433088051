import type { LaunchOptions } from '@playwright/test';

import { paymentSettings } from '../marketplace/data/paymentKeys';

/** Launch options that map the app's built-in API host to the marketplace on this port. */
export const browserFor = (marketplacePort: number): LaunchOptions => ({
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: [
    `--host-resolver-rules=MAP marketplace.localhost:80 127.0.0.1:${marketplacePort},MAP localhost:4100 127.0.0.1:${marketplacePort}`,
    '--use-fake-ui-for-media-stream',
    '--use-fake-device-for-media-stream',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
  ],
});

/** Environment of the build for tests and benchmarks: a release build plus the `phone` test hooks. */
export const testBuild = {
  EXPO_PUBLIC_TEST_BUILD: '1',
  EXPO_PUBLIC_API_HOST: 'http://marketplace.localhost/',
  ...paymentSettings,
  EXPO_OFFLINE: '1',
  CI: '1',
};
