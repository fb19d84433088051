import type { KnipConfig } from 'knip';

// An export that is kept although nothing uses it yet is tagged `@public`.
export default {
  entry: [
    'app.config.js',
    'plugins/*.js',
    'marketplace/main.ts',
    'bench/{empty/index.ts,bare/index.tsx,suites/*.ts}',
    'scripts/{browserTypes,prebuild}.ts',
    'src/platform/*.web.{ts,tsx}', // Metro picks these by their extension
    'src/app/Start.tsx', // loaded by require(), which knip doesn't follow in TypeScript
    'src/components/{index,styles/index}.ts', // what the kit offers, each by name
  ],
  project: ['{src,marketplace,scripts,e2e,bench,test}/**/*.{js,ts,tsx}'],
  ignoreFiles: ['src/foundation.ts'], // as an entry, its `export *` would hide unused exports
  expo: false, // the plugin takes src/app for a file-based router, which would hide unused files there
  ignoreDependencies: [
    'firebase', // a stub for a dependency of the messaging package
    '@babel/plugin-transform-dynamic-import', // named in the Babel configuration for tests only
    'babel-preset-expo',
    'expo-build-properties', // config plugins, named in app.config.js
    'expo-splash-screen',
    '@react-native/jest-preset',
    '@iconify-json/.*', // read as files
    'dependency-cruiser',
  ],
  exclude: ['duplicates'],
} satisfies KnipConfig;
