/*
 * Pins the line that previews a group and the sentence that describes it, for each grouping type
 * and for optional groups. The expected text comes first in each row, so that the test title reads
 * as a sentence.
 */
import { aSlotOf } from '../testing/aSlot';
import type { WorkoutGroupInfo } from '../types';
import { getDescriptionForGroupingType, getExerciseMetadataForPreviewGroup } from './groupPreview';

// TABATA counts 20 seconds of exercise plus the rest: 4 exercises of 30 seconds over 2 rounds are
// 240 seconds, or 4 minutes, and 4 of 35 seconds over one round are 2 minutes 20 seconds.
test.each<[string, string, number, WorkoutGroupInfo]>([
  ['4 Exercises | 10 Minutes', 'CIRCUIT', 4, { circuit_time_limit: 600 }],
  ['1 Exercises | 1.67 Minutes', 'CIRCUIT', 1, { circuit_time_limit: 100 }],
  ['3 Exercises | 3 Minutes', 'EMOM', 3, {}],
  ['3 Exercises | 12 Minutes', 'EMOM', 3, { number_of_rounds: 4 }],
  ['4 Exercises | 4 Minutes', 'TABATA', 4, { rest_between_exercises: 10, number_of_rounds: 2 }],
  ['4 Exercises | 2 Minutes 20 Seconds', 'TABATA', 4, { rest_between_exercises: 15 }],
  ['3 Exercises | 12', 'LADDERS', 3, {}],
  ['2 Exercises | 5 Rounds', 'FOR_TIME', 2, { number_of_rounds: 5 }],
  ['', 'ROUNDS', 2, { number_of_rounds: 5 }],
  ['', 'EMOM', 3, { optional: true }],
  ['', 'EMOM', 0, {}],
])('"%s" lies ahead in a group of %s with %d exercises and %j', (text, type, count, group) => {
  // Four sets in each slot make the LADDERS row come to 3 × 4 = 12.
  const slot = aSlotOf(type, group, { sets: [{}, {}, {}, {}] });
  expect(getExerciseMetadataForPreviewGroup(slot, Array(count).fill(slot))).toBe(text);
});

test.each<[string, WorkoutGroupInfo]>([
  ['From the server', { grouping_type: 'EMOM' }],
  ['Complete as many rounds as you can!', { grouping_type: 'CIRCUIT' }],
  ['', { grouping_type: 'TABATA' }],
  [
    'Choose whether to complete this optional exercise group before moving on.',
    { grouping_type: 'EMOM', optional: true },
  ],
])('"%s" describes %j', (text, group) => {
  // Only EMOM has a server text, so CIRCUIT shows the built-in sentence and TABATA none. Being
  // optional outranks even the server text.
  const descriptions = [{ workout_grouping: 'EMOM', description: 'From the server' }];
  expect(getDescriptionForGroupingType(group, descriptions)).toBe(text);
});
