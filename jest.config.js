/** Packages that ship untranspiled modules, and therefore go through Babel like our own code. */
const transpiled = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-native/.*',
  '@react-navigation/.*',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'immer',
  '@reduxjs/toolkit',
  'react-redux',
  'react-native-.*',
  '@launchdarkly/.*',
];

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/sandbox/**/*.test.ts?(x)'],
  setupFiles: ['<rootDir>/src/platform/testing/setup.ts'],
  transformIgnorePatterns: [`node_modules/(?!((${transpiled.join('|')})/))`],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/android', '<rootDir>/.cache'],
};
