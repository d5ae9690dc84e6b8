import { createReducer } from '@reduxjs/toolkit';
import { dayText } from '@/helpers/dates';
import { uuid } from '@/helpers/uuid';
import type { storeWeeklyPlanner } from '@/planner/state/weeklyPlanner';
import type { WorkoutCompletionFlow } from '@/workout/enums';
import type { storeUserWorkouts } from '@/workout/state/userWorkouts';
import type { UserWorkout, Workout, WorkoutExercise } from '@/workout/types';
import {
  COMPLETE_SESSION,
  OFFLINE_WORKOUT_COMPLETE_SYNCED,
  REMOVE_SESSION,
  STORE_SESSION,
  STORE_USER_WORKOUTS,
  STORE_WEEKLY_PLANNER,
  USER_WORKOUT_RESTARTED,
  WORKOUT_COMPLETE,
} from '../actionTypes';

type WorkoutId = number | string;

/** What a completed workout tells the server, once it can be reached. */
type Completion = {
  completionId?: string;
  /** Its place among those that wait; a clock can be set back. */
  place?: number;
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
  userWorkout?: (Partial<UserWorkout> & Pick<UserWorkout, 'id'>) | null;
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
  exercises?: WorkoutExercise[][];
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
  trainer?: Workout['trainer'];
  workout_colour?: string | null;
  challenge?: { name?: string } | null;
  completionFlow?: WorkoutCompletionFlow;
  difficulty?: string | null;
  /** The workout can be used for so long after `downloadTime`, a local YYYY-MM-DDTHH:mm:ss. */
  ttl?: { hours: number };
  downloadTime?: string;
};

type CompletedWorkout = Omit<
  Completion,
  'completionId' | 'place' | 'completed' | 'completionSynced' | 'userWorkout'
> & {
  workoutId: WorkoutId;
  workoutName?: string;
  userWorkoutId?: number | null;
};

const RESTART_SESSION = 'RESTART_SESSION';

export const storeSession = ({ day_id, data }: { day_id: WorkoutId; data: SavedWorkoutSession }) =>
  ({ type: STORE_SESSION, day_id, data }) as const;
export const removeSession = (day_id: WorkoutId) => ({ type: REMOVE_SESSION, day_id }) as const;
export const restartOfflineSession = (day_id: WorkoutId) =>
  ({ type: RESTART_SESSION, day_id }) as const;
export const completeOfflineSession = (workout: CompletedWorkout) =>
  ({
    type: COMPLETE_SESSION,
    payload: {
      ...workout,
      completionId: uuid(),
      completedAt: workout.completedAt ?? dayText(Date.now()),
    },
  }) as const;
export const offlineWorkoutSynced = (completion: {
  workoutId: WorkoutId;
  completionId: string | undefined;
}) => ({ type: OFFLINE_WORKOUT_COMPLETE_SYNCED, payload: completion }) as const;

type SavedSessions = Record<string, SavedWorkoutSession>;

const initialState: SavedSessions = {};

