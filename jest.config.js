const { transform } = require('jest-expo/jest-preset');

const [babel, options] = transform['\\.[jt]sx?$'];
// Node loads what is imported later like everything else.
const withImports = [babel, { ...options, plugins: ['@babel/plugin-transform-dynamic-import'] }];

module.exports = {
  preset: 'jest-expo',
  silent: true,
  // The first test of a file also pays for loading the app, on a busy machine many seconds.
  testTimeout: 30_000,
  testMatch: ['<rootDir>/{src,demo-service,scripts}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/scripts/jestSetup.ts'],
  // The preset leaves out the modules of d3.
  transform: { '\\.mjs$': withImports, '\\.[jt]sx?$': withImports },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|react-redux|redux-observable|@noble/.*|standard-navigation|d3-.*|internmap))',
  ],
};
