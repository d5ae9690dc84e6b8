const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * React Native measures a text by the advance of its letters. Since Android 15 the system breaks lines by their ink, and
 * the last letter of a leaning text falls off.
 */
module.exports = (config) =>
  withAndroidStyles(config, (file) => {
    file.modResults = AndroidConfig.Styles.assignStylesValue(file.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return file;
  });
