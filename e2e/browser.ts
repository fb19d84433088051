import type { BrowserContext, LaunchOptions } from '@playwright/test';

import { paymentSettings } from '../marketplace/data/paymentKeys';

const disabledFeatures = [
  // Hidden pages of the address bar, which Chromium loads for every context at the cost of seconds.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  // The switch replaces Playwright's own, so what the tests need of that one is repeated.
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'MediaRouter',
  'OptimizationHints',
  'PaintHolding',
  'ThirdPartyStoragePartitioning',
];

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
    `--disable-features=${disabledFeatures.join()}`,
  ],
});

/**
 * Sends each click to the element that the mouse went down on, as a phone does with a touch. Playwright takes two
 * equal frames for the end of an animation, which a busy machine also shows in the middle of one; a sheet then slides
 * on between mouse down and mouse up, and the browser would drop the click.
 */
export const clickLikeAFinger = (context: BrowserContext) =>
  context.addInitScript(() =>
    addEventListener('pointerdown', ({ target, pointerId }) => (target as Element).setPointerCapture(pointerId), true),
  );

/** Environment of the build for tests and benchmarks: a release build plus the `phone` test hooks. */
export const testBuild = {
  EXPO_PUBLIC_TEST_BUILD: '1',
  EXPO_PUBLIC_API_HOST: 'http://marketplace.localhost/',
  ...paymentSettings,
  EXPO_OFFLINE: '1',
  CI: '1',
};
