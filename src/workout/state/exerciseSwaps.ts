import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import {
  SELECT_ALTERNATIVE_EXERCISE,
  SET_ALTERNATIVE_EXERCISES,
  STORE_WORKOUT_EXERCISE,
} from '@/store/actionTypes';
import { withTrainerMedia } from '../rules/trainerMedia';
import type { Exercise } from '../types';
import type { Workouts } from './workouts';

type WorkoutId = number | string;

/** The one exercise that the member does in place of the planned one. */
export type ExerciseSwap = {
  workoutId: WorkoutId;
  /** The chosen exercise, by its id. */
  customExercises: Record<string, Exercise>;
  /** From the planned exercise's id to that of the chosen one. */
  alternativeExercises: Record<string, number>;
};

export type WorkoutSwaps = {
  workoutId: WorkoutId;
  /** By exercise of the workout, then by group. */
  workoutExercises: Record<string, Record<string, ExerciseSwap>>;
};

type SwapPlace = { workout_id: WorkoutId; workoutExerciseId: number; exerciseGroup: string };

export type AlternativeChoice = SwapPlace & {
  primaryExerciseId: number;
  alternativeExerciseId: number;
  /** As it is listed; its full record comes later. */
  alternativeExercise: Exercise;
  /** The trainer whose pictures and videos to load. */
  alternativeExercisesTrainerId?: number;
};

export const storeSelectedAlternative = (choice: AlternativeChoice) =>
  ({ type: SELECT_ALTERNATIVE_EXERCISE, payload: choice }) as const;
export const storeExercise = (loaded: SwapPlace & { newExerciseID: number; data: Exercise }) =>
  ({ type: STORE_WORKOUT_EXERCISE, payload: loaded }) as const;
export const setAlternativeExercises = (
  workoutId: WorkoutId,
  preferences: WorkoutSwaps | undefined,
) => ({ type: SET_ALTERNATIVE_EXERCISES, payload: { workoutId, preferences } }) as const;

export function exerciseSwapCases(builder: ActionReducerMapBuilder<Workouts>) {
  builder
    .addCase(
      SELECT_ALTERNATIVE_EXERCISE,
      (
        { activeWorkout, preferences },
        { payload }: ReturnType<typeof storeSelectedAlternative>,
      ) => {
        const { workout_id: workoutId, workoutExerciseId, exerciseGroup } = payload;
        const { primaryExerciseId, alternativeExerciseId, alternativeExercise } = payload;
        const swap = {
          workoutId,
          customExercises: {
            [alternativeExerciseId]: {
              ...withTrainerMedia(alternativeExercise, activeWorkout.raw?.trainer),
              loadingAlternativeExercises: true,
            },
          },
          alternativeExercises: { [primaryExerciseId]: alternativeExerciseId },
        };
        const { workoutExercises = {} } = preferences[workoutId] ?? {};
        const swaps = { ...workoutExercises[workoutExerciseId], [exerciseGroup]: swap };
        preferences[workoutId] = {
          workoutId,
          workoutExercises: { ...workoutExercises, [workoutExerciseId]: swaps },
        };
      },
    )
    .addCase(
      STORE_WORKOUT_EXERCISE,
      ({ activeWorkout, preferences }, { payload }: ReturnType<typeof storeExercise>) => {
        const { workout_id, workoutExerciseId, exerciseGroup, newExerciseID, data } = payload;
        const swaps = preferences[workout_id]?.workoutExercises[workoutExerciseId];
        const chosen = swaps?.[exerciseGroup]?.customExercises;
        // The member can have chosen another one while this was loading.
        if (!chosen?.[newExerciseID]) return;
        chosen[newExerciseID] = {
          ...withTrainerMedia(data, activeWorkout.raw?.trainer),
          loadingAlternativeExercises: false,
        };
      },
    )
    .addCase(
      SET_ALTERNATIVE_EXERCISES,
      ({ preferences }, { payload }: ReturnType<typeof setAlternativeExercises>) => {
        if (payload.preferences) preferences[payload.workoutId] = payload.preferences;
        else delete preferences[payload.workoutId];
      },
    );
}
