/*
 * Runs the project's checks and sets a failing exit code if one of them did not pass. Each check
 * gives passed and output; a line with its time appears as it ends, and the output of failed ones
 * follows once its whole group is done. With --quick only QUICK runs; otherwise QUICK and SLOW run
 * together and JOURNEYS follows, even after failures.
 */
import { ensureBrowser } from './browser';
import { bundle } from './bundle';
import { makeNativeProjects } from './nativeProjects';
import { runTool } from './runTool';

type Check = { name: string; run: () => Promise<{ passed: boolean; output: string }> };

const QUICK: Check[] = [
  {
    name: 'Formatting and lint',
    run: () => runTool('@biomejs/biome/bin/biome', ['ci', '--error-on-warnings', '--colors=off']),
  },
  { name: 'Types on phones', run: () => checkTypes('tsconfig.json') },
  { name: 'Types in browsers', run: () => checkTypes('tsconfig.web.json') },
  { name: 'Types of tools and back end', run: () => checkTypes('tsconfig.node.json') },
  {
    name: 'React Compiler',
    run: () => runTool('tsx/dist/cli.mjs', ['tools/reactCompiler.ts']),
  },
  { name: 'Unit tests', run: () => runTool('jest/bin/jest.js', []) },
];

const SLOW: Check[] = [
  { name: 'Native projects', run: makeNativeProjects },
  { name: 'Bundles for the web, Android and iOS', run: bundleAll },
  {
    name: 'Code for Android phones and iPhones',
    run: () => runTool('jest/bin/jest.js', ['--config', 'phones/jest.config.js']),
  },
];

const JOURNEYS: Check = {
  name: 'Journeys in the browser',
  run: () => runTool('@playwright/test/cli.js', ['test']),
};

/**
 * The arrows in QUICK call this only after the module has loaded, so it can stand below them.
 */
const checkTypes = (project: string) => runTool('typescript/bin/tsc', ['--project', project]);

async function bundleAll() {
  const outcome = await bundle('all');
  // startTool copies process.env when it spawns, so the journeys, which start after this group,
  // get the flag. A failed bundle leaves it as it was.
  if (outcome.passed) process.env.BUNDLE_READY = 'yes';
  return outcome;
}

async function runCheck({ name, run }: Check) {
  const start = Date.now();
  // A rejected run becomes a failed outcome, so Promise.all still waits for the other checks and
  // their results are shown.
  const outcome = await run().catch((error) => ({ passed: false, output: error.stack }));
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${outcome.passed ? '✓' : '✗'} ${name} (${seconds} s)`);
  return { name, ...outcome };
}

/** Runs checks side by side, then shows what the failed ones said. */
async function runTogether(checks: Check[]) {
  console.log(`\nRunning: ${checks.map(({ name }) => name).join(' · ')}`);
  const outcomes = await Promise.all(checks.map(runCheck));
  for (const { name, passed, output } of outcomes) {
    if (!passed) console.log(`\n✗ ${name}\n${output}`);
  }
  return outcomes;
}

async function test() {
  const isQuick = process.argv.includes('--quick');
  const outcomes = await runTogether(isQuick ? QUICK : [...QUICK, ...SLOW]);
  if (!isQuick) {
    ensureBrowser();
    // Alone, since a busy machine makes them slow.
    outcomes.push(...(await runTogether([JOURNEYS])));
  }

  const failed = outcomes.filter(({ passed }) => !passed).length;
  console.log(`\n${outcomes.length - failed} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}

test();
