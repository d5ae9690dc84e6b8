import { runTool } from './runTool';

/** Sends a member on random walks through the workout player, and names those in which something goes wrong. */
async function walks() {
  const [count = '1000', seed = '1'] = process.argv.slice(2);
  const environment = { WALKS: count, SEED: seed };
  const { passed, output } = await runTool(
    'jest/bin/jest.js',
    ['src/player/engine/walks'],
    environment,
  );
  console.log(passed ? `${count} walks from seed ${seed}: each led to one completion` : output);
  process.exitCode = passed ? 0 : 1;
}

walks();
