import { workoutTypes } from '@/constants/workoutTypes';
import { fetchList } from '@/services/api/fetchList';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { Workout } from '@/workout/types';
import { foundSections } from './foundSections';

/** What she can choose from, and in which order the types come while she only browses. */
export const SEARCHED_TYPES = [
  workoutTypes.FIFTEEN_MINUTE_WORKOUT,
  workoutTypes.STRETCH_AND_RECOVER,
  workoutTypes.CHALLENGE,
  workoutTypes.TARGET_AREAS_WORKOUT,
  workoutTypes.CARDIO,
  workoutTypes.FULL_BODY,
] as const;
export type SearchedType = (typeof SEARCHED_TYPES)[number];

/** The sections for a search, for `usePagedList`. Without text and type each page is the next type. */
export async function findWorkouts(text: string, chosen: SearchedType | null, place = 0) {
  const isBrowsing = !text && !chosen;
  const type = isBrowsing ? SEARCHED_TYPES[place] : chosen;
  const { Mparticle } = TrackingServices;
  Mparticle.logContentSearchedEvent({
    search_text: text,
    search_location: Mparticle.SEARCH_LOCATIONS.Workouts,
    search_category: type,
  });
  const [error, response] = await fetchList<Workout>('/workouts/', {
    payload: { q: text || undefined, workout_type: type ?? undefined },
  });
  if (error) return [error, null] as const;
  const hasMore = isBrowsing && place + 1 < SEARCHED_TYPES.length;
  return [
    null,
    { data: { results: foundSections(response.data, chosen), next: hasMore ? place + 1 : null } },
  ] as const;
}
