const alias = { '^@/(.*)$': '<rootDir>/src/$1' };

// For phones the store's libraries name files that plain Node cannot read.
const store = {
  '^immer$': require.resolve('immer'),
  '^react-redux$': require.resolve('react-redux'),
};

// Native modules that come with a stand-in for tests.
const device = {
  '^@react-native-async-storage/async-storage$':
    '@react-native-async-storage/async-storage/jest/async-storage-mock',
  '^@react-native-community/netinfo$': '@react-native-community/netinfo/jest/netinfo-mock.js',
  '^expo-audio$': '<rootDir>/tools/standIns/expo-audio.ts',
  '^expo-secure-store$': '<rootDir>/tools/standIns/expo-secure-store.ts',
};

const morning = '<rootDir>/tools/standIns/morning.ts';

/** Under src, `*.test.ts(x)` runs as on a phone and `*.web.test.ts(x)` as in a browser; the rest runs in plain Node. */
module.exports = {
  // In a fresh clone the first tests also compile all that they load.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'phone',
      preset: 'jest-expo',
      setupFiles: [morning],
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['\\.web\\.test\\.tsx?$'],
      moduleNameMapper: { ...alias, ...store, ...device },
    },
    {
      displayName: 'browser',
      preset: 'jest-expo/web',
      setupFiles: [morning, '<rootDir>/tools/standIns/browser.ts'],
      testMatch: ['<rootDir>/src/**/*.web.test.{ts,tsx}'],
      moduleNameMapper: {
        ...alias,
        // With it the file of its engine, which only a browser can read.
        '^@lottiefiles/dotlottie-web': '<rootDir>/tools/standIns/dotlottie-web.ts',
      },
    },
    {
      displayName: 'node',
      testEnvironment: 'node',
      setupFiles: [morning],
      testMatch: ['<rootDir>/{backend,tools}/**/*.test.ts'],
      transform: { '\\.ts$': ['babel-jest', { caller: { name: 'metro', platform: 'node' } }] },
    },
  ],
};
