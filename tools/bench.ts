import { startBackend } from '../backend/server';
import { controlBackend } from '../e2e/controlBackend';
import { ensureBrowser } from './browser';
import { bundle } from './bundle';
import { timePage } from './timePage';

const ROUNDS = 15;
const LIMIT = 3;

/** How long the app takes to its landing screen, against a page with a single text, and to the dashboard. */
async function bench() {
  ensureBrowser();
  const app = await bundleTo('dist');
  const singleText = await bundleTo('dist/single-text', 'tools/bench');
  const backend = await startBackend({ port: 0 });
  const backendUrl = backend.url;
  const { idToken } = await controlBackend(backendUrl).signIn('member@example.com');

  const pages = {
    landing: await timePage({ folder: app, text: 'Log in', backendUrl }),
    singleText: await timePage({ folder: singleText, text: 'Rivazuru', backendUrl }),
    dashboard: await timePage({ folder: app, text: 'DASHBOARD', backendUrl, idToken }),
  };
  const times: Record<keyof typeof pages, number[]> = {
    landing: [],
    singleText: [],
    dashboard: [],
  };
  for (let round = 0; round < ROUNDS; round++) {
    times.landing.push(await pages.landing());
    times.singleText.push(await pages.singleText());
    times.dashboard.push(await pages.dashboard());
  }
  await backend.close();

  const ratio = median(times.landing) / median(times.singleText);
  console.log(`Landing screen: ${median(times.landing).toFixed()} ms`);
  console.log(`A page with a single text: ${median(times.singleText).toFixed()} ms`);
  console.log(`Dashboard of a member who is signed in: ${median(times.dashboard).toFixed()} ms`);
  console.log(`Ratio, which must stay below ${LIMIT}: ${ratio.toFixed(2)}`);
  process.exitCode = ratio < LIMIT ? 0 : 1;
}

async function bundleTo(folder: string, project?: string) {
  const { passed, output } = await bundle('web', folder, project);
  if (!passed) throw new Error(output);
  return folder;
}

const median = (times: number[]) =>
  times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] as number;

bench();
