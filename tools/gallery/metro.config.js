const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const root = resolve(__dirname, '../..');
const config = getDefaultConfig(__dirname);

/** One page is bundled at a time, so that a page that is being changed disturbs no other. */
const places = {
  './pages/text': resolve(__dirname, 'pages', process.env.GALLERY_PAGE || 'text'),
};

// The packages and the code are those of the app.
config.watchFolders = [root];
config.resolver.assetExts.push('wasm');
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context,
    places[name] ?? name.replace(/^@\//, `${resolve(root, 'src')}/`),
    platform,
  );

module.exports = config;
