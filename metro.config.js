const { getDefaultConfig } = require('expo/metro-config');
const { settingNames } = require('./tools/settings');

const config = getDefaultConfig(__dirname);
// The player of vector animations in a browser.
config.resolver.assetExts.push('wasm');

// What is written into the code while it is transformed decides which cache fits.
config.cacheVersion = JSON.stringify(settingNames.map((name) => process.env[name]));

// A module is read when something of it is first used, so a start reads no screen that it doesn't show.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...request) => {
  const { transform, ...options } = await getTransformOptions(...request);
  return { ...options, transform: { ...transform, inlineRequires: true } };
};

module.exports = config;
