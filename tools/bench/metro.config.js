const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// The packages are those of the app.
module.exports = { ...getDefaultConfig(__dirname), watchFolders: [resolve(__dirname, '../..')] };
