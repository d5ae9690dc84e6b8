/*
 * Fetches one page of a workout search, reports it to analytics and turns the answer into a pair
 * of failure and data. The first event goes out before the request, whatever comes of it, the
 * second only after an answer without failure. Both are sent for each page, not once for each
 * search.
 */
import { NavigationScreens } from '@/constants/routes';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { performSearchRequest } from '../api/performSearchRequest';

/** A page of what a search finds, for `usePagedList`. */
export async function findResults(query: string, page = 1) {
  const { Mparticle } = TrackingServices;
  Mparticle.logContentSearchedEvent({
    search_location: Mparticle.SEARCH_LOCATIONS.Workouts,
    search_category: NavigationScreens.WORKOUTS,
    search_text: query,
  });
  const [failure, response] = await performSearchRequest(query, true, page);
  if (failure) return [failure, null] as const;

  Analytics.track(analyticsEvent.SEARCH_FOR_WORKOUT, {
    'Screen Name': 'Explore',
    'Search Text': query,
  });
  const { results, next } = response.data;
  // `next` of the answer serves only as a sign that there is more. On page 1 it gives 2, and on
  // the last page null.
  return [null, { data: { results, next: next ? page + 1 : null } }] as const;
}
