const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

/** Lets the app see whether the apps that it shares pictures with are installed. */
module.exports = (config, { ios, android }) =>
  withInfoPlist(
    withAndroidManifest(config, (file) => {
      const { manifest } = file.modResults;
      const shareApps = { package: android.map((name) => ({ $: { 'android:name': name } })) };
      manifest.queries = [...(manifest.queries ?? []), shareApps];
      return file;
    }),
    (file) => {
      file.modResults.LSApplicationQueriesSchemes = ios;
      return file;
    },
  );
