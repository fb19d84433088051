/*
 * Sets the lint rules, above all which modules each part of src may import. Screens go through the
 * kit, the kit avoids bare scroll views and modals, and device libraries stay in src/platform. The
 * constants above the config describe the single bans, and the blocks below combine them for each
 * folder.
 */
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** A config block that applies `rules` to `files`, apart from the exceptions. */
const rulesFor = (files, rules, ...exceptions) => ({ files, ignores: exceptions, rules });

const device = 'Device libraries belong to src/platform.';
const kit = 'Use the kit in src/components.';

/**
 * Applies outside the kit only, since src/components has to import these to wrap them.
 */
const wrappedByKit = {
  name: 'react-native',
  importNames: ['Text', 'Image', 'Alert', 'Linking', 'Share'],
  message: kit,
};

const phoneSafe = 'Use CustomScrollView, CustomFlatList, PagedList, AppModal or ScreenFrame: they are safe on phones.';

/**
 * Type-only imports stay allowed, for instance for a ref's type, because they render nothing.
 */
const unsafeOnPhones = {
  name: 'react-native',
  importNames: ['ScrollView', 'FlatList', 'SectionList', 'VirtualizedList', 'Modal', 'KeyboardAvoidingView'],
  allowTypeImports: true,
  message: phoneSafe,
};

/**
 * These files build the replacements, so they must import the bare components. A new wrapper has
 * to be listed here.
 */
const phoneSafeWrappers = [
  'src/components/base/containers.tsx',
  'src/components/lists/PagedList.tsx',
  'src/components/overlays/QueuedModal.tsx',
];

/**
 * The order counts: `!expo-font` takes that package out of the `expo-*` ban before it.
 */
const deviceLibraries = {
  group: ['expo-*', '!expo-font', '@react-native-firebase/*', 'react-native-notify-kit', 'react-native-webview'],
  message: device,
};

/**
 * Where several blocks set the same rule for a file, the last one replaces the earlier options and
 * doesn't add to them. So each import block repeats the bans it keeps. For example, PagedList.tsx
 * matches the src/components block and then the wrappers' block, which leaves only the ban on
 * device libraries. Moving the wrappers' block up would bring back the ban on `FlatList` there.
 */
export default tseslint.config(
  { ignores: ['dist', '.expo', 'android', 'ios', 'stubs', 'node_modules', 'test-results'] },
  ...tseslint.configs.recommended,
  reactHooks.configs.flat['recommended-latest'],
  {
    rules: {
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-unused-expressions': ['error', { allowShortCircuit: true }],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'sort-imports': ['error', { ignoreCase: true, ignoreDeclarationSort: true }],
      'react-hooks/exhaustive-deps': 'error',
      'react-hooks/todo': 'error', // code that the React Compiler skips isn't memoised
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      '@typescript-eslint/no-floating-promises': [
        'error',
        { allowForKnownSafePromises: [{ from: 'file', name: 'SafePromise', path: 'src/utils/safePromise.ts' }] },
      ],
    },
  },
  rulesFor(['**/*.js', 'index.ts'], { '@typescript-eslint/no-require-imports': 'off' }),
  rulesFor(
    ['src/**'],
    { 'no-restricted-imports': ['error', { paths: [wrappedByKit, unsafeOnPhones], patterns: [deviceLibraries] }] },
    'src/platform/**',
    'src/components/**',
    '**/*.test.*',
  ),
  rulesFor(
    ['src/components/**'],
    { 'no-restricted-imports': ['error', { paths: [unsafeOnPhones], patterns: [deviceLibraries] }] },
    '**/*.test.*',
  ),
  rulesFor(phoneSafeWrappers, { 'no-restricted-imports': ['error', { patterns: [deviceLibraries] }] }),
  rulesFor(
    ['src/**'],
    {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'Literal[value=/^#([0-9a-f]{3}|[0-9a-f]{6}|[0-9a-f]{8})$/i]',
          message: 'Colours belong to src/theme.',
        },
        {
          selector: 'JSXOpeningElement > JSXMemberExpression[object.name="Animated"][property.name=/ScrollView|List/]',
          message: 'Use AnimatedScrollView from the kit.',
        },
      ],
    },
    'src/theme/**',
    'src/platform/**',
    'src/resources/**',
    '**/*.test.*',
  ),
);
