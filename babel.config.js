const { settingNames } = require('./tools/settings');

/** What only journeys need stays out of all other bundles. */
const settingOf = (name) =>
  name.startsWith('E2E_') && process.env.CONFIG_ENV !== 'e2e' ? '' : process.env[name];

/** Writes the build's settings into the code in place of `process.env.NAME`. */
const inlineSettings = ({ types: t }) => ({
  visitor: {
    MemberExpression(path) {
      const name = path.node.property.name;
      if (!path.get('object').matchesPattern('process.env') || !settingNames.includes(name)) return;
      path.replaceWith(t.valueToNode(settingOf(name)));
    },
  },
});

/** Tests run without a bundler, and Node's own `import()` knows nothing of their modules. */
const importInTests = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      const load = template.expression('Promise.resolve().then(() => require(FILE))');
      call.replaceWith(load({ FILE: call.node.arguments[0] }));
    },
  },
});

module.exports = (api) => {
  const isTest = api.caller((caller) => caller?.bundler === 'jest');
  api.cache.using(() => JSON.stringify([isTest, settingNames.map((name) => process.env[name])]));
  return {
    presets: ['babel-preset-expo'],
    plugins: [inlineSettings, ...(isTest ? [importInTests] : [])],
  };
};
