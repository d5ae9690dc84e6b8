import { Analytics } from '@/services/analytics/Analytics';
import { BUGSNAG_EVENT_SEVERITY } from '@/services/analytics/events';
import { fetchList } from '@/services/api/fetchList';
import { requireConnection } from '@/services/api/requireConnection';
import { storeChallenges } from '../state/challenges';
import type { Workout } from '../types';

/** Loads the challenge workouts. */
export const getChallenges = () =>
  requireConnection(async (dispatch) => {
    const result = await fetchList<Workout>('/workouts/challenges/');
    const [error, response] = result;
    if (response) dispatch(storeChallenges(response.data));
    else Analytics.trackError('Error fetching challenges', error, BUGSNAG_EVENT_SEVERITY.WARNING);
    return result;
  });
