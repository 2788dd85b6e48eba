const base = require('jest-expo/jest-preset.js');

const SCRIPTS = '\\.[jt]sx?$';
const [transformer, options] = base.transform[SCRIPTS];

module.exports = {
  preset: 'jest-expo',
  resolver: './jest.resolver.js',
  testMatch: ['**/src/**/*.test.ts?(x)', '**/packages/**/*.test.ts?(x)', '**/sandbox/**/*.test.ts'],
  setupFiles: ['./jest.setup.js'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // The icons' own entry is for bundlers.
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  transform: {
    ...base.transform,
    [SCRIPTS]: [
      transformer,
      { ...options, plugins: [...(options.plugins ?? []), require.resolve('./jest.importAsRequire.js')] },
    ],
  },
  transformIgnorePatterns: base.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', '(?!mobx|hono|@hono|@zq|'),
  ),
};
