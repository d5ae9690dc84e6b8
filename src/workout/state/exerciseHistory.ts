import { createReducer } from '@reduxjs/toolkit';
import { groupInOrder, uniqBy } from '@/helpers/lists';
import {
  CLEAR_HISTORY,
  FETCH_HISTORY,
  FETCH_HISTORY_FAIL,
  FETCH_HISTORY_SUCCESS,
  FETCH_WORKOUT_HISTORY_SUCCESS,
  REHYDRATE_COMPLETE,
  REMOVE_SAVED_NOTE,
} from '@/store/actionTypes';
import type { SavedWorkoutSession } from '@/store/offlineData/savedSessions';

/** What the member did of an exercise in an earlier workout. */
export type ExerciseHistoryEntry = {
  id: number | string;
  name?: string;
  notes?: unknown;
  sets?: HistorySet[] | null;
  sessionId?: string;
  workout?: { id: number | string; name?: string } | null;
  /** The newest entry with a best set has it; the list shows one mark. */
  personalBest?: boolean;
};

type HistorySet = {
  weight?: number | null;
  reps?: number | null;
  unit?: string | null;
  personalBest?: boolean | null;
};

/** One that came along with a workout saved for offline use. */
type DownloadedEntry = ExerciseHistoryEntry & { exercise: number };

export type ExerciseHistory = {
  history: ExerciseHistoryEntry[];
  /** Asks for the next page; missing after the last one. */
  next?: string | null;
};

export type Histories = {
  /** By exercise. */
  data: Record<string, ExerciseHistory>;
  error: unknown;
  fetching: boolean;
};

export const fetchHistory = (exerciseId: number) =>
  ({ type: FETCH_HISTORY, payload: { exerciseId } }) as const;
export const fetchHistorySuccess = (page: ExerciseHistory & { exerciseId: number }) =>
  ({ type: FETCH_HISTORY_SUCCESS, payload: page }) as const;
export const fetchHistoryFail = (failure: { exerciseId: number; error: unknown }) =>
  ({ type: FETCH_HISTORY_FAIL, payload: failure }) as const;
export const fetchWorkoutHistorySuccess = (entries: DownloadedEntry[]) =>
  ({ type: FETCH_WORKOUT_HISTORY_SUCCESS, payload: entries }) as const;
export const removeSavedNote = (note: { exerciseId: number; noteId: number | string }) =>
  ({ type: REMOVE_SAVED_NOTE, payload: note }) as const;
/** Keeps what was downloaded with workouts that are saved on the device: it can't be asked for without a connection. */
export const clearHistory = (saved: Record<string, SavedWorkoutSession> = {}) => {
  const slots = Object.values(saved).flatMap(({ exercises = [] }) => exercises.flat());
  const kept = slots.flatMap((slot) => [slot.exercise.id, slot.alternative_exercise?.id]);
  return { type: CLEAR_HISTORY, payload: { kept } } as const;
};

const initialState: Histories = { data: {}, error: null, fetching: false };

export const exerciseHistoryReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(FETCH_HISTORY, (histories) => {
      histories.error = null;
      histories.fetching = true;
    })
    .addCase(FETCH_HISTORY_FAIL, (histories, { payload }: ReturnType<typeof fetchHistoryFail>) => {
      histories.error = payload.error;
      histories.fetching = false;
    })
    .addCase(
      FETCH_HISTORY_SUCCESS,
      (histories, { payload }: ReturnType<typeof fetchHistorySuccess>) => {
        const { exerciseId, history, next } = payload;
        histories.fetching = false;
        histories.data[exerciseId] = { history: history.reduce(markFirstPersonalBest, []), next };
      },
    )
    .addCase(
      FETCH_WORKOUT_HISTORY_SUCCESS,
      ({ data }, { payload }: ReturnType<typeof fetchWorkoutHistorySuccess>) => {
        for (const [exercise, entries] of groupInOrder(payload, (entry) => entry.exercise)) {
          const stored = data[exercise];
          data[exercise] = {
            ...stored,
            history: uniqBy([...entries, ...(stored?.history ?? [])], ({ id }) => id),
          };
        }
      },
    )
    .addCase(REMOVE_SAVED_NOTE, ({ data }, { payload }: ReturnType<typeof removeSavedNote>) => {
      const history = data[payload.exerciseId]?.history ?? [];
      const place = history.findIndex(({ id }) => id === payload.noteId);
      if (place >= 0) history.splice(place, 1);
    })
    .addCase(CLEAR_HISTORY, (histories, { payload }: ReturnType<typeof clearHistory>) => {
      histories.data = Object.fromEntries(
        Object.entries(histories.data).filter(([id]) => payload.kept.includes(Number(id))),
      );
    })
    // The call that was running when the app was closed ended with it.
    .addCase(REHYDRATE_COMPLETE, (histories) => {
      histories.fetching = false;
    });
});

/** Adds an entry to a list in which only the first one with a best set is marked. */
export const markFirstPersonalBest = (
  marked: ExerciseHistoryEntry[],
  entry: ExerciseHistoryEntry,
): ExerciseHistoryEntry[] => [
  ...marked,
  {
    ...entry,
    personalBest:
      !marked.some(({ personalBest }) => personalBest) &&
      !!entry.sets?.some(({ personalBest }) => personalBest === true),
  },
];
