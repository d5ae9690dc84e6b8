const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** Lets the native projects open the app by the name under which src/platform/registerApp.ts registers it. */
module.exports = (config) =>
  withMainActivity(withAppDelegate(config, rename(config.name)), rename(config.android.package));

const rename = (name) => (file) => {
  const { contents } = file.modResults;
  const renamed = contents.replace(
    /(getMainComponentName\(\): String = |withModuleName: )"[^"]*"/,
    (_, before) => before + JSON.stringify(name),
  );
  if (!renamed.includes(JSON.stringify(name))) {
    throw new Error('The native project does not say which component it opens');
  }
  file.modResults.contents = renamed;
  return file;
};
