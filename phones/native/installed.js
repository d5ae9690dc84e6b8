const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  combineSchemasInFileList,
} = require('@react-native/codegen/lib/cli/combine/combine-js-to-schema');
const { dependencies } = require('../../package.json');

const PACKAGES = join(__dirname, '../../node_modules');

/** The functions of React Native's native modules and those of its libraries, by the types from which they are built. */
exports.readNativeModules = (platform) => {
  const folders = Object.keys(dependencies).flatMap((name) => {
    const { codegenConfig } = require(join(PACKAGES, name, 'package.json'));
    return codegenConfig ? [join(PACKAGES, name, codegenConfig.jsSrcsDir ?? 'src')] : [];
  });
  const { modules } = combineSchemasInFileList(folders, platform);
  const described = Object.values(modules).filter(
    ({ type, excludedPlatforms = [] }) =>
      // What is written in C++ excludes both, and serves both.
      type === 'NativeModule' && String(excludedPlatforms).toLowerCase() !== platform,
  );
  return Object.fromEntries(
    described.map(({ moduleName, spec }) => [
      moduleName,
      Object.fromEntries(
        spec.methods.map(({ name, typeAnnotation }) => {
          const { returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation;
          return [name, returnTypeAnnotation.type === 'PromiseTypeAnnotation' ? 'later' : 'now'];
        }),
      ),
    ]),
  );
};

/** The same of Expo's modules, with their classes and views. They are described only by their sources. */
exports.readExpoModules = (platform) => {
  const [folder, ending] = platform === 'android' ? ['android/src/main', '.kt'] : ['ios', '.swift'];
  const files = readdirSync(PACKAGES)
    .filter(
      (name) => /^expo(?!-modules-core)/.test(name) && existsSync(join(PACKAGES, name, folder)),
    )
    .flatMap((name) =>
      readdirSync(join(PACKAGES, name, folder), { recursive: true, encoding: 'utf8' })
        .filter((file) => file.endsWith(ending))
        .map((file) => join(PACKAGES, name, folder, file)),
    );
  return Object.fromEntries(files.flatMap((file) => readDefinition(readFileSync(file, 'utf8'))));
};

const CLASS = /\bClass(?:<\w+>)?\((?:"(\w+)")?(?:, )?(?:(\w+)(?:::class|\.self))?\) \{/g;

function readDefinition(text) {
  const [, name, constant] = /\bName\((?:"(\w+)"|(\w+))\)/.exec(text) ?? [];
  if (!name && !constant) return [];

  const classes = {};
  let rest = text;
  for (const { 0: opening, 1: given, 2: type, index } of text.matchAll(CLASS)) {
    const block = blockAt(text, index + opening.length);
    classes[given ?? type] = functionsIn(block);
    rest = rest.replace(block, '');
  }
  const events = [...rest.matchAll(/\bEvents\(([^)]*)\)/g)].flatMap(([, list]) =>
    [...list.matchAll(/"(\w+)"/g)].map(([, event]) => event),
  );
  const module = { functions: functionsIn(rest), classes, props: namesIn(rest, 'Prop'), events };
  return [[name ?? new RegExp(`${constant} = "(\\w+)"`).exec(text)?.[1], module]];
}

/** What stands between here and the brace that closes the block. */
function blockAt(text, start) {
  let end = start;
  for (let depth = 1; depth > 0; end++) {
    if (text[end] === '{') depth++;
    if (text[end] === '}') depth--;
  }
  return text.slice(start, end);
}

const namesIn = (text, kind) =>
  [...text.matchAll(new RegExp(`\\b${kind}(?:<[^(]*>)?\\(\\s*"(\\w+)"`, 'g'))].map(
    ([, name]) => name,
  );

const functionsIn = (text) => ({
  ...Object.fromEntries(namesIn(text, 'Function').map((name) => [name, 'now'])),
  ...Object.fromEntries(namesIn(text, 'AsyncFunction').map((name) => [name, 'later'])),
});
