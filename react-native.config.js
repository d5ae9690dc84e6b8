// Gradle and Xcode ask here without the app's settings.
require('@expo/env').load(__dirname, { silent: true });

const {
  BRANCH_KEY,
  BRAZE_API_KEY,
  BUGSNAG_API_KEY,
  FIREBASE_ANDROID_FILE,
  FIREBASE_IOS_FILE,
  MIXPANEL_TOKEN,
} = process.env;
const hasFirebase = FIREBASE_ANDROID_FILE && FIREBASE_IOS_FILE;

const sdks = {
  'mixpanel-react-native': MIXPANEL_TOKEN,
  '@braze/react-native-sdk': BRAZE_API_KEY,
  '@bugsnag/react-native': BUGSNAG_API_KEY,
  'react-native-branch': BRANCH_KEY,
  '@react-native-firebase/app': hasFirebase,
  '@react-native-firebase/messaging': hasFirebase,
  // Its release 2.4 asks for a repository that Gradle 9 no longer knows.
  'react-native-mparticle': false,
};

/** An outside service without a key stays out of the native projects too. */
const unused = Object.entries(sdks)
  .filter(([, key]) => !key)
  .map(([name]) => [name, { platforms: { android: null, ios: null } }]);

module.exports = {
  dependencies: {
    ...Object.fromEntries(unused),
    // The player of iPhones doesn't cast.
    'react-native-google-cast': { platforms: { ios: null } },
  },
};
