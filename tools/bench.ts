/*
 * Bundles the app for the web, takes three figures from it and holds each against a limit; one
 * figure above its limit makes the process end with code 1. The start is measured as a ratio to a
 * much smaller page, bundled apart, so that the speed of the machine weighs less than it would in
 * plain milliseconds.
 */
import { startBackend } from '../backend/server';
import { controlBackend } from '../e2e/controlBackend';
import { ensureBrowser } from './browser';
import { bundle } from './bundle';
import { measureGrowth } from './measureGrowth';
import { timePage } from './timePage';
import { timeRest } from './timeRest';

const ROUNDS = 15;

/** What the app takes of a phone, and how much that may be. */
async function bench() {
  ensureBrowser();
  const app = await bundleTo('dist/bench');
  // The awaits in this list run from top to bottom, so no measurement competes with another for
  // the processor.
  const figures = [
    {
      name: 'Landing screen, against a page with a single text',
      figure: await timeStart(app),
      limit: 3,
    },
    {
      name: 'Milliseconds of script in a second of a running rest',
      figure: await timeRest(app),
      limit: 4,
    },
    {
      name: 'Memory after 200 screens, against after 20',
      figure: await measureGrowth(app),
      limit: 1.2,
    },
  ];
  for (const { name, figure, limit } of figures) {
    // Compares the unrounded figure: 3.004 against 3 fails, though it is printed as 3.00. NaN
    // fails too.
    const sign = figure <= limit ? '✓' : '✗';
    console.log(`${sign} ${name}: ${figure.toFixed(2)} (at most ${limit})`);
  }
  process.exitCode = figures.every(({ figure, limit }) => figure <= limit) ? 0 : 1;
}

/** How many times as long the landing screen takes as a page with a single text. */
async function timeStart(app: string) {
  const singleText = await bundleTo('dist/single-text', 'tools/bench');
  // Port 0 leaves the choice of a free port to the system, so the address has to be read from the
  // back end afterwards.
  const backend = await startBackend({ port: 0 });
  const backendUrl = backend.url;
  const { idToken } = await controlBackend(backendUrl).signIn('member@example.com');

  // Each timePage resolves to a function, and each call of that function gives one time.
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
  // The pages take turns within a round, so a slow spell of the machine touches all three and not
  // just one.
  for (let round = 0; round < ROUNDS; round++) {
    times.landing.push(await pages.landing());
    times.singleText.push(await pages.singleText());
    times.dashboard.push(await pages.dashboard());
  }
  await backend.close();

  console.log(`Landing screen: ${median(times.landing).toFixed()} ms`);
  console.log(`A page with a single text: ${median(times.singleText).toFixed()} ms`);
  console.log(`Dashboard of a member who is signed in: ${median(times.dashboard).toFixed()} ms`);
  // The dashboard is printed but not judged. With medians of 300 and 120 ms this gives 2.5, within
  // the limit of 3.
  return median(times.landing) / median(times.singleText);
}

async function bundleTo(folder: string, project?: string) {
  const { passed, output } = await bundle('web', folder, project);
  if (!passed) throw new Error(output);
  return folder;
}

/**
 * Sorts a copy, then takes the middle: of 15 times, index 7. An even number of times would give
 * the upper of the two in the middle.
 */
const median = (times: number[]) =>
  times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] as number;

bench();
