const { AndroidConfig, withAndroidManifest, withStringsXml } = require('expo/config-plugins');

const SERVICE = 'com.braze.push.BrazeFirebaseMessagingService';

/** Lets Android phones show the push messages of the marketing team. An iPhone shows them by itself. */
module.exports = (config) => withStringsXml(withAndroidManifest(config, addService), addSettings);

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

function addSettings(file) {
  const { resources } = file.modResults;
  const add = (type, name, value) => {
    const others = (resources[type] ?? []).filter(({ $ }) => $.name !== name);
    resources[type] = [...others, { $: { name }, _: value }];
  };
  add('bool', 'com_braze_handle_push_deep_links_automatically', 'true');
  // Made by `expo-notifications`.
  add('drawable', 'com_braze_push_small_notification_icon', '@drawable/notification_icon');
  return file;
}
