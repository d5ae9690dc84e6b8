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

module.exports = (api) => {
  api.cache.using(() => JSON.stringify(settingNames.map((name) => process.env[name])));
  return { presets: ['babel-preset-expo'], plugins: [inlineSettings] };
};
