const { withPodfileProperties } = require('expo/config-plugins');

/** Builds an iPhone's libraries in the one way that Firebase allows. */
module.exports = (config) =>
  withPodfileProperties(config, (file) => {
    file.modResults['ios.useFrameworks'] = 'static';
    return file;
  });
