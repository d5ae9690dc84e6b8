const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const { insertAfter } = require('./insertAfter');

/** Lets the native projects open the app by the name under which src/platform/registerApp.ts registers it. */
module.exports = (config) => withMainActivity(withAppDelegate(config, nameOnIos), nameOnAndroid);

function nameOnIos(file) {
  // The scene asks here. Without an answer it opens "main".
  const property = '  let reactNativeFactoryModuleName = ';
  const former = new RegExp(`^${property}.*\n`, 'm');
  file.modResults.contents = insertAfter(
    file.modResults.contents.replace(former, ''),
    'var reactNativeFactory: RCTReactNativeFactory?\n',
    `${property}${JSON.stringify(file.name)}\n`,
  );
  return file;
}

function nameOnAndroid(file) {
  const { contents } = file.modResults;
  const place = /(?<=getMainComponentName\(\): String = )"[^"]*"/;
  if (!place.test(contents)) {
    throw new Error('The native project does not say which component it opens');
  }
  file.modResults.contents = contents.replace(place, () => JSON.stringify(file.android.package));
  return file;
}
