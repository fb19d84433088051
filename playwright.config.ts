/*
 * Runs the browser journeys on four parallel workers in a phone-sized touch screen. On CI a failed
 * test is retried once and a leftover `test.only` fails the run; screenshots and traces are kept
 * for failures.
 */
import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e/journeys',
  outputDir: 'test-results/journeys',
  fullyParallel: true,
  workers: 4,
  // Generous, for a busy machine: a journey that passes never waits for them.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  retries: process.env.CI ? 1 : 0,
  forbidOnly: Boolean(process.env.CI),
  reporter: [['line'], ['json', { outputFile: 'test-results/journeys.json' }]],
  use: {
    viewport: { width: 360, height: 800 },
    hasTouch: true,
    isMobile: true,
    actionTimeout: 20_000,
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    permissions: ['clipboard-read', 'clipboard-write', 'microphone'],
  },
});
