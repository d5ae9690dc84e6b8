const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
} = require('expo/config-plugins');
const { insertAfter } = require('./insertAfter');

/** Starts the error reports before the app's own code, which only joins them. */
module.exports = (config, { apiKey }) => {
  const steps = [
    withStartOnAndroid,
    withStartOnIos,
    (next) =>
      withAndroidManifest(next, (file) => {
        const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
        const name = 'com.bugsnag.android.API_KEY';
        AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, name, apiKey);
        return file;
      }),
    (next) =>
      withInfoPlist(next, (file) => {
        file.modResults.bugsnag = { apiKey };
        return file;
      }),
  ];
  return steps.reduce((next, step) => step(next), config);
};

const withStartOnAndroid = (config) =>
  withMainApplication(config, ({ modResults, ...file }) => {
    const contents = insertAfter(
      modResults.contents,
      'super.onCreate()\n',
      '    com.bugsnag.android.Bugsnag.start(this)\n',
    );
    return { ...file, modResults: { ...modResults, contents } };
  });

const withStartOnIos = (config) =>
  withAppDelegate(config, ({ modResults, ...file }) => {
    const imported = insertAfter(modResults.contents, 'import React\n', 'import Bugsnag\n');
    const contents = insertAfter(imported, ') -> Bool {\n', '    Bugsnag.start()\n');
    return { ...file, modResults: { ...modResults, contents } };
  });
