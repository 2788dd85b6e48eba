const base = require('jest-expo/jest-preset.js');

const SCRIPTS = '\\.[jt]sx?$';
const [transformer, options] = base.transform[SCRIPTS];

/**
 * Returns the settings for the tests of one platform. A module can have a file for each platform, or ask for
 * the platform when it is compiled.
 */
const testsOn = (platform, testMatch) => {
  const transform = [
    transformer,
    {
      ...options,
      caller: { ...options.caller, platform },
      plugins: [...(options.plugins ?? []), require.resolve('./jest.importAsRequire.js')],
    },
  ];
  return {
    displayName: platform,
    preset: 'jest-expo',
    haste: { ...base.haste, defaultPlatform: platform },
    resolver: './jest.resolver.js',
    testMatch,
    // The bank's native modules have their own tests.
    modulePathIgnorePatterns: ['<rootDir>/modules/'],
    setupFiles: ['./jest.setup.js'],
    setupFilesAfterEnv: ['./jest.warnings.js'],
    moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
    transform: {
      '\\.iife\\.js$': './scripts/textTransformer.js',
      ...base.transform,
      [SCRIPTS]: transform,
      '\\.mjs$': transform,
    },
    transformIgnorePatterns: base.transformIgnorePatterns.map((pattern) =>
      pattern.replace(
        '(?!',
        '(?!mobx|hono|@hono|lucide|@zq|@noble|web-vitals|htmlparser2|domhandler|domutils|domelementtype|entities|dom-serializer|',
      ),
    ),
  };
};

module.exports = {
  // The first test of a file also compiles and loads the screens that it opens.
  testTimeout: 30_000,
  projects: [
    testsOn('ios', [
      '**/src/**/*.test.ts?(x)',
      '**/packages/**/*.test.ts?(x)',
      '**/sandbox/**/*.test.ts',
      '**/scripts/**/*.test.ts',
    ]),
    testsOn('android', ['**/src/app/start.test.tsx']),
  ],
};
