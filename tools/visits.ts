import { ensureBrowser } from './browser';
import { runTool } from './runTool';

/** Lets random members do anything in the whole app, in a browser, and names those for whom it fails. */
async function visits() {
  const [count = '20', seed = '1'] = process.argv.slice(2);
  ensureBrowser();
  const environment = { VISITS: count, SEED: seed };
  const { passed, output } = await runTool(
    '@playwright/test/cli.js',
    ['test', 'e2e/visits.spec.ts'],
    environment,
  );
  console.log(passed ? `${count} visits from seed ${seed}: the app went on` : output);
  process.exitCode = passed ? 0 : 1;
}

visits();
