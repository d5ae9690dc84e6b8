import { takeWalk } from '../testing/takeWalk';

const { env } = jest.requireActual<{ env: Record<string, string | undefined> }>('node:process');
const count = Number(env.WALKS ?? 100);
const firstSeed = Number(env.SEED ?? 1);

test(
  `${count} random walks from seed ${firstSeed}: each leads to one completion`,
  async () => {
    const failed: string[] = [];
    for (let seed = firstSeed; seed < firstSeed + count; seed++) {
      const faults = await takeWalk(seed);
      if (faults.length > 0) failed.push([`Seed ${seed}`, ...faults].join('\n  '));
    }
    expect(failed.join('\n')).toBe('');
  },
  // Only to end one that hangs: a busy machine is slow.
  count * 10_000,
);
