import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const COMMANDS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** Where Chrome lies on a Mac and on Windows. */
const APPLICATIONS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  join(process.env.PROGRAMFILES ?? '', 'Google/Chrome/Application/chrome.exe'),
];

/** The Chromium or Chrome that the environment names, or the first that this machine has. */
export function findBrowser() {
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => COMMANDS.map((command) => join(folder, command)));
  return (
    process.env.CHROMIUM ||
    process.env.CHROME ||
    [...onPath, ...APPLICATIONS, chromium.executablePath()].find(existsSync)
  );
}

/** How to start it. Bundles call the usual port; these calls are led to another back end. */
export const browserOptions = (backendUrl: string) => ({
  executablePath: findBrowser(),
  args: [`--host-resolver-rules=MAP localhost:4000 ${new URL(backendUrl).host}`],
});

/** Installs a browser where there is none. */
export function ensureBrowser() {
  if (findBrowser()) return;
  console.log('Installing Chromium. This takes a minute, and only the first time.');
  const commands = isDebianRoot()
    ? ['apt-get update', 'apt-get install --yes chromium']
    : ['npx playwright install chromium'];
  const outputs = commands.map((command) => {
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    const { stdout, stderr } = spawnSync(command, { shell: true, encoding: 'utf8', env });
    return stdout + stderr;
  });
  if (!findBrowser()) console.error(outputs.join(''));
}

const isDebianRoot = () =>
  process.getuid?.() === 0 &&
  existsSync('/etc/os-release') &&
  /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'));
