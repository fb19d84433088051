import { existsSync } from 'node:fs';

import { chromium } from '@playwright/test';

import { run } from './run';

const onPath = async () => {
  const { ok, output } = await run('command -v chromium || command -v chromium-browser || command -v google-chrome');
  return ok ? output.trim() : '';
};

const downloaded = () => (existsSync(chromium.executablePath()) ? chromium.executablePath() : '');

/** Finds Chromium for the browser tests: CHROMIUM, then the PATH, then a fresh download. */
export async function findChromium(): Promise<string> {
  const found = process.env.CHROMIUM || (await onPath()) || downloaded();
  if (found) return found;

  console.log('No Chromium found: fetching one for the browser tests');
  await run('npx playwright install --with-deps chromium');
  if (downloaded()) return downloaded();

  console.log('The download failed: installing the system package');
  const asRoot = process.getuid?.() === 0 ? '' : 'sudo ';
  const { output } = await run(`${asRoot}apt-get update && ${asRoot}apt-get install -y chromium`);
  const installed = await onPath();
  if (!installed) throw new Error(`Could not install Chromium. Install it and set CHROMIUM to its path.\n${output}`);
  return installed;
}
