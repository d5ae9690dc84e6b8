/*
 * Builds one flat table from cue name to spoken text. Fixed phrases are written out, numbered ones
 * are generated from the lists of counts, and each exercise is added under the key that
 * getAudioExerciseName makes of its name. The generated entries are spread last and the exercises
 * come at their end, so where two keys are equal, the later text replaces the earlier.
 */
import { exercises } from '../../backend/exercises/exercises';
import { getAudioExerciseName } from '../../src/workout/audio/getAudioExerciseName';

/**
 * Places count from 0, so 1 is added: upTo(3) gives [1, 2, 3].
 */
const upTo = (last: number) => Array.from({ length: last }, (_, place) => place + 1);
/**
 * Drops the plural only at exactly 1. The keys keep it all the same: 1sets has the text "1 set".
 */
const counted = (count: number, word: string) => `${count} ${word}${count === 1 ? '' : 's'}`;

/**
 * A count that is not listed, such as 65, gets no cue from this table.
 */
const seconds = [5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 75, 90];
/**
 * Two, three and four and a half minutes are not here, since their keys have another form:
 * 2ahalfminutes.
 */
const minutes = [...upTo(10), 15, 20, 30, 45, 60];
const reps = [...upTo(20), 25, 30, 40, 50, 60, 100];

/** What every trainer says: the name of the cue, without her own word, and its text. */
export const trainerCues: Record<string, string> = {
  startworkout: 'Let’s go',
  rest: 'Rest',
  switchsides: 'Switch sides',
  eachside: 'On each side',

  warmup: 'Warm up',
  workout: 'Workout',
  abs: 'Abs',
  finisher: 'Finisher',
  stretches: 'Stretch and recover',
  circuit: 'Circuit',
  emom: 'Every minute, on the minute',
  tabata: 'Tabata',
  ladders: 'Ladders',
  fortime: 'For time',
  repmax: 'Rep max',
  benchmarkweight: 'Benchmark: weight',
  benchmarkreps: 'Benchmark: reps',
  benchmarktime: 'Benchmark: time',

  superset: 'Super set',
  triset: 'Tri set',
  dropset: 'Drop set',
  pyramidset: 'Pyramid set',
  reversepyramidset: 'Reverse pyramid set',
  preexhaust: 'Pre-exhaust',
  untilfailure: 'Until failure',

  ...Object.fromEntries([
    ...upTo(4).map((count) => [`circuit${count}`, `Circuit ${count}`]),
    ...upTo(10).flatMap((count) => [
      [`round${count}`, `Round ${count}`],
      [`set${count}`, `Set ${count}`],
      [`${count}sets`, counted(count, 'set')],
    ]),
    ...reps.map((count) => [`${count}reps`, counted(count, 'rep')]),
    ...seconds.map((count) => [`${count}seconds`, counted(count, 'second')]),
    ...minutes.map((count) => [`${count}minutes`, counted(count, 'minute')]),
    ...[2, 3, 4].map((count) => [`${count}ahalfminutes`, `${count} and a half minutes`]),
    ...Object.values(exercises).map(({ name }) => [getAudioExerciseName(name), name]),
  ]),
};
