import { Analytics } from '@/services/analytics/Analytics';
import { BUGSNAG_EVENT_SEVERITY } from '@/services/analytics/events';
import { api } from '@/services/api/clients';
import { requireConnection } from '@/services/api/requireConnection';
import { STORE_GUIDES } from '@/store/actionTypes';
import type { AppDispatch } from '@/store/store';
import { storeChallenges } from '../state/challenges';
import type { Workout } from '../types';

/** Loads the programs. */
export const getGuides = () => async (dispatch: AppDispatch) => {
  const result = await api.fetch<object[] | null>('/workouts/guides/');
  const [, response] = result;
  if (response?.data) dispatch({ type: STORE_GUIDES, payload: response.data });
  return result;
};

/** Loads the challenge workouts. */
export const getChallenges = () =>
  requireConnection(async (dispatch) => {
    const [error, response] = await api.fetch<Workout[]>('/workouts/challenges/');
    if (response) dispatch(storeChallenges(response.data));
    else Analytics.trackError('Error fetching challenges', error, BUGSNAG_EVENT_SEVERITY.WARNING);
  });
