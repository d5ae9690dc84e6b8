// Runs one of the TypeScript tools, in a fresh clone too: what is missing is installed first.
//   node tools/run.mjs tools/start.ts
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`This app needs Node 20.19 or later. This is Node ${process.versions.node}.`);
  process.exit(1);
}

/** The packages that a lock file names, by their place. */
function packagesIn(lockFile) {
  if (!existsSync(lockFile)) return {};
  const { '': _app, ...packages } = JSON.parse(readFileSync(lockFile, 'utf8')).packages;
  return packages;
}

function isInstalled() {
  const wanted = packagesIn('package-lock.json');
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.keys({ ...wanted, ...installed }).every(
    (place) =>
      installed[place]?.version === wanted[place]?.version ||
      // Made for another system.
      (wanted[place]?.optional && !installed[place]),
  );
}

if (!isInstalled()) {
  console.log('Installing the packages. This takes a minute, and only the first time.');
  const { status, stdout, stderr } = spawnSync('npm ci --include=dev', {
    shell: true,
    encoding: 'utf8',
  });
  if (status !== 0) {
    console.error(stdout + stderr);
    process.exit(1);
  }
}

// The tool finds its arguments as if it had been started directly.
process.argv.splice(1, 1);
await import('tsx');
await import(pathToFileURL(resolve(process.argv[1])));
