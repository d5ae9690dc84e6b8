import { Analytics } from '@/services/analytics/Analytics';
import { BUGSNAG_EVENT_SEVERITY } from '@/services/analytics/events';
import { api } from '@/services/api/clients';
import { requireConnection } from '@/services/api/requireConnection';
import { storeChallenges } from '../state/challenges';
import type { Workout } from '../types';

/** Loads the challenge workouts. */
export const getChallenges = () =>
  requireConnection(async (dispatch) => {
    const [error, response] = await api.fetch<Workout[]>('/workouts/challenges/');
    if (response) dispatch(storeChallenges(response.data));
    else Analytics.trackError('Error fetching challenges', error, BUGSNAG_EVENT_SEVERITY.WARNING);
  });
