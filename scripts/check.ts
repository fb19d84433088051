import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { step } from './run';

const release = 'dist/release';
const summary = 'test-results/summary.txt';
const bundles = `${release}/_expo/static/js`;

const kilobytes = (files: string[]) =>
  `${Math.round(files.reduce((sum, file) => sum + statSync(file).size, 0) / 1024)} KB`;

/** The scripts that the browser loads for the first page. */
function firstScripts(): string[] {
  const page = readFileSync(`${release}/index.html`, 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => join(release, path));
  if (!scripts.length) throw new Error('The page loads no script');
  return scripts;
}

function androidBytecode(): string[] {
  const file = readdirSync(`${bundles}/android`).find(name => name.endsWith('.hbc'));
  if (!file) throw new Error('There is no bytecode');
  return [join(bundles, 'android', file)];
}

async function main() {
  const quick = await Promise.all([
    step('format', 'npx prettier --check .'),
    step('lint', 'npx eslint .'),
    step('types on phones', 'npx tsc --noEmit'),
    step('types in the browser', 'npx tsx scripts/browserTypes.ts'),
    step('unused code', 'npx knip'),
    step('import order and cycles', 'npx depcruise src marketplace e2e bench scripts index.ts'),
    step('native projects', 'npx tsx scripts/prebuild.ts'),
  ]);
  const tested = spawnSync('npm test', { shell: true, stdio: 'inherit' }).status === 0;
  const built = await step(
    'bundles for the browser, Android and iOS',
    `npx expo export -p web -p android -p ios --output-dir ${release}`,
    { EXPO_OFFLINE: '1', CI: '1' },
  );
  if (built) console.log(`First page's script: ${kilobytes(firstScripts())}, Android: ${kilobytes(androidBytecode())}`);
  if (existsSync(summary)) console.log(readFileSync(summary, 'utf8'));
  if (![...quick, built, tested].every(Boolean)) process.exitCode = 1;
}

void main();
