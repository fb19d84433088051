/*
 * Runs the chosen benchmark suites, or all in `bench/suites`, one after another and prints a table
 * for each. The app is built and served once, and the suites share that server and one
 * marketplace. Each suite gets a browser of its own and a reset marketplace.
 */
import { readdirSync } from 'node:fs';
import { parse } from 'node:path';
import { parseArgs } from 'node:util';

import { chromium } from '@playwright/test';

import { browserFor, testBuild } from '../e2e/browser';
import { serveSite } from '../e2e/site';
import { startMarketplace } from '../marketplace/server';
import { findChromium } from '../scripts/chromium';
import { step } from '../scripts/run';
import type { Row, Suite } from './suite';

// npm run bench [-- suite ...] [--no-build]
const { values: options, positionals: chosen } = parseArgs({
  options: { 'no-build': { type: 'boolean' } },
  allowPositionals: true,
});

/**
 * A failed build ends the whole run, so nothing is measured on an old export.
 */
async function build(name: string, command: string) {
  if (!(await step(name, command, testBuild))) process.exit(1);
}

/**
 * Passed to the suites, which decide whether a baseline is needed. It builds even with
 * `--no-build`, which covers just the app.
 */
async function baselineUrl(name: string) {
  await build(`the ${name} app`, `cd bench/${name} && npx expo export -p web --output-dir ../../dist/${name}`);
  return (await serveSite(`dist/${name}`)).url;
}

function print(name: string, rows: Row[]) {
  const width = (column: number) => Math.max(...rows.map(row => row[column]?.length ?? 0)) + 2;
  console.log(`\n${name}`);
  for (const [what, figure, goal] of rows) {
    console.log(' ', what.padEnd(width(0)), figure.padEnd(width(1)), goal ? `goal: ${goal}` : '');
  }
}

async function main() {
  if (!options['no-build']) await build('the app', 'npx expo export -p web --output-dir dist/test');
  process.env.CHROMIUM = await findChromium();
  const app = await serveSite('dist/test');
  const marketplace = await startMarketplace({ port: 0 });

  for (const name of chosen.length ? chosen : readdirSync('bench/suites').map(file => parse(file).name)) {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- suites are found by file name
    const suite: Suite = require(`./suites/${name}`).default;
    // Suites enlarge the world and add response rules, which must not reach the next suite.
    marketplace.control.reset();
    const browser = await chromium.launch(browserFor(marketplace.port));
    print(name, await suite({ browser, marketplace, appUrl: app.url, baselineUrl }));
    await browser.close();
  }
  // The servers are still listening and would keep the process alive.
  process.exit();
}

void main();
