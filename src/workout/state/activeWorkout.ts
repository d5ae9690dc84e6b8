/*
 * Holds the actions and reducer cases for the workout that is on show. Storing a workout prepares
 * it and fills raw and grouped; a stretch routine can then be worked into both, and changes of
 * favourites are mirrored on raw. Leaving or clearing the workout puts the empty state back. The
 * cases are added to a builder that belongs to the wider workouts state, so they change just its
 * activeWorkout part.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import {
  ADD_WORKOUT_TO_FAVOURITE,
  CLEAR_WORKOUT_IN_PROGRESS,
  REMOVE_ACTIVE_WORKOUT,
  REMOVE_WORKOUT_FROM_FAVOURITE,
  SET_STRETCH_OR_FINISHER_CHOSEN,
  STORE_ACTIVE_WORKOUT,
  STORE_STRETCH_ROUTINE,
} from '@/store/actionTypes';
import { toActiveWorkout, withStretchRoutine } from '../rules/toActiveWorkout';
import type { ActiveWorkout, Workout } from '../types';
import type { addFavourite, removeFavourite } from './userWorkouts';
import type { Workouts } from './workouts';

export const storeActiveWorkout = (workout: Workout) =>
  ({ type: STORE_ACTIVE_WORKOUT, payload: workout }) as const;
export const removeActiveWorkout = () => ({ type: REMOVE_ACTIVE_WORKOUT }) as const;
export const storeStretchRoutine = (routine: Workout) =>
  ({ type: STORE_STRETCH_ROUTINE, payload: routine }) as const;
/**
 * The choice is spread into the action beside the value, not under a payload. The case below reads
 * the value alone.
 */
export const setStretchOrFinisherChosen = (
  value: boolean,
  choice?: { stretchRoutineId?: number | null },
) => ({ type: SET_STRETCH_OR_FINISHER_CHOSEN, value, ...choice }) as const;

/**
 * Has no stretchOrFinisherChosen, so going back to this state also forgets that choice.
 */
export const noActiveWorkout: ActiveWorkout = { raw: null, grouped: [] };

/** The workout on show. */
export function activeWorkoutCases(builder: ActionReducerMapBuilder<Workouts>) {
  builder
    .addCase(
      STORE_ACTIVE_WORKOUT,
      ({ activeWorkout }, { payload }: ReturnType<typeof storeActiveWorkout>) => {
        // Assigning onto the draft replaces raw and grouped and leaves the other fields as they
        // were, among them stretchOrFinisherChosen.
        Object.assign(activeWorkout, toActiveWorkout(payload));
      },
    )
    .addCase(
      STORE_STRETCH_ROUTINE,
      ({ activeWorkout }, { payload }: ReturnType<typeof storeStretchRoutine>) => {
        const { raw, grouped } = activeWorkout;
        // A routine that arrives when no workout is open is ignored, since there is nothing to
        // work it into.
        if (raw) Object.assign(activeWorkout, withStretchRoutine(raw, grouped, payload));
      },
    )
    .addCase(
      SET_STRETCH_OR_FINISHER_CHOSEN,
      ({ activeWorkout }, { value }: ReturnType<typeof setStretchOrFinisherChosen>) => {
        activeWorkout.stretchOrFinisherChosen = value;
      },
    )
    .addCase(
      ADD_WORKOUT_TO_FAVOURITE,
      ({ activeWorkout: { raw } }, { payload }: ReturnType<typeof addFavourite>) => {
        // The favourite may be any workout, so the ids are compared first. With no workout open,
        // raw is null and the comparison fails without an error.
        if (raw?.id === payload.workout.id) raw.favourite = true;
      },
    )
    .addCase(
      REMOVE_WORKOUT_FROM_FAVOURITE,
      ({ activeWorkout: { raw } }, { payload }: ReturnType<typeof removeFavourite>) => {
        if (raw?.id === payload.workout.id) raw.favourite = false;
      },
    );
  for (const end of [CLEAR_WORKOUT_IN_PROGRESS, REMOVE_ACTIVE_WORKOUT]) {
    builder.addCase(end, (workouts) => {
      // The constant can be shared between resets because later cases work on an Immer draft of it
      // and not on the object itself.
      workouts.activeWorkout = noActiveWorkout;
    });
  }
}
