import { fakeClock } from './clock';
import { tellStory } from './tellStory';

const { env } = jest.requireActual<{ env: Record<string, string | undefined> }>('node:process');
const count = Number(env.STORIES ?? 100);
const firstSeed = Number(env.SEED ?? 1);

test(
  `${count} stories from seed ${firstSeed}: nothing lost, nothing twice`,
  async () => {
    const failed: string[] = [];
    for (let seed = firstSeed; seed < firstSeed + count; seed++) {
      fakeClock('2025-03-03T09:00Z');
      const faults = await tellStory(seed);
      if (faults.length > 0) failed.push([`Seed ${seed}`, ...faults].join('\n  '));
    }
    expect(failed.join('\n')).toBe('');
  },
  // Only to end one that hangs: a busy machine is slow.
  count * 10_000,
);
