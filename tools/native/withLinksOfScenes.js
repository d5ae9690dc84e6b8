const { withAppDelegate } = require('expo/config-plugins');
const { insertAfter } = require('./insertAfter');

/**
 * An iPhone hands over the link that opens the app only after the start. The service for links waits for it when it is
 * told that one follows, at most until the app is in front; otherwise it asks its server at once, without the link.
 */
module.exports = (config) =>
  withAppDelegate(config, (file) => {
    file.modResults.contents = insertAfter(
      file.modResults.contents,
      '    reactNativeFactory = factory\n',
      `    var launchOptions = launchOptions ?? [:]
    launchOptions[.userActivityDictionary] = [String: Any]()
`,
    );
    return file;
  });
