/** Packages (by the beginning of their name) that ship untranspiled modules, and so go through Babel like our code. */
const transpiled = [
  'expo',
  '@expo',
  'jest-expo',
  'react-native',
  '@react-native',
  '@react-navigation',
  'react-redux',
  '@reduxjs/toolkit',
  'immer',
  '@launchdarkly',
  'parse5',
  'entities',
];

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/sandbox/**/*.test.ts?(x)'],
  setupFiles: ['<rootDir>/src/platform/testing/setup.ts'],
  transformIgnorePatterns: [`node_modules/(?!(${transpiled.join('|')}))`],
  // A limit for tests that hang; five seconds fail sound ones on a busy machine.
  testTimeout: 30_000,
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/android', '<rootDir>/.cache'],
};
