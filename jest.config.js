const base = require('jest-expo/jest-preset.js');

module.exports = {
  preset: 'jest-expo',
  resolver: './jest.resolver.js',
  testMatch: ['**/src/**/*.test.ts?(x)', '**/packages/**/*.test.ts?(x)', '**/sandbox/**/*.test.ts'],
  setupFiles: ['./jest.setup.js'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: base.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', '(?!mobx|hono|@hono|lucide-react-native|@zq|'),
  ),
};
