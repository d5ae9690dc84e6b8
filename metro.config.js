const { getDefaultConfig } = require('expo/metro-config');
const { settingNames } = require('./tools/settings');

const config = getDefaultConfig(__dirname);

// Settings are written into the code while it is transformed, so other settings need another cache.
config.cacheVersion = JSON.stringify(settingNames.map((name) => process.env[name] ?? ''));

module.exports = config;
