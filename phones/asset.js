const { registerAsset } = require('@react-native/assets-registry/registry');

/** Stands for every picture, sound and video that the app ships. */
module.exports = registerAsset({
  name: 'asset',
  type: 'png',
  hash: 'asset',
  httpServerLocation: '/assets',
  scales: [1],
  width: 100,
  height: 100,
});
