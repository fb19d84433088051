import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

import { buildRelease, releaseSizes } from './release';
import { step } from './run';

const summary = 'test-results/summary.txt';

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
  const built = await buildRelease();
  if (built) {
    const { firstPage, android } = releaseSizes();
    console.log(`First page's script, gzipped: ${firstPage} KB, Android: ${android} KB`);
  }
  if (existsSync(summary)) console.log(readFileSync(summary, 'utf8'));
  if (![...quick, built, tested].every(Boolean)) process.exitCode = 1;
}

void main();
