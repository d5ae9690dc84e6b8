import { GuideConstants } from '@/constants/guideConstants';
import { workoutTypeFullDisplayNames, workoutTypes } from '@/constants/workoutTypes';
import { groupInOrder, reorderOnName } from '@/helpers/lists';
import { feUnitTypeFormat } from '@/helpers/units';
import { getDescriptionForWorkoutType } from '@/helpers/workoutTypes';
import type { Workout } from '../types';

/** The challenges as a group of the catalogue, in which each difficulty is a group again. */
export function challengeToWorkoutGroup(workouts: readonly Workout[]) {
  const name = workoutTypeFullDisplayNames.CHALLENGE;
  const challenges = workouts.filter((workout) => workout.difficulty);
  const byDifficulty = groupInOrder(challenges, ({ difficulty }) => feUnitTypeFormat(difficulty));
  const children = [...byDifficulty].map(([difficulty, group]) => ({
    name: difficulty,
    children: group,
  }));
  return {
    totalWorkouts: challenges.length,
    totalHomeOnlyWorkouts: challenges.filter((workout) => workout.is_home_workout).length,
    workoutGroup: {
      name,
      requireImage: name,
      description: getDescriptionForWorkoutType(name),
      workout_colour: workoutTypes.CHALLENGE,
      children: reorderOnName(children, GuideConstants.challengeOrder),
    },
  };
}
