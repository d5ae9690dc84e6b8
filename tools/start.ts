import type { ChildProcess } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createInterface } from 'node:readline';
import { setTimeout as delay } from 'node:timers/promises';
import { startBackend } from '../backend/server';
import { freePort } from './freePort';
import { startTool } from './runTool';

async function start() {
  console.log('Starting the local back end and the app …');
  const backend = await startBackend({ port: await freePort(Number(process.env.PORT || 4000)) });
  const port = await freePort(8081);
  endTogether(startBundler(port, backend.url));

  const address = `http://localhost:${port}`;
  await loadOnce(address);
  console.log(`
  Open      ${address}
  Sign in   member@example.com, in the middle of a program
            second@example.com, has just signed up
  Password  training1
  Stop      Ctrl-C
`);
}

function startBundler(port: number, backendUrl: string) {
  // Addresses that a developer has set go before those of the local back end.
  for (const file of ['.env.local', '.env']) {
    if (existsSync(file)) process.loadEnvFile(file);
  }
  const bundler = startTool('expo/bin/cli', ['start', '--port', String(port)], {
    API_URL: process.env.API_URL || `${backendUrl}/api`,
    FITNESS_API_URL: process.env.FITNESS_API_URL || `${backendUrl}/fitness`,
    OAUTH_DOMAIN: process.env.OAUTH_DOMAIN || `${backendUrl}/identity`,
    EXPO_NO_TYPESCRIPT_SETUP: '1',
    // Otherwise Expo fetches a debugger for phones, in a process that outlives it.
    EXPO_UNSTABLE_HEADLESS: '1',
  });
  for (const stream of [bundler.stdout, bundler.stderr]) {
    createInterface(stream).on('line', (line) => {
      if (!SMALL_TALK.test(line)) console.log(line);
    });
  }
  return bundler;
}

/** Ends the bundler when this process is asked to end, and this process with the bundler. */
function endTogether(bundler: ChildProcess) {
  let status = 1;
  const stop = () => {
    status = 0;
    bundler.kill();
  };
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);
  // npm gives a SIGTERM to a shell, which ends without passing it on.
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && stop(), 500);

  bundler.on('close', () => process.exit(status));
}

/** What the bundler and React say although all is well, and the inside of their stack traces. */
const SMALL_TALK = new RegExp(
  [
    '^\\s*$',
    '^Using src/app as the root',
    '^Skipping TypeScript setup',
    '^Waiting on ',
    '^Logs for your project',
    '^\\w+ Bundled \\d+ms',
    'Download the React DevTools',
    'Running application "main"',
    // A tab and its first screen share a name.
    'Found screens with the same name',
    '^AppStack > .*, AppStack > ',
    '^This can cause confusing behavior',
    '^ \\{.*"rootTag"',
    '^Development-level warnings',
    '^Performance optimizations',
    '^\\s+at .*(node_modules|<anonymous>)',
  ].join('|'),
);

/** Waits for the page and asks for its code, so that the first visitor finds it ready. */
async function loadOnce(address: string) {
  const page = await fetch(address).catch(() => undefined);
  if (!page) {
    await delay(200);
    return loadOnce(address);
  }
  const [, script = ''] = /<script src="([^"]+)"/.exec(await page.text()) ?? [];
  await (await fetch(new URL(script.replaceAll('&amp;', '&'), address))).text();
}

start();
