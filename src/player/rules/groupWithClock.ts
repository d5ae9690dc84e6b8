import { Constants } from '@/constants/appConstants';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import type { Clock, PlayerState, PlayerView } from '../engine/PlayerState';
import { groupExercises, roundsOf } from './places';

const { CIRCUIT, EMOM, FOR_TIME } = ExerciseGroupingTypes;

/** How long a group lasts that ends with its clock. */
function secondsOfGroup(view: PlayerView, slot: WorkoutExercise) {
  if (getGroupingTypeForWorkoutExercise(slot) === EMOM) {
    return groupExercises(view, slot).length * roundsOf(slot) * Constants.emomExerciseTime;
  }
  if (Constants.simulate.FORCE_5_SECOND_CIRCUITS) return 5;
  return slot.workout_group?.circuit_time_limit ?? 0;
}

export const isGroupWithClock = (slot: WorkoutExercise) =>
  ([CIRCUIT, EMOM, FOR_TIME] as string[]).includes(getGroupingTypeForWorkoutExercise(slot));

/** The clock of a group, if it has one of its own. */
export function groupWithClock(
  view: PlayerView,
  slot: WorkoutExercise,
  clock: (seconds: number) => Clock,
): PlayerState['group'] {
  const type = getGroupingTypeForWorkoutExercise(slot);
  if (!isGroupWithClock(slot)) return null;
  if (type === FOR_TIME) return { kind: 'forTime', clock: clock(0), seconds: null };
  const seconds = secondsOfGroup(view, slot);
  return { kind: type === EMOM ? 'emom' : 'circuit', clock: clock(seconds), seconds };
}
