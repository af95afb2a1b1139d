/*
 * Sets the lint rules that hold the layers of the source apart, beside the usual ones for
 * TypeScript and hooks. `oneWay` builds a layer's ban on imports from the layers above it,
 * `ownViews` makes a zone for each feature folder but charts, and `distinctNames` is a rule for
 * file names. They meet in the exported list, where a later entry replaces the options an earlier
 * one gave to the same rule. The feature folders are read as the config loads, relative to the
 * working directory, so a new feature gets its zone without an entry here.
 */
import { readdirSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import importPlugin from 'eslint-plugin-import';
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** Imports point one way: the app, the features, then components and the navigation, then the core. */
const oneWay = (...patterns) => ({
  'no-restricted-imports': [
    'error',
    {
      paths: [
        {
          name: 'react-native',
          importNames: ['Alert', 'Modal', 'Switch', 'Dimensions', 'useWindowDimensions', 'BackHandler'],
          message:
            'The shared twin works in browsers too: showAlert, Overlay, TolvySwitch, deviceConstants, useSystemBack.',
        },
        {
          name: 'react-native',
          importNames: ['Text', 'TextInput'],
          message: 'The twins in components/text keep the size that the app gives them.',
        },
      ],
      patterns,
    },
  ],
});
/**
 * These groups are matched against the path as the import writes it, so `../../app/start` is
 * caught by the folder name in it. This one goes to features, components, navigation, core and
 * i18n alike.
 */
const noApp = { group: ['**/app/**'], message: 'What the app is put together from never reaches up to it.' };
const noFeatures = { group: ['**/features/**'], message: 'What features share moves down; nothing below reaches up.' };
/**
 * Goes to core and i18n alone; components and navigation share a layer and may import each other.
 */
const noComponents = { group: ['**/components/**', '**/navigation/**'], message: 'The core knows no screens.' };

/** A feature draws another one's views only from its folder `shared`. The charts are for all, and the showcase shows all. */
const ownViews = readdirSync('src/features')
  .filter((feature) => feature !== 'charts')
  .map((feature) => ({
    target: `src/features/!(${feature}|demo)/**`,
    from: `src/features/${feature}/**/{screens,components}/**`,
    message: `What others show of ${feature} lies in its folder shared.`,
  }));

/**
 * Cuts at the first dot, so `Text.tsx` and `Text.test.tsx` both give `Text` and don't count as
 * twins below.
 */
const nameOf = (file) => file.split('.')[0];

/** Macs and Windows take names that differ in case alone for one, and imports leave out the ending. */
const distinctNames = {
  // ESLint calls this for each file it lints, and `Program` is visited once in a file, so a file
  // gets one report at most.
  create: ({ filename, report }) => ({
    Program(node) {
      const name = nameOf(basename(filename));
      // The whole folder is read, subfolders included: beside `Charts.tsx`, a file `charts.ts` or
      // a folder `charts` is a twin. Equal names are skipped first, or the file would find itself.
      const twin = readdirSync(dirname(filename))
        .map(nameOf)
        .find((other) => other !== name && other.toLowerCase() === name.toLowerCase());
      if (twin) report({ node, message: `On Macs and Windows this is the same file as ${twin}.` });
    },
  }),
};

/**
 * The order matters. Options of a rule aren't merged, so each layer's `oneWay` repeats the bans on
 * react-native and adds its own patterns: a file in `src/core` ends with all three groups, one in
 * `src/features` with `noApp` alone. The entries that turn the rule off must stay behind the
 * layers, or a test in a feature would get the ban back.
 */
export default tseslint.config(
  { ignores: ['node_modules/', 'dist/', 'types/', '.expo/', 'android/', 'ios/', '**/*.js', '**/*.mjs'] },
  ...tseslint.configs.recommendedTypeChecked,
  {
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    plugins: { import: importPlugin, 'react-hooks': reactHooks, app: { rules: { 'distinct-names': distinctNames } } },
    settings: {
      'import/resolver': { typescript: true },
      'import/parsers': { '@typescript-eslint/parser': ['.ts', '.tsx'] },
    },
    linterOptions: { reportUnusedDisableDirectives: 'error' },
    rules: {
      'no-restricted-properties': [
        'error',
        { object: 'v', property: 'parse', message: "Its errors hold the data; take `parse` of the app's core." },
      ],
      'app/distinct-names': 'error',
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/no-restricted-paths': ['error', { basePath: import.meta.dirname, zones: ownViews }],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/require-await': 'off',
      '@typescript-eslint/unbound-method': 'off',
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: { attributes: false } }],
      ...oneWay(),
    },
  },
  { files: ['src/features/**'], rules: oneWay(noApp) },
  { files: ['src/components/**', 'src/navigation/**'], rules: oneWay(noApp, noFeatures) },
  { files: ['src/core/**', 'src/i18n/**'], rules: oneWay(noApp, noFeatures, noComponents) },
  {
    // After an `await` the person may have left; actions of an ended session never reach the effects.
    files: ['src/features/**'],
    ignores: ['**/*Effects.ts', '**/*.test.{ts,tsx}'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector:
            "CallExpression[callee.object.name='AppGlobal'][callee.property.name=/^(set(?!LogTimes|DicomCheckDate)|user|reset|edit)/]",
          message: 'Only effects write the session: return the data, and let a table of effects take them.',
        },
      ],
    },
  },
  // The twins themselves.
  {
    files: [
      'src/components/text/Text{,Input}.tsx',
      'src/components/touch/TolvySwitch.tsx',
      'src/core/deviceConstants.ts',
    ],
    rules: { 'no-restricted-imports': 'off' },
  },
  {
    files: ['**/*.test.{ts,tsx}', 'e2e/**', 'scripts/**', 'demo-service/**'],
    rules: { 'no-restricted-imports': 'off' },
  },
);
