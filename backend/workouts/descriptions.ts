import type { EXERCISE_GROUPING, EXERCISE_TYPE } from '../../src/constants/contentModel';
import type { ValueOf } from '../../src/constants/valueOf';

/** What the app explains about a way to do sets. */
export const techniques: Record<ValueOf<typeof EXERCISE_TYPE>, string> = {
  SUPERSET: 'Two exercises back to back. Rest when both are done.',
  TRISET: 'Three exercises back to back. Rest when all three are done.',
  DROPSET:
    'Start heavy. When you run out of strength take a lighter weight and go on without a rest.',
  PRE_EXHAUST:
    'Tire one muscle by itself first, so that it has to work for every rep that follows.',
  PYRAMID_SET: 'Fewer reps in each set, with more weight.',
  REVERSE_PYRAMID_SET: 'More reps in each set, with less weight.',
  UNTIL_FAILURE: 'Keep going until you cannot do another good rep.',
};

/** What the app explains about a kind of group. */
export const groupings: Record<ValueOf<typeof EXERCISE_GROUPING>, string> = {
  BENCHMARK_WEIGHT: 'Find the heaviest weight that you can lift well. You will meet it again.',
  BENCHMARK_REPS: 'Do as many good reps as you can. You will meet this number again.',
  BENCHMARK_TIME: 'Hold on for as long as you can. You will meet this time again.',
  FINISHER: 'A few minutes of all that you have left.',
  STRETCH_AND_RECOVER: 'Slow down. Let your breath and your muscles settle.',
  EMOM: 'Every minute on the minute: start the next exercise when a new minute begins. What is left of the minute is your rest.',
  CIRCUIT: 'Complete as many rounds as you can before the time is up.',
  TABATA: 'Twenty seconds of work, ten seconds of rest. Short, and never easy.',
  LADDERS: 'Climb from set to set: the reps change each time.',
  ROUNDS: 'Do all the exercises in a row, then start again from the first.',
  REP_MAX: 'Work up to the heaviest weight for the last, smallest set.',
  FOR_TIME:
    'Finish all the rounds as fast as your form allows. The clock only stops when you are done.',
};
