// Dates are tested where the clock changes and the day starts before UTC's.
process.env.TZ = 'Europe/Amsterdam';

// Packages that are published as modules and have to be translated for the test runner.
const translated = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo',
  '@expo',
  '@react-navigation',
  '@shopify',
  '@kontent-ai',
  '@noble',
  '@snowplow',
  'uuid',
  'nitro-core',
  'immer',
  '@reduxjs',
  'react-redux',
  'character-entities-html4',
  '@date-fns',
  'date-fns',
  'hono',
  '@hono',
  'idb-keyval',
  'uqr',
];

module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: './tools/jest/environment.js',
  setupFiles: ['./tools/jest/settings.js'],
  setupFilesAfterEnv: ['./tools/jest/patience.js'],
  testTimeout: 20_000,
  moduleNameMapper: {'^react-native$': 'react-native-web'},
  transformIgnorePatterns: [`/node_modules/(?!(${translated.join('|')})(/|.*))`],
  testMatch: [
    '<rootDir>/src/**/*.test.{ts,tsx}',
    '<rootDir>/sandbox/**/*.test.ts',
    '<rootDir>/tools/**/*.test.ts',
  ],
};
