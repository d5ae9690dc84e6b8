/*
 * Makes the two texts shown ahead of a group: a description and a line with its size. The
 * description is looked up among those passed in, with a built-in sentence for circuits. The size
 * line joins the number of exercises with an amount whose unit depends on the grouping type:
 * minutes, rounds or a total of sets. An empty string means there is nothing to show.
 */
import { Format, getMinutesFromTotalSeconds } from '@/helpers/durations';
import type { WorkoutGroupDescription } from '@/store/offlineData/training';
import { ExerciseGroupingTypes } from '../enums';
import type { WorkoutExercise, WorkoutGroupInfo } from '../types';
import { getTotalSetsForGroupExercises } from './sets';

const { CIRCUIT, EMOM, FOR_TIME, LADDERS, TABATA } = ExerciseGroupingTypes;

const TABATA_EXERCISE_SECONDS = 20;

export function getDescriptionForGroupingType(
  group: WorkoutGroupInfo,
  descriptions: readonly WorkoutGroupDescription[],
) {
  // Checked first, so an optional group never shows the description of its grouping type.
  if (group.optional) {
    return 'Choose whether to complete this optional exercise group before moving on.';
  }
  const described = descriptions.find((entry) => entry.workout_grouping === group.grouping_type);
  if (described) return described.description;
  return group.grouping_type === CIRCUIT ? 'Complete as many rounds as you can!' : '';
}

/** What lies ahead: "4 Exercises | 10 Minutes". */
export function getExerciseMetadataForPreviewGroup(
  { workout_group: group }: WorkoutExercise,
  slots: readonly WorkoutExercise[],
) {
  if (!group || group.optional || !slots.length) return '';
  const amount = amountOfGroup(group, slots);
  // An empty amount is returned as it is, so an unknown grouping type leaves no lone count of
  // exercises.
  return amount && `${slots.length} Exercises | ${amount}`;
}

function amountOfGroup(group: WorkoutGroupInfo, slots: readonly WorkoutExercise[]) {
  // Null and 0 both count as one round, which keeps the products below from becoming zero.
  const rounds = group.number_of_rounds || 1;
  switch (group.grouping_type) {
    case CIRCUIT: {
      const limit = slots[0]?.workout_group?.circuit_time_limit ?? 0;
      return `${getMinutesFromTotalSeconds(limit)} Minutes`;
    }
    case EMOM:
      // One minute for each exercise in each round: 3 exercises over 4 rounds take 12 minutes.
      return `${slots.length * rounds} Minutes`;
    case TABATA: {
      // Rest is counted after every exercise, the last one included: with 10 seconds of rest, 4
      // exercises over 2 rounds take 4 × 30 × 2 = 240 seconds.
      const exercise = (group.rest_between_exercises ?? 0) + TABATA_EXERCISE_SECONDS;
      return Format.timeMinutesAndSecondsWords(slots.length * exercise * rounds, true);
    }
    case LADDERS:
      return String(getTotalSetsForGroupExercises(slots));
    case FOR_TIME:
      return `${group.number_of_rounds ?? 0} Rounds`;
    default:
      return '';
  }
}
