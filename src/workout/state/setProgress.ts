import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { dedupe } from '@/helpers/lists';
import {
  FIRST_SIDE_EXERCISE_COMPLETED,
  REMOVE_SET,
  SECOND_SIDE_EXERCISE_COMPLETED,
  STORE_ACTIVE_EXERCISE,
  STORE_ACTIVE_SET_INDEX,
  STORE_COMPLETED_EXERCISE,
} from '@/store/actionTypes';
import type { WorkoutExercise } from '../types';
import type { Edited, removeSet } from './loggedSets';
import type { WorkoutInProgress } from './workoutInProgress';

/** Here the id is that of the workout's exercise. */
type Side = { exerciseId: number };

export const storeActiveExercise = (exercise: WorkoutExercise) =>
  ({ type: STORE_ACTIVE_EXERCISE, exercise }) as const;
export const storeCompletedExercise = (exercise: WorkoutExercise) =>
  ({ type: STORE_COMPLETED_EXERCISE, exercise }) as const;
export const storeActiveSetIndex = (data: { exercise: WorkoutExercise; setIndex: number }) =>
  ({ type: STORE_ACTIVE_SET_INDEX, data }) as const;
export const completedExerciseOnFirstSide = ({ exerciseId }: Side) =>
  ({ type: FIRST_SIDE_EXERCISE_COMPLETED, payload: { exerciseId } }) as const;
export const completedExerciseOnSecondSide = ({ exerciseId }: Side) =>
  ({ type: SECOND_SIDE_EXERCISE_COMPLETED, payload: { exerciseId } }) as const;

/** How far the member is in the sets of each exercise. */
export function setProgressCases(builder: ActionReducerMapBuilder<WorkoutInProgress>) {
  builder
    .addCase(
      STORE_ACTIVE_EXERCISE,
      (workout, { exercise }: ReturnType<typeof storeActiveExercise>) => {
        workout.activeExercise = exercise;
      },
    )
    .addCase(
      STORE_COMPLETED_EXERCISE,
      ({ exerciseCompletion }, { exercise }: ReturnType<typeof storeCompletedExercise>) => {
        const earlier = exerciseCompletion[exercise.id]?.exerciseGroups ?? [];
        const exerciseGroups = dedupe([...earlier, exercise.exercise_group]);
        exerciseCompletion[exercise.id] = { exerciseGroups };
      },
    )
    .addCase(
      STORE_ACTIVE_SET_INDEX,
      (workout, { data: { exercise, setIndex } }: ReturnType<typeof storeActiveSetIndex>) => {
        const { activeSetIndexMap } = workout;
        const group = exercise.exercise_group;
        activeSetIndexMap[group] = { ...activeSetIndexMap[group], [exercise.id]: setIndex };
        workout.eachSideExerciseMap[exercise.id] = false;
      },
    )
    .addCase(REMOVE_SET, ({ activeSetIndexMap }, { payload }: Edited<typeof removeSet>) => {
      const group = activeSetIndexMap[payload.exerciseGroup];
      const index = group?.[payload.workoutExerciseId];
      if (!index) return;
      const lastIndexLeft = Math.max(0, payload.sets.length - 2);
      group[payload.workoutExerciseId] = Math.min(index, lastIndexLeft);
    })
    .addCase(
      FIRST_SIDE_EXERCISE_COMPLETED,
      (workout, { payload }: ReturnType<typeof completedExerciseOnFirstSide>) => {
        workout.eachSideExerciseMap[payload.exerciseId] = true;
      },
    )
    .addCase(
      SECOND_SIDE_EXERCISE_COMPLETED,
      (workout, { payload }: ReturnType<typeof completedExerciseOnSecondSide>) => {
        workout.eachSideExerciseMap[payload.exerciseId] = false;
      },
    );
}
