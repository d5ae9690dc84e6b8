import type { ExpoConfig } from 'expo/config';

const MIDNIGHT = '#002135';

const config: ExpoConfig = {
  name: process.env.APP_NAME || 'Rivazuru',
  slug: 'rivazuru',
  scheme: 'rivazuru',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  backgroundColor: MIDNIGHT,
  ios: { bundleIdentifier: 'zevuvad.zavivezurapp', supportsTablet: false },
  android: { package: 'zevuvad.zavivezurapp' },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-asset', 'expo-font', 'expo-secure-store', 'expo-status-bar'],
  experiments: { reactCompiler: true },
};

export default config;
