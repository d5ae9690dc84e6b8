import { runTool } from './runTool';

/** Tells random stories of members who train, and names those in which something is lost or doubled. */
async function stories() {
  const [count = '100', seed = '1'] = process.argv.slice(2);
  const environment = { STORIES: count, SEED: seed };
  const { passed, output } = await runTool(
    'jest/bin/jest.js',
    ['src/workout/sync/stories'],
    environment,
  );
  console.log(passed ? `${count} stories from seed ${seed}: nothing lost, nothing twice` : output);
  process.exitCode = passed ? 0 : 1;
}

stories();
