import type { KnipConfig } from 'knip';

export default {
  entry: [
    'plugins/*.js',
    'marketplace/main.ts',
    'bench/{run.ts,empty/index.ts,suites/*.ts}',
    'scripts/*.ts',
    'test/*.{js,ts,tsx}',
    // The ground under the screens is offered whole: a screen takes what it needs.
    'src/{constants,theme,utils,platform,services,state,resources,hooks,components}/**/*.{ts,tsx}',
    'src/foundation.ts',
    'src/screens/*/styles/*.ts',
    'src/screens/home/HomeBuyerAddProductScreen.tsx', // no page leads there yet
  ],
  project: ['{src,marketplace,scripts,e2e,bench,test}/**/*.{ts,tsx}'],
  ignoreDependencies: [
    'firebase', // stands in for a library that the messaging package names
    '@babel/plugin-transform-dynamic-import', // named in the Babel configuration for tests only
    'babel-preset-expo',
    'expo-updates',
    '@react-native/jest-preset',
    '@iconify-json/.*', // read as files
    'dependency-cruiser',
  ],
  exclude: ['types', 'duplicates'],
} satisfies KnipConfig;
