import { existsSync } from 'node:fs';

import { chromium } from '@playwright/test';

import { run } from './run';

const onPath = async () =>
  (await run('command -v chromium || command -v chromium-browser || command -v google-chrome')).output.trim();

const downloaded = () => (existsSync(chromium.executablePath()) ? chromium.executablePath() : '');

/** The browser that the journeys run in: the one named by CHROMIUM, the system's, or one that is fetched now. */
export async function findChromium(): Promise<string> {
  const found = process.env.CHROMIUM || (await onPath()) || downloaded();
  if (found) return found;

  console.log('No Chromium found: fetching one for the browser tests');
  await run('npx playwright install --with-deps chromium');
  if (downloaded()) return downloaded();

  console.log('It could not be downloaded: installing the package of the system');
  const asRoot = process.getuid?.() === 0 ? '' : 'sudo ';
  const { output } = await run(`${asRoot}apt-get update && ${asRoot}apt-get install -y chromium`);
  const installed = await onPath();
  if (!installed) throw new Error(`No Chromium could be had. Install one and name it in CHROMIUM.\n${output}`);
  return installed;
}
