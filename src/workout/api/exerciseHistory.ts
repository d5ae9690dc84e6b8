import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import { requireConnection } from '@/services/api/requireConnection';
import type { AppDispatch, RootState } from '@/store/store';
import {
  fetchHistory,
  fetchHistoryFail,
  fetchHistorySuccess,
  removeSavedNote,
} from '../state/exerciseHistory';
import { fetchExerciseData } from './weightTracker';

/** Loads the first page of what the member did of an exercise. */
export const fetchHistoryRequest =
  (exerciseId: number) => (dispatch: AppDispatch, getState: () => RootState) =>
    loadPage(exerciseId, undefined, dispatch, getState);

/** Loads the page after those that are there, if there is one. */
export const fetchMoreHistoryRequest = (exerciseId: number) =>
  requireConnection(async (dispatch, getState) => {
    const next = getState().exercises.history.data[exerciseId]?.next;
    if (next) await loadPage(exerciseId, next, dispatch, getState);
  });

async function loadPage(
  exerciseId: number,
  nextToken: string | undefined,
  dispatch: AppDispatch,
  getState: () => RootState,
) {
  dispatch(fetchHistory(exerciseId));
  const page = await fetchExerciseData({ exerciseId: `exercise::${exerciseId}`, nextToken });
  if (!page) {
    dispatch(fetchHistoryFail({ exerciseId, error: 'No answer' }));
    return [new Error('No answer'), null] as const;
  }
  const loaded = nextToken ? getState().exercises.history.data[exerciseId]?.history : undefined;
  dispatch(
    fetchHistorySuccess({
      exerciseId,
      history: [...(loaded ?? []), ...page.exercises],
      next: page.nextToken,
    }),
  );
  return [null, { data: page }] as const;
}

/** Deletes a note here and, as far as it can be reached, on the server. */
export const removeSavedNoteRequest = (note: { exerciseId: number; noteId: number | string }) =>
  requireConnection(async (dispatch) => {
    dispatch(removeSavedNote(note));
    api.fetch(path`/exercises/${note.exerciseId}/user-data/${note.noteId}/`, { method: 'delete' });
  });
