import type { ExpoConfig } from 'expo/config';

const MIDNIGHT = '#002135';

const {
  ANDROID_OAUTH_REDIRECT_URL,
  BRANCH_KEY,
  BRAZE_API_KEY,
  BRAZE_ENDPOINT,
  BUGSNAG_API_KEY,
  FIREBASE_ANDROID_FILE,
  FIREBASE_IOS_FILE,
} = process.env;
const hasFirebase = Boolean(FIREBASE_ANDROID_FILE && FIREBASE_IOS_FILE);

const SCHEME = 'rivazuru';
const signInScheme = ANDROID_OAUTH_REDIRECT_URL?.split(':')[0]?.toLowerCase() ?? '';

const LINKS_MODULE = '@config-plugins/react-native-branch';

const face = (fontFamily: string, file: string, weight: number) => ({
  fontFamily,
  fontDefinitions: [{ path: `./src/assets/fonts/${file}.ttf`, weight }],
});

const config: ExpoConfig = {
  name: process.env.APP_NAME || 'Rivazuru',
  slug: 'rivazuru',
  scheme: SCHEME,
  version: '1.0.0',
  // Screens that may lie say so themselves; on an iPhone `expo-screen-orientation` lets them.
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  backgroundColor: MIDNIGHT,
  icon: './src/assets/icon/icon.png',
  ios: {
    bundleIdentifier: 'zevuvad.zavivezurapp',
    supportsTablet: false,
    googleServicesFile: FIREBASE_IOS_FILE || undefined,
    infoPlist: {
      NSPhotoLibraryAddUsageDescription: 'Saves the pictures that you share.',
      // Instagram takes a picture from the library.
      NSPhotoLibraryUsageDescription:
        'Puts the pictures that you choose into your recipes, posts and progress, and hands those that you share to Instagram.',
    },
  },
  android: {
    package: 'zevuvad.zavivezurapp',
    // Android leads back from the sign-in page only by a scheme that is named here. Those of the web belong to browsers.
    scheme: [signInScheme].filter((scheme) => !['', SCHEME, 'http', 'https'].includes(scheme)),
    googleServicesFile: FIREBASE_ANDROID_FILE || undefined,
    // Libraries ask for them, for what the app doesn't do. WRITE_EXTERNAL_STORAGE is none of them: up to Android 9
    // the camera needs it.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    adaptiveIcon: {
      foregroundImage: './src/assets/icon/adaptive-foreground.png',
      backgroundImage: './src/assets/icon/adaptive-background.png',
      monochromeImage: './src/assets/icon/adaptive-monochrome.png',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/icon/favicon.png' },
  plugins: [
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    './tools/native/withComponentName',
    './tools/native/withWholeTexts',
    './tools/native/withPortraitTablets',
    './tools/native/withRoomForSavedWorkouts',
    [
      './tools/native/withShareApps',
      {
        ios: ['fbauth2', 'fb', 'instagram'],
        android: ['com.facebook.katana', 'com.instagram.android'],
      },
    ],
    './tools/native/withGoogleCast',
    'expo-asset',
    ['expo-secure-store', { faceIDPermission: false }],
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
    [
      'expo-image-picker',
      {
        cameraPermission: 'Takes the photos for your recipes, posts, progress and profile.',
        microphonePermission: false,
      },
    ],
    ['expo-notifications', { icon: './src/assets/icon/adaptive-monochrome.png', color: MIDNIGHT }],
    [
      '@kingstinct/react-native-healthkit',
      {
        background: false,
        NSHealthShareUsageDescription: 'Shows whether your workouts have reached Apple Health.',
        NSHealthUpdateUsageDescription: 'Saves your finished workouts to Apple Health.',
      },
    ],
    ...(hasFirebase
      ? [
          '@react-native-firebase/app',
          '@react-native-firebase/messaging',
          './tools/native/withStaticFrameworks',
        ]
      : []),
    ...(BRAZE_API_KEY
      ? [
          [
            './tools/native/withMarketingMessages',
            { apiKey: BRAZE_API_KEY, endpoint: BRAZE_ENDPOINT },
          ] as [string, object],
        ]
      : []),
    ...(BUGSNAG_API_KEY
      ? [['./tools/native/withErrorReports', { apiKey: BUGSNAG_API_KEY }] as [string, object]]
      : []),
    // It starts the service for links along with the app, key or no key.
    ['./tools/native/withoutModules', BRANCH_KEY ? [] : [LINKS_MODULE]],
    ...(BRANCH_KEY
      ? [
          [LINKS_MODULE, { apiKey: BRANCH_KEY }] as [string, object],
          './tools/native/withLinksOfScenes',
        ]
      : []),
  ],
  experiments: { reactCompiler: true },
};

export default config;
