import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

import { testBuild } from '../e2e/browser';
import { findChromium } from './chromium';
import { step } from './run';

const unitReport = 'test-results/unit.json';
const journeyReport = 'test-results/journeys.json';

const read = (file: string) => {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  }
};

async function main() {
  rmSync('test-results', { recursive: true, force: true });
  mkdirSync('test-results');
  const units = step('unit tests', `npx jest --silent --json --outputFile=${unitReport}`);
  const build = step('browser build', 'npx expo export -p web --output-dir dist/test', testBuild);
  const browser = findChromium();

  const unitsPass = await units;
  const journeysPass =
    (await build) && (await step('browser journeys', 'npx playwright test', { CHROMIUM: await browser }));

  const unit = read(unitReport);
  const journeys = read(journeyReport)?.stats;
  const passed = (unit?.numPassedTests ?? 0) + (journeys?.expected ?? 0) + (journeys?.flaky ?? 0);
  const failed = (unit?.numFailedTests ?? 0) + (journeys?.unexpected ?? 0);
  const summary = `${passed} passed, ${failed} failed`;
  writeFileSync('test-results/summary.txt', summary);
  console.log(summary);
  if (journeys?.flaky) console.log(`${journeys.flaky} passed only on a retry: see ${journeyReport}`);
  if (!unitsPass || !journeysPass) process.exitCode = 1;
}

void main();
