/*
 * Asks what workouts can be filtered by, how many of them match a selection, and for the matches
 * page by page. The count and the pages post the same selection.
 */
import { api } from '@/services/api/clients';
import { fetchPage } from '@/services/api/fetchPage';
import { sendGraphql } from '@/services/api/sendGraphql';
import type { SelectedFilterGroups, WorkoutFilter } from '@/shell/contexts/WorkoutFilterContext';
import type { Workout } from '@/workout/types';

/** What workouts can be filtered by. */
export const fetchAllWorkoutFilters = () =>
  sendGraphql<{ Settings?: { appFilters?: WorkoutFilter[] | null } | null }>(
    'getAllWorkoutFilters',
    GET_FILTERS,
    null,
  );

export const getFilteredWorkoutCount = (selection: SelectedFilterGroups) =>
  api.fetch<{ count?: number } | null>('workouts/filter/count/', {
    method: 'post',
    payload: selection,
  });

/** A page of the workouts that match; null when the call fails. */
export async function getWorkoutsForSelectedFilter(
  selection: SelectedFilterGroups,
  nextUrl?: string | null,
) {
  // A missing or empty `nextUrl` starts at the first page, of 20 workouts. The selection is posted
  // along with later pages too.
  const [, response] = await fetchPage<Workout>(nextUrl || 'workouts/filter/?page_size=20', {
    method: 'post',
    payload: selection,
  });
  return response?.data ?? null;
}

const GET_FILTERS = `
  query getAllWorkoutFilters {
    Settings {
      appFilters { key name options type minVersion }
    }
  }
`;
