// Rules for the code, and for which folder may import which. Each list of floors goes from the top down, and
// a floor may only import those below it.

const PACKAGES = [
  ['oob-sdk', 'multi-profile', 'authentication-csa', 'authentication-virtual-keyboard', 'authentication'],
  ['components'],
  ['analytics'],
  ['core'],
  ['platform'],
];

/**
 * The order is the rule. `payments` may import `@/accounts` and the rooms after it, but not
 * `@/app`, `@/welcome`, `@/menu` or `@/home`. A room never counts as above itself, so it may use
 * its own `@/` path. A new folder in `src` has no floor until it is listed here.
 */
const ROOMS = [
  'app',
  'welcome',
  'menu',
  'home',
  'payments',
  'accounts',
  'web',
  'security',
  'links',
  'shared',
];

const NOT_ON_PHONES = 'The phones’ engine lacks it: see packages/platform/builtIns.ts.';
/**
 * Static members by the object that holds them. Every member becomes an entry of its own in the
 * rule below, so the seven names under `Intl` give seven entries.
 */
const LACKING = {
  Array: ['fromAsync'],
  Intl: [
    'DisplayNames',
    'ListFormat',
    'Locale',
    'PluralRules',
    'RelativeTimeFormat',
    'Segmenter',
    'supportedValuesOf',
  ],
  Map: ['groupBy'],
  Object: ['groupBy'],
  RegExp: ['escape'],
  Response: ['json'],
};
/**
 * Rules by name, in the shape that `rules` expects. The last override switches off the same keys
 * for code that doesn't run on phones, so a rule added here is lifted there without another edit.
 */
const phonesAlone = {
  'no-restricted-properties': [
    'error',
    ...Object.entries(LACKING).flatMap(([object, properties]) =>
      properties.map((property) => ({ object, property, message: NOT_ON_PHONES })),
    ),
  ],
  'no-restricted-globals': [
    'error',
    ...['crypto', 'FinalizationRegistry', 'Iterator', 'MessageChannel'].map((name) => ({
      name,
      message: NOT_ON_PHONES,
    })),
  ],
};

const byName = { group: ['**/packages/**', '@zq/*/**'], message: 'A package is imported by its name.' };
const noSandbox = { group: ['**/sandbox', '**/sandbox/**'], message: 'Only tests talk to the sandbox bank.' };
const noApplication = { group: ['@/**'], message: 'A package knows nothing of the application.' };
const DOWN = 'Imports point down only.';

/**
 * Returns a row that forbids imports in these files. If several rows fit a file, only the last one counts, so
 * each row repeats the common patterns.
 */
const forbid = (files, ...patterns) => ({
  files,
  rules: { 'typescript/no-restricted-imports': ['error', { patterns }] },
});

const packageFloors = PACKAGES.map((floor, index) => {
  const above = PACKAGES.slice(0, index).flat();
  // The packages at the top may import each other. The others import neither their neighbours nor themselves
  // by name.
  const others = (index === 0 ? [] : [...above, ...floor]).map((name) => `@zq/${name}`);
  return forbid(
    floor.map((name) => `packages/${name}/**`),
    byName,
    noSandbox,
    noApplication,
    ...(others.length > 0 ? [{ group: others, message: DOWN }] : []),
  );
});

/**
 * Makes one row for each room. `app` has nothing above it, so its row only holds the common
 * patterns. The `!` takes `RootStore` out of the first group, because that group would also reject
 * type imports. The second group then forbids it again, except as a type.
 */
const roomFloors = ROOMS.map((room, index) => {
  const above = ROOMS.slice(0, index).map((name) => `@/${name}/**`);
  return forbid(
    [`src/${room}/**`],
    byName,
    noSandbox,
    ...(above.length > 0
      ? [
          { group: [...above, '!@/app/store/RootStore'], message: DOWN },
          { group: ['@/app/store/RootStore'], message: DOWN, allowTypeImports: true },
        ]
      : []),
  );
});

/**
 * The order of `overrides` matters, because a later row replaces the same rule of an earlier one.
 * The row for tests follows the floors, so a test may import from any floor and from the sandbox,
 * and only `byName` still holds. The last row must stay behind anything that switches on the rules
 * of `phonesAlone`.
 */
export default {
  plugins: ['typescript', 'react', 'import', 'jest', 'unicorn', 'oxc'],
  jsPlugins: ['eslint-plugin-mobx'],
  categories: {
    correctness: 'error',
    suspicious: 'error',
  },
  ignorePatterns: ['dist', 'node_modules', 'public', 'android', 'ios', '/modules'],
  rules: {
    'mobx/exhaustive-make-observable': 'off',
    'mobx/missing-observer': 'off',
    'mobx/unconditional-make-observable': 'error',
    'mobx/missing-make-observable': 'error',
    'import/no-cycle': [
      'error',
      {
        ignoreTypes: true,
      },
    ],
    'import/no-unassigned-import': 'off',
    'import/no-named-as-default-member': 'off',
    'react/react-in-jsx-scope': 'off',
    'react/exhaustive-deps': 'error',
    'react/rules-of-hooks': 'error',
    'react/refs': 'off',
    'react/exhaustive-effect-dependencies': 'off',
    'react/globals': 'off',
    'react/no-unstable-nested-components': 'off',
    'react/set-state-in-effect': 'off',
    'typescript/no-floating-promises': 'error',
    'typescript/no-explicit-any': 'error',
    'typescript/no-unsafe-type-assertion': 'off',
    'typescript/consistent-type-imports': 'error',
    'unicorn/consistent-function-scoping': 'off',
    'typescript/no-extraneous-class': 'off',
    'typescript/no-redundant-type-constituents': 'off',
    'no-shadow': 'off',
    'no-underscore-dangle': 'off',
    // Prevents texts such as "null %" and "Votre bénéficiaire undefined".
    'typescript/restrict-template-expressions': [
      'error',
      { allowAny: true, allowArray: true, allowBoolean: true, allowNullish: false, allowNumber: true },
    ],
    eqeqeq: [
      'error',
      'always',
      {
        null: 'ignore',
      },
    ],
    'no-console': 'error',
    ...phonesAlone,
  },
  overrides: [
    ...packageFloors,
    ...roomFloors,
    forbid(['**/*.test.ts', '**/*.test.tsx'], byName),
    { files: ['scripts/**', 'sandbox/**', 'e2e/**', 'bench/**'], rules: { 'no-console': 'off' } },
    {
      files: ['**/*.test.*', 'scripts/**', 'sandbox/**', 'e2e/**', 'bench/**'],
      rules: { 'typescript/restrict-template-expressions': 'off' },
    },
    {
      files: [
        '**/*.web.*',
        '**/*.test.*',
        '**/testing/**',
        '*.js',
        'scripts/**',
        'sandbox/**',
        'e2e/**',
        'bench/**',
      ],
      rules: Object.fromEntries(Object.keys(phonesAlone).map((rule) => [rule, 'off'])),
    },
  ],
};
