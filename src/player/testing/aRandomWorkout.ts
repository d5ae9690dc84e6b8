import type { Random } from '@/workout/sync/stories/random';
import {
  aWorkout,
  benchmark,
  circuit,
  emom,
  finisher,
  forTime,
  type Group,
  hiit,
  optional,
  plain,
  repMax,
  rounds,
  superset,
  tabata,
  timed,
  triset,
  warmUp,
} from './aWorkout';

/** Any mixture of groups, as a trainer might put it together on a strange day. */
export function aRandomWorkout(random: Random) {
  const rest = () => random.pick([0, 0, 15, 30]);
  const upTo = (most: number) => random.below(most) + 1;
  const sets = () => ({ sets: upTo(3), rest: rest(), bothSides: random.chance(0.3) });
  const kinds: (() => Group)[] = [
    () => plain('A', { ...sets(), ...(random.chance(0.3) && { time: 20 }) }),
    () => timed('A', sets()),
    () => superset('A', 'B', sets()),
    () => triset('A', 'B', 'C', sets()),
    () => hiit('A', 20, 10),
    () => rounds(upTo(3), { rounds: upTo(3), rest: rest() }),
    () => tabata(upTo(3), { rounds: upTo(3), rest: rest() }),
    () => emom(upTo(3), { rounds: upTo(2) }),
    () => forTime(upTo(3), { rounds: upTo(3), rest: rest() }),
    () => circuit(upTo(3), 60 * upTo(3), rest()),
    () => benchmark(random.pick(['TIME', 'REPS', 'WEIGHT'])),
    () => repMax([12, 8, 5], rest()),
  ];
  const middle = Array.from({ length: upTo(4) }, () => {
    const one = random.pick(kinds)();
    return random.chance(0.2) ? optional(one) : one;
  });
  return aWorkout(
    ...(random.chance(0.5) ? [warmUp()] : []),
    ...middle,
    ...(random.chance(0.4) ? [finisher()] : []),
  );
}
