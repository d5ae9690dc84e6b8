const {
  AndroidConfig,
  withAndroidManifest,
  withMainApplication,
  withStringsXml,
} = require('expo/config-plugins');
const { insertAfter } = require('./insertAfter');

const SERVICE = 'com.braze.push.BrazeFirebaseMessagingService';

/**
 * Starts the marketing team's service with the Android app, and lets it show push messages and open their links. On an
 * iPhone src/platform/messagingService.ts starts it; the phone shows the messages by itself, but follows no link.
 */
module.exports = (config, settings) =>
  withStringsXml(
    withMainApplication(withAndroidManifest(config, addService), followApp),
    addSettings(settings),
  );

/**
 * Android hands what arrives to one service alone, the one with the highest priority. Our server's messages reach the
 * app another way; only a new address of the phone is noticed no earlier than at the next start.
 */
function addService(file) {
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
  const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== SERVICE);
  const arrival = {
    $: { 'android:priority': '1' },
    action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }],
  };
  const service = {
    $: { 'android:name': SERVICE, 'android:exported': 'false' },
    'intent-filter': [arrival],
  };
  application.service = [...others, service];
  return file;
}

/** Lets the service know when the app is opened and left: that is when it sends what it was told. */
function followApp(file) {
  file.modResults.contents = insertAfter(
    file.modResults.contents,
    'super.onCreate()\n',
    '    registerActivityLifecycleCallbacks(com.braze.BrazeActivityLifecycleCallbackListener())\n',
  );
  return file;
}

const addSettings =
  ({ apiKey, endpoint }) =>
  (file) => {
    const { resources } = file.modResults;
    const add = (type, name, value) => {
      const others = (resources[type] ?? []).filter(({ $ }) => $.name !== name);
      resources[type] = [...others, { $: { name }, _: value }];
    };
    add('string', 'com_braze_api_key', apiKey);
    if (endpoint) add('string', 'com_braze_custom_endpoint', endpoint);
    add('bool', 'com_braze_handle_push_deep_links_automatically', 'true');
    // The app hands over a new address itself. The service would do so for a member who has left, too.
    const registersItself =
      'com_braze_firebase_messaging_service_automatically_register_on_new_token';
    add('bool', registersItself, 'false');
    // Made by `expo-notifications`.
    add('drawable', 'com_braze_push_small_notification_icon', '@drawable/notification_icon');
    return file;
  };
