import type { KnipConfig } from 'knip';

export default {
  entry: [
    'plugins/*.js',
    'marketplace/main.ts',
    'scripts/*.ts',
    'e2e/**/*.spec.ts',
    'test/*.{js,ts}',
    // The ground under the screens is offered whole: a screen takes what it needs.
    'src/{constants,theme,utils,platform,services,state,resources,hooks,components}/**/*.{ts,tsx}',
  ],
  project: ['{src,marketplace,scripts,e2e,test}/**/*.{ts,tsx}', '!src/app/scratch/**'],
  ignoreBinaries: ['apt-get'],
  exclude: ['types', 'duplicates'],
} satisfies KnipConfig;
