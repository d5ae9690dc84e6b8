import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import {
  CLEAR_VIDEO_WORKOUT,
  STORE_ALTERNATIVE_SELECTIONS,
  STORE_EXERCISE_TYPE_DESCRIPTION,
  STORE_OTHER_WORKOUTS,
  STORE_SINGLE_FULL_WORKOUT,
  STORE_VIDEO_WORKOUT,
  STORE_WORKOUTS,
  STORE_YOGA_BARRE,
  WEEK_COMPLETED,
} from '@/store/actionTypes';
import type { Workout } from '../types';
import { upsertById } from './upsertById';
import type { Workouts } from './workouts';

export type ExerciseTypeDescription = { exercise_type: string; description: string };
export type WorkoutCategory = { id: number; name: string; children?: Workout[] };
export type YogaAndBarre = { section_title: string | null; workouts: Workout[] };

type Id = number | string;

export const storeVideoWorkout = (workout: Workout) =>
  ({ type: STORE_VIDEO_WORKOUT, payload: workout }) as const;
export const clearStandardVideoWorkout = () => ({ type: CLEAR_VIDEO_WORKOUT }) as const;
export const storeExerciseTypeDescriptions = (descriptions: ExerciseTypeDescription[]) =>
  ({ type: STORE_EXERCISE_TYPE_DESCRIPTION, payload: descriptions }) as const;
export const storeOtherWorkouts = (categories: WorkoutCategory[]) =>
  ({ type: STORE_OTHER_WORKOUTS, payload: categories }) as const;
export const storeYogaAndBarre = (section: YogaAndBarre) =>
  ({ type: STORE_YOGA_BARRE, payload: section }) as const;
export const storeWorkouts = (workouts: Workout[]) => ({ type: STORE_WORKOUTS, workouts }) as const;
export const storeSingleWorkout = (workout_id: Id, data: Workout) =>
  ({ type: STORE_SINGLE_FULL_WORKOUT, workout_id, data }) as const;
export const weekCompleted = (weekId: Id, completed: boolean) =>
  ({ type: WEEK_COMPLETED, payload: { weekId, completed } }) as const;
export const storeAlternativesSelection = (
  options: { workout_id: Id; week_id: Id; day_id: Id },
  data: unknown,
) => ({ type: STORE_ALTERNATIVE_SELECTIONS, data: { options, data } }) as const;

/** What the server told of other workouts than the one on show. */
export function workoutListCases(builder: ActionReducerMapBuilder<Workouts>) {
  builder
    .addCase(STORE_VIDEO_WORKOUT, (workouts, { payload }: ReturnType<typeof storeVideoWorkout>) => {
      workouts.videoWorkout = payload;
    })
    .addCase(CLEAR_VIDEO_WORKOUT, (workouts) => {
      delete workouts.videoWorkout;
    })
    .addCase(
      STORE_EXERCISE_TYPE_DESCRIPTION,
      (workouts, { payload }: ReturnType<typeof storeExerciseTypeDescriptions>) => {
        workouts.exerciseTypeDescriptions = payload;
      },
    )
    .addCase(
      STORE_OTHER_WORKOUTS,
      (workouts, { payload }: ReturnType<typeof storeOtherWorkouts>) => {
        for (const category of payload) {
          if (category.name === 'Stretch & Recover') {
            const featured = category.children?.filter((workout) => workout.featured);
            workouts.featuredStretchAndRecover = featured ?? [];
          }
          upsertById(workouts.otherWorkouts, category);
        }
      },
    )
    .addCase(STORE_YOGA_BARRE, (workouts, { payload }: ReturnType<typeof storeYogaAndBarre>) => {
      workouts.yogaAndBarre = payload;
    })
    .addCase(STORE_WORKOUTS, (state, { workouts }: ReturnType<typeof storeWorkouts>) => {
      state.workouts = workouts;
    })
    .addCase(
      STORE_SINGLE_FULL_WORKOUT,
      ({ workoutsData }, { data }: ReturnType<typeof storeSingleWorkout>) => {
        upsertById(workoutsData, data);
      },
    )
    .addCase(WEEK_COMPLETED, (workouts, { payload }: ReturnType<typeof weekCompleted>) => {
      workouts.weeksCompleted[payload.weekId] = { completed: payload.completed };
    })
    .addCase(
      STORE_ALTERNATIVE_SELECTIONS,
      (workouts, { data }: ReturnType<typeof storeAlternativesSelection>) => {
        const { workout_id, week_id, day_id } = data.options;
        workouts.selectedAlternatives[`${workout_id}-${week_id}-${day_id}`] = data.data;
      },
    );
}
