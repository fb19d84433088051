import type { KnipConfig } from 'knip';

export default {
  entry: [
    'plugins/*.js',
    'marketplace/main.ts',
    'bench/{run.ts,empty/index.ts,bare/index.tsx,suites/*.ts}',
    'scripts/*.ts',
    'test/*.{js,ts,tsx}',
    // Shared layers count as entry points.
    'src/{constants,theme,utils,platform,services,state,resources,hooks,components}/**/*.{ts,tsx}',
    'src/foundation.ts',
    'src/screens/*/styles/*.ts',
    'src/screens/home/HomeBuyerAddProductScreen.tsx', // no screen links to it yet
  ],
  project: ['{src,marketplace,scripts,e2e,bench,test}/**/*.{ts,tsx}'],
  ignoreDependencies: [
    'firebase', // a stub for a dependency of the messaging package
    '@babel/plugin-transform-dynamic-import', // named in the Babel configuration for tests only
    'babel-preset-expo',
    'expo-updates',
    '@react-native/jest-preset',
    '@iconify-json/.*', // read as files
    'dependency-cruiser',
  ],
  exclude: ['types', 'duplicates'],
} satisfies KnipConfig;
