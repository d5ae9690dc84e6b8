import type { ExpoConfig } from 'expo/config';

const MIDNIGHT = '#002135';

const face = (fontFamily: string, file: string, weight: number) => ({
  fontFamily,
  fontDefinitions: [{ path: `./src/assets/fonts/${file}.ttf`, weight }],
});

const config: ExpoConfig = {
  name: process.env.APP_NAME || 'Rivazuru',
  slug: 'rivazuru',
  scheme: 'rivazuru',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  backgroundColor: MIDNIGHT,
  icon: './src/assets/icon/icon.png',
  ios: { bundleIdentifier: 'zevuvad.zavivezurapp', supportsTablet: false },
  android: {
    package: 'zevuvad.zavivezurapp',
    adaptiveIcon: {
      foregroundImage: './src/assets/icon/adaptive-foreground.png',
      backgroundImage: './src/assets/icon/adaptive-background.png',
      monochromeImage: './src/assets/icon/adaptive-monochrome.png',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/icon/favicon.png' },
  plugins: [
    'expo-asset',
    'expo-secure-store',
    [
      'expo-font',
      {
        // iOS knows a face by the name inside its file, Android by the name given here.
        ios: { fonts: ['./src/assets/fonts'] },
        android: {
          fonts: [
            face('Zaravovadi VF Medium', 'Archivo-Wide', 800),
            face('Better Times', 'InstrumentSerif-Italic', 400),
            face('RoreruzuvoZov-Regular', 'Archivo-Regular', 400),
            face('RoreruzuvoZov-SemiBold', 'Archivo-SemiBold', 600),
            face('RoreruzuvoZov-Bold', 'Archivo-Bold', 700),
            face('ProximaNova-Bold', 'Archivo-Bold', 700),
          ],
        },
      },
    ],
    [
      'expo-splash-screen',
      { image: './src/assets/icon/splash.png', imageWidth: 160, backgroundColor: MIDNIGHT },
    ],
  ],
  experiments: { reactCompiler: true },
};

export default config;
