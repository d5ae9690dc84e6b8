import { createSelector } from '@reduxjs/toolkit';
import type { SavedWorkoutSession } from '@/store/offlineData/savedSessions';
import type { RootState } from '@/store/store';
import { adjustedSets } from '@/workout/rules/adjustedSets';
import { getAllWorkoutExercises } from '@/workout/rules/getAllWorkoutExercises';
import { getExerciseOrAlternative } from '@/workout/rules/getExerciseOrAlternative';
import { findLog } from '@/workout/state/logEntry';
import type { UserWorkout } from '@/workout/types';

/** What the exercises of an overview depend on beside the store. */
export type ShownExercises = {
  workoutId: number;
  /** The copy on the device, if that is shown. */
  saved?: SavedWorkoutSession;
  workoutCompleted: boolean;
  userWorkout?: Partial<UserWorkout> | null;
};

/** Lays a workout out as long as it is on show, with the sets as she has logged them. Each screen has its own. */
export const exerciseSelector = () =>
  createSelector(
    (_state: RootState, shown: ShownExercises) => shown,
    ({ workouts }: RootState) => workouts.activeWorkout,
    // A saved copy has the exercises with which it was saved.
    ({ workouts }: RootState, { saved }: ShownExercises) => (saved ? null : workouts.preferences),
    ({ exercises }: RootState, { workoutId }: ShownExercises) =>
      findLog(exercises.exercises, workoutId),
    ({ workoutId, saved, workoutCompleted, userWorkout }, activeWorkout, swaps, log) =>
      getAllWorkoutExercises(
        { offline: !!saved, workout: { id: workoutId }, workoutCompleted, userWorkout },
        activeWorkout.raw?.id === workoutId ? activeWorkout : { raw: null, grouped: [] },
        { [workoutId]: saved },
        (slot) => adjustedSets(slot, getExerciseOrAlternative(slot, swaps, workoutId), log),
      ),
  );
