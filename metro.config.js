const { getDefaultConfig } = require('expo/metro-config');
const { indexes } = require('./tools/indexes');
const { settingNames } = require('./tools/settings');

const config = getDefaultConfig(__dirname);
// The player of vector animations in a browser.
config.resolver.assetExts.push('wasm');
config.transformerPath = require.resolve('./tools/transformer');

// What is written into the code while it is transformed decides which cache fits.
config.cacheVersion = JSON.stringify([indexes, settingNames.map((name) => process.env[name])]);

// A module is read when something of it is first used, so a start reads no screen that it doesn't show.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...request) => {
  const { transform, ...options } = await getTransformOptions(...request);
  return { ...options, transform: { ...transform, inlineRequires: true } };
};

// Expo would load what two screens share at every start. This way it comes with the first screen that is fetched.
config.transformer.asyncRequireModulePath = require.resolve('./tools/importFile');
const { customSerializer } = config.serializer;
config.serializer.customSerializer = async (...request) => {
  const bundle = await customSerializer(...request);
  const files = (bundle.artifacts ?? []).filter(({ type }) => type === 'js');
  const shared = files.find(({ filename }) => filename.includes('/__common-'));
  if (!shared) return bundle;

  shared.metadata.isAsync = true;
  const entry = files.find(({ metadata }) => metadata.requires.includes(shared.filename));
  entry.metadata.requires = entry.metadata.requires.filter((name) => name !== shared.filename);
  entry.source = `globalThis.sharedFile='/${shared.filename}';${entry.source}`;
  return bundle;
};

module.exports = config;