/** By the workout's id. A completion has a key of its own where a copy is saved for another day. */
export const savedSessionsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(STORE_SESSION, (sessions, { day_id, data }: ReturnType<typeof storeSession>) => {
      setUnsentAside(sessions, day_id);
      sessions[day_id] = data;
    })
    .addCase(REMOVE_SESSION, (sessions, { day_id }: ReturnType<typeof removeSession>) => {
      setUnsentAside(sessions, day_id);
      delete sessions[day_id];
    })
    .addCase(RESTART_SESSION, (sessions, { day_id }: ReturnType<typeof restartOfflineSession>) => {
      setUnsentAside(sessions, day_id);
      const session = sessions[day_id];
      if (!session) return;
      if (session.completed) delete session.userWorkout;
      session.completed = false;
      markExercises(session, false);
    })
    .addCase(
      COMPLETE_SESSION,
      (sessions, { payload }: ReturnType<typeof completeOfflineSession>) => {
        const { workoutId, workoutName, userWorkoutId, ...completion } = payload;
        const planned = savedCopyOf(sessions, workoutId)?.userWorkout;
        const isOfCopy = !planned || planned.id === userWorkoutId;
        const key = isOfCopy ? workoutId : keyOfItsOwn({ id: workoutId, ...payload });
        setUnsentAside(sessions, key);
        forgetEntries(sessions, [userWorkoutId]);
        const session = sessions[key] ?? {
          id: workoutId,
          name: workoutName,
          isNotSavedByUser: true,
        };
        const userWorkout = userWorkoutId ? { id: userWorkoutId } : undefined;
        sessions[key] = {
          ...session,
          ...completionOf({ ...completion, userWorkout }),
          place: 1 + (unsentCompletions(sessions).at(-1)?.place ?? 0),
          completed: true,
          completionSynced: false,
        };
      },
    )
    .addCase(
      OFFLINE_WORKOUT_COMPLETE_SYNCED,
      (sessions, { payload }: ReturnType<typeof offlineWorkoutSynced>) => {
        for (const [key, session] of Object.entries(sessions)) {
          if (session.id !== payload.workoutId) continue;
          if (session.completionId !== payload.completionId) continue;
          if (session.isNotSavedByUser) delete sessions[key];
          else session.completionSynced = true;
        }
      },
    )
    .addCase(
      WORKOUT_COMPLETE,
      (
        sessions,
        { payload }: { type: typeof WORKOUT_COMPLETE; payload: { workoutId: WorkoutId } },
      ) => {
        const session = sessions[payload.workoutId];
        if (session) markExercises(session, true);
      },
    )
    // Sent later, her completion would mark the entry as done again.
    .addCase(
      USER_WORKOUT_RESTARTED,
      (sessions, { payload }: { type: typeof USER_WORKOUT_RESTARTED; payload: { id: number } }) => {
        for (const [key, session] of Object.entries(sessions)) {
          const { userWorkout, isNotSavedByUser } = session;
          if (userWorkout?.id !== payload.id) continue;
          if (isNotSavedByUser) delete sessions[key];
          else Object.assign(session, completionOf({ userWorkout }));
        }
      },
    )
    // She may have done them on another phone.
    .addCase(STORE_USER_WORKOUTS, (sessions, { data }: ReturnType<typeof storeUserWorkouts>) =>
      forgetEntries(sessions, doneIn(data)),
    )
    .addCase(STORE_WEEKLY_PLANNER, (sessions, { data }: ReturnType<typeof storeWeeklyPlanner>) =>
      forgetEntries(sessions, doneIn(data.payload)),
    );
});

/**
 * A workout that is saved on the device. What it was planned for counts until it is done: another time she does it
 * beside her plan.
 */
export const savedCopyOf = (sessions: SavedSessions, workoutId: WorkoutId) => {
  const session = sessions[workoutId];
  return session?.completed ? { ...session, userWorkout: undefined } : session;
};

/** The completions that the server does not have, in the order in which they were made. */
export const unsentCompletions = (sessions: SavedSessions) =>
  Object.values(sessions)
    .filter(isUnsent)
    .sort((a, b) => (a.place ?? 0) - (b.place ?? 0));

/** The same without the workouts that she has saved. */
export const onlyUnsent = (sessions: SavedSessions): SavedSessions =>
  Object.fromEntries(
    unsentCompletions(sessions).map((session) => [keyOfItsOwn(session), withoutWorkout(session)]),
  );

const isUnsent = ({ completed, completionSynced }: Completion) => completed && !completionSynced;

const keyOfItsOwn = ({ id, completionId }: Pick<SavedWorkoutSession, 'id' | 'completionId'>) =>
  `${id}/${completionId}`;

const withoutWorkout = (session: SavedWorkoutSession): SavedWorkoutSession => ({
  id: session.id,
  name: session.name,
  isNotSavedByUser: true,
  ...completionOf(session),
});

/** Nothing that was trained may be lost when its workout is done again or deleted. */
function setUnsentAside(sessions: SavedSessions, workoutId: WorkoutId) {
  const session = sessions[workoutId];
  if (!session || !isUnsent(session)) return;
  sessions[keyOfItsOwn(session)] = withoutWorkout(session);
  if (session.isNotSavedByUser) delete sessions[workoutId];
}

const doneIn = (entries: UserWorkout[]) =>
  entries.filter(({ completed }) => completed).map(({ id }) => id);

/** What is saved for a planner entry that is done would complete it once more, and so erase the first time. */
function forgetEntries(sessions: SavedSessions, done: (number | null | undefined)[]) {
  for (const session of Object.values(sessions)) {
    if (!session.completed && done.includes(session.userWorkout?.id)) delete session.userWorkout;
  }
}

function markExercises({ exercises = [] }: SavedWorkoutSession, completed: boolean) {
  for (const slot of exercises.flat()) {
    slot.exercise.completed = completed;
    if (slot.alternative_exercise) slot.alternative_exercise.completed = completed;
  }
}

/** All fields of a completion, so that nothing of another one shines through. */
const completionOf = (
  completion: Completion,
): { [Field in keyof Required<Completion>]: Completion[Field] } => ({
  completionId: completion.completionId,
  place: completion.place,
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
