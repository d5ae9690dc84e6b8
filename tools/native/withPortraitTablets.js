const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const NAME = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/** Since Android 16 tablets and unfolded phones turn every app that doesn't ask them to respect how it lies. */
module.exports = (config) =>
  withAndroidManifest(config, (file) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    const others = (application.property ?? []).filter(({ $ }) => $['android:name'] !== NAME);
    const property = { $: { 'android:name': NAME, 'android:value': 'true' } };
    application.property = [...others, property];
    return file;
  });
