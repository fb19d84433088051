import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { step } from './run';

const folder = 'dist/release';

export const buildRelease = () =>
  step('bundles for the browser, Android and iOS', `npx expo export -p web -p android -p ios --output-dir ${folder}`, {
    EXPO_OFFLINE: '1',
    CI: '1',
  });

/** In KB: the gzipped scripts of the browser's first page, and the Android bytecode. */
export function releaseSizes() {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => readFileSync(join(folder, path)));
  const android = join(folder, '_expo/static/js/android');
  const bytecode = readdirSync(android).find(name => name.endsWith('.hbc'));
  if (!scripts.length || !bytecode) throw new Error('The release build is incomplete');
  return {
    firstPage: Math.round(scripts.reduce((sum, script) => sum + gzipSync(script).length, 0) / 1024),
    android: Math.round(readFileSync(join(android, bytecode)).length / 1024),
  };
}
