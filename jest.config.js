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
];

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/sandbox/**/*.test.ts?(x)'],
  setupFiles: ['<rootDir>/src/platform/testing/setup.ts'],
  transformIgnorePatterns: [`node_modules/(?!(${transpiled.join('|')}))`],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/android', '<rootDir>/.cache'],
};
