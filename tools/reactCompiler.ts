import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { transformSync } from '@babel/core';
import type { LoggerEvent } from 'babel-plugin-react-compiler';
import { version } from 'babel-plugin-react-compiler/package.json';

/** The files that passed the last time, by their texts: to compile all of them takes a while. */
const PASSED = 'node_modules/.cache/react-compiler.json';

/** What keeps the React Compiler from a component or hook in a file, unless that is wanted there for a reason. */
function complaintsAbout(file: string, text: string) {
  const complaints: string[] = [];
  if (/'use no memo';(?! \/\/ )/.test(text)) {
    complaints.push(`${file}: 'use no memo'; needs a reason beside it, as a comment`);
  }
  const logEvent = (_file: string, event: LoggerEvent) => {
    if (event.kind !== 'CompileError') return;
    const left = text.slice(event.fnLoc?.start.index, event.fnLoc?.end.index);
    if (left.includes("'use no memo'")) return;
    complaints.push(event.detail.printErrorMessage(text, { eslint: false }));
  };
  transformSync(text, {
    filename: file,
    configFile: false,
    code: false,
    parserOpts: {
      sourceFilename: file,
      plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'],
    },
    plugins: [['react-compiler', { panicThreshold: 'none', logger: { logEvent } }]],
  });
  return complaints;
}

function check() {
  const known = new Set(existsSync(PASSED) ? JSON.parse(readFileSync(PASSED, 'utf8')) : []);
  const passed: string[] = [];
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  for (const name of files.filter((name) => /(?<!\.test)\.tsx?$/.test(name))) {
    const file = join('src', name);
    const text = readFileSync(file, 'utf8');
    const mark = createHash('sha1').update(version).update(text).digest('base64');
    const complaints = known.has(mark) ? [] : complaintsAbout(file, text);
    if (complaints.length === 0) passed.push(mark);
    else process.exitCode = 1;
    for (const complaint of complaints) console.log(`${complaint}\n`);
  }
  mkdirSync(dirname(PASSED), { recursive: true });
  writeFileSync(PASSED, JSON.stringify(passed));
}

check();
