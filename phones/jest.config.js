const { dirname } = require('node:path');
const { readExpoModules, readNativeModules } = require('./native/installed');

/** The whole app on a phone of one kind: its code for phones and React Native's own, on a native half that is played. */
const phone = (platform) => ({
  displayName: platform,
  rootDir: dirname(__dirname),
  roots: ['<rootDir>/phones'],
  testEnvironment: '<rootDir>/phones/PhoneEnvironment.ts',
  setupFiles: ['<rootDir>/tools/standIns/morning.ts', '<rootDir>/phones/startReactNative.ts'],
  globals: {
    NATIVE_MODULES: readNativeModules(platform),
    EXPO_MODULES: readExpoModules(platform),
  },

  // What Metro does for phones.
  haste: { defaultPlatform: platform, platforms: ['android', 'ios', 'native'] },
  resolver: '<rootDir>/phones/resolver.js',
  moduleNameMapper: {
    '\\.(gif|jpg|png|mp[34]|wav)$': '<rootDir>/phones/asset.js',
    '^@/(.*)$': '<rootDir>/src/$1',
    // Its native half is a second engine, which moves views while the first one is busy.
    '^react-native-worklets$': 'react-native-worklets/src/mock.ts',
  },
  transform: {
    '\\.[cm]?[jt]sx?$': ['babel-jest', { caller: { name: 'metro', bundler: 'jest', platform } }],
  },
  // The back end runs in Node as it is.
  transformIgnorePatterns: ['/node_modules/(@hono|hono|graphql)/'],
});

module.exports = {
  projects: [phone('android'), phone('ios')],
  // In a fresh clone all that the app loads is compiled first.
  testTimeout: 600_000,
};
