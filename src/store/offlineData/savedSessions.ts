import { createReducer } from '@reduxjs/toolkit';
import { dayText } from '@/helpers/dates';
import {
  COMPLETE_SESSION,
  OFFLINE_WORKOUT_COMPLETE_SYNCED,
  REMOVE_SESSION,
  STORE_SESSION,
  WORKOUT_COMPLETE,
} from '../actionTypes';

type WorkoutId = number | string;

type SavedExercise = {
  exercise: { completed?: boolean };
  alternative_exercise?: { completed?: boolean } | null;
};

/** What a completed workout tells the server, once it can be reached. */
type Completion = {
  completed?: boolean;
  /** The server has the completion. */
  completionSynced?: boolean;
  /** The local day, YYYY-MM-DD. */
  completedAt?: string;
  manualComplete?: 'workout_complete' | 'on_quit' | 'pre_start';
  skippedWarmup?: boolean;
  skippedFinisher?: boolean;
  stretchRoutineId?: number | null;
  /** Ids of the workout's exercises. */
  workoutExercises?: number[];
  startDate?: string;
  endDate?: string;
  /** The planner entry that is completed along with the workout. */
  userWorkout?: { id: number } | null;
};

/** A workout kept for offline use, or one that was completed offline, or both. */
export type SavedWorkoutSession = Completion & {
  id: WorkoutId;
  name?: string;
  /** Kept only until its completion has reached the server. */
  isNotSavedByUser?: boolean;

  /** The group or program week that the workout was opened from. */
  workoutName?: string;
  /** The workout's exercise groups. Their media are files of this device. */
  exercises?: SavedExercise[][];
  description?: string;
  weekName?: string;
  image?: string;
  is_guide_workout?: boolean;
  rest_between_sets?: number | null;
  rest_between_exercises?: number | null;
  rest_between_rounds?: number | null;
  circuit_time_limit?: number | null;
  timed_workout?: boolean;
  favourite?: boolean;
  trainer?: object | null;
  workout_colour?: string | null;
  challenge?: { name?: string } | null;
  completionFlow?: string;
  difficulty?: string | null;
  /** The workout can be used for so long after `downloadTime`, a local YYYY-MM-DDTHH:mm:ss. */
  ttl?: { hours: number };
  downloadTime?: string;
};

type CompletedWorkout = Omit<Completion, 'completed' | 'completionSynced' | 'userWorkout'> & {
  workoutId: WorkoutId;
  workoutName?: string;
  userWorkoutId?: number | null;
};

export const storeSession = ({ day_id, data }: { day_id: WorkoutId; data: SavedWorkoutSession }) =>
  ({ type: STORE_SESSION, day_id, data }) as const;
export const removeOfflineSession = (day_id: WorkoutId) =>
  ({ type: REMOVE_SESSION, day_id }) as const;
export const completeOfflineSession = (workout: CompletedWorkout) =>
  ({
    type: COMPLETE_SESSION,
    payload: { ...workout, completedAt: workout.completedAt ?? dayText(Date.now()) },
  }) as const;
export const offlineWorkoutSynced = (workoutId: WorkoutId) =>
  ({ type: OFFLINE_WORKOUT_COMPLETE_SYNCED, payload: { workoutId } }) as const;

const initialState: Record<string, SavedWorkoutSession> = {};

export const savedSessionsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(STORE_SESSION, (sessions, { day_id, data }: ReturnType<typeof storeSession>) => {
      const earlier = sessions[day_id];
      sessions[day_id] =
        earlier && isUnsent(earlier) ? { ...data, ...completionOf(earlier) } : data;
    })
    .addCase(REMOVE_SESSION, (sessions, { day_id }: ReturnType<typeof removeOfflineSession>) => {
      delete sessions[day_id];
    })
    .addCase(
      COMPLETE_SESSION,
      (sessions, { payload }: ReturnType<typeof completeOfflineSession>) => {
        const { workoutId, workoutName, userWorkoutId, ...completion } = payload;
        const session = sessions[workoutId] ?? {
          id: workoutId,
          name: workoutName,
          isNotSavedByUser: true,
        };
        const userWorkout =
          userWorkoutId && userWorkoutId !== session.userWorkout?.id
            ? { id: userWorkoutId }
            : session.userWorkout;
        sessions[workoutId] = {
          ...session,
          ...completionOf({ ...completion, userWorkout }),
          completed: true,
          completionSynced: false,
        };
      },
    )
    .addCase(
      OFFLINE_WORKOUT_COMPLETE_SYNCED,
      (sessions, { payload }: ReturnType<typeof offlineWorkoutSynced>) => {
        const session = sessions[payload.workoutId];
        if (session?.isNotSavedByUser) delete sessions[payload.workoutId];
        else if (session) session.completionSynced = true;
      },
    )
    .addCase(
      WORKOUT_COMPLETE,
      (
        sessions,
        { payload }: { type: typeof WORKOUT_COMPLETE; payload: { workoutId: WorkoutId } },
      ) => {
        for (const slot of sessions[payload.workoutId]?.exercises?.flat() ?? []) {
          slot.exercise.completed = true;
          if (slot.alternative_exercise) slot.alternative_exercise.completed = true;
        }
      },
    );
});

const isUnsent = ({ completed, completionSynced }: Completion) => completed && !completionSynced;

/** All fields of a completion, so that nothing of another one shines through. */
const completionOf = (completion: Completion): Completion => ({
  completed: completion.completed,
  completionSynced: completion.completionSynced,
  completedAt: completion.completedAt,
  manualComplete: completion.manualComplete,
  skippedWarmup: completion.skippedWarmup,
  skippedFinisher: completion.skippedFinisher,
  stretchRoutineId: completion.stretchRoutineId,
  workoutExercises: completion.workoutExercises,
  startDate: completion.startDate,
  endDate: completion.endDate,
  userWorkout: completion.userWorkout,
});
