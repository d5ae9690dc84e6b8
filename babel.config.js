const { settingNames } = require('./tools/settings');

/** Writes the build's settings into the code in place of `process.env.NAME`. */
const inlineSettings = ({ types: t }) => ({
  visitor: {
    MemberExpression(path) {
      const name = path.node.property.name;
      if (!path.get('object').matchesPattern('process.env') || !settingNames.includes(name)) return;
      path.replaceWith(t.valueToNode(process.env[name]));
    },
  },
});

// Phones run animations on a thread of their own, from a text of each function. A browser has no use for it.
const animationsInBrowser = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  api.cache.using(() => JSON.stringify([isWeb, settingNames.map((name) => process.env[name])]));
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    plugins: [inlineSettings, ...(isWeb ? [animationsInBrowser] : [])],
  };
};
