// Imports go one way: a layer may only import the layers listed before it.
const appLayers = [
  'src/constants/',
  'src/theme/',
  'src/(platform|resources)/',
  'src/utils/',
  'src/services/',
  'src/state/',
  'src/navigation/',
  'src/hooks/',
  'src/components/',
  'src/push/',
  'src/screens/',
  'src/app/',
];
/**
 * The last entry matches files directly in `marketplace/`, which may import from the folders
 * listed before it.
 */
const marketplaceLayers = [
  'marketplace/pictures/',
  'marketplace/data/',
  'marketplace/model/',
  'marketplace/routes/',
  'marketplace/[^/]+$',
];

/**
 * Makes one rule per layer that forbids imports from the layers after it: `src/components/` may
 * not import from push, screens or app. The last layer has nothing after it and gets no rule; an
 * empty list would give `^()`, which matches any path. Files with `.test.` in their path are
 * exempt.
 */
const oneWay = layers =>
  layers.slice(0, -1).map((layer, index) => ({
    name: `${layer} is below what it imports`,
    severity: 'error',
    from: { path: `^${layer}`, pathNot: '[.]test[.]' },
    to: { path: `^(${layers.slice(index + 1).join('|')})` },
  }));

// In the last rule, `$1` is the folder captured by `from`: `src/screens/a/` may import from itself
// but not from `src/screens/b/`.
module.exports = {
  forbidden: [
    { name: 'no cycles', severity: 'error', from: {}, to: { circular: true } },
    ...oneWay(appLayers),
    ...oneWay(marketplaceLayers),
    {
      name: 'the marketplace shares only tables, helpers and types with the app',
      severity: 'error',
      from: { path: '^marketplace/' },
      to: { path: '^src/', pathNot: '^src/(constants|utils|services)/' },
    },
    {
      name: 'features stay apart',
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/' },
      to: { path: '^src/screens/', pathNot: '^src/screens/$1/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: 'specify',
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.js'] },
  },
};
