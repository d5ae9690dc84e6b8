const expo = require('@expo/metro-config/build/transform-worker/transform-worker');

/**
 * Expo's own transformer, but for browsers without a getter for each export. They serve files that import
 * each other in circles, of which this app has none, and a start that makes thousands of them takes longer.
 */
module.exports = {
  ...expo,
  transform(config, root, file, data, options) {
    const forBrowsers = { ...options.customTransformOptions, liveBindings: 'false' };
    return expo.transform(config, root, file, data, {
      ...options,
      ...(options.platform === 'web' && { customTransformOptions: forBrowsers }),
    });
  },
};
