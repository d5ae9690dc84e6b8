const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path').posix;

const SRC = join(__dirname, '../src');

/** Where each index of the app takes its names from: { '@/design/text': { H1: '@/design/text/headings', … }, … } */
exports.indexes = Object.fromEntries(
  readdirSync(SRC, { recursive: true })
    .filter((file) => file.endsWith('/index.ts'))
    .map((file) => {
      const index = join('@', file, '..');
      const exports = readFileSync(join(SRC, file), 'utf8').matchAll(
        /^export \{([^}]*)\} from '([^']+)'/gm,
      );
      const names = [...exports].flatMap(([, list, source]) =>
        list.split(',').map((name) => [name.trim(), source.replace(/^\./, index)]),
      );
      return [index, Object.fromEntries(names)];
    }),
);
