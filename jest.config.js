const base = require('jest-expo/jest-preset.js');

const SCRIPTS = '\\.[jt]sx?$';
const [transformer, options] = base.transform[SCRIPTS];
const transform = [
  transformer,
  { ...options, plugins: [...(options.plugins ?? []), require.resolve('./jest.importAsRequire.js')] },
];

module.exports = {
  preset: 'jest-expo',
  resolver: './jest.resolver.js',
  // The first test of a file also compiles and loads the screens that it opens.
  testTimeout: 30_000,
  testMatch: ['**/src/**/*.test.ts?(x)', '**/packages/**/*.test.ts?(x)', '**/sandbox/**/*.test.ts'],
  setupFiles: ['./jest.setup.js'],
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
