const { indexes } = require('./tools/indexes');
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

/** Takes a name from the file behind an index, so that whoever uses one name reads one file. */
const directImports = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { specifiers, source } = path.node;
      const names = indexes[source.value];
      const fileOf = ({ imported }) => names?.[imported?.name];
      if (!specifiers.some(fileOf)) return;
      path.replaceWithMultiple(
        specifiers.map((specifier) =>
          t.importDeclaration([specifier], t.stringLiteral(fileOf(specifier) ?? source.value)),
        ),
      );
    },
  },
});

/** Tests have no bundler, and Node's own `import()` knows nothing of their modules. */
const importInTests = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      const load = template.expression('Promise.resolve().then(() => require(FILE))');
      call.replaceWith(load({ FILE: call.node.arguments[0] }));
    },
  },
});

// Phones run animations on a thread of their own, from a text of each function. A browser has no use for it.
const animationsInBrowser = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isTest = api.caller((caller) => caller?.bundler === 'jest');
  // While one works on the app, an index can change under the files that use it.
  const isRelease = api.caller((caller) => caller?.isDev === false);
  api.cache.using(() =>
    JSON.stringify([isWeb, isTest, isRelease, settingNames.map((name) => process.env[name])]),
  );
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    plugins: [
      inlineSettings,
      ...(isRelease ? [directImports] : []),
      ...(isTest ? [importInTests] : []),
      ...(isWeb ? [animationsInBrowser] : []),
    ],
  };
};
