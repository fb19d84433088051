import type { LaunchOptions } from '@playwright/test';

import { paymentSettings } from '../marketplace/data/paymentKeys';

/** For a browser that finds the marketplace of this port at the address that the app was built for. */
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

/** The built app that journeys and measurements run: released but for the object that plays the phone. */
export const testBuild = {
  EXPO_PUBLIC_TEST_BUILD: '1',
  EXPO_PUBLIC_API_HOST: 'http://marketplace.localhost/',
  ...paymentSettings,
  EXPO_OFFLINE: '1',
  CI: '1',
};
