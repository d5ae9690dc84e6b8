import { Analytics } from '@/services/analytics/Analytics';
import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { path } from '@/services/api/path';
import { requireConnection } from '@/services/api/requireConnection';
import type { AppDispatch, RootState } from '@/store/store';
import { storeGuide, storeGuideEquipment, storeGuidePhases, storeGuides } from '../state/guides';
import type { Equipment, Guide, GuidePhase } from '../types';

/** Loads the programs. */
export const getGuides = () => async (dispatch: AppDispatch) => {
  const result = await fetchList<Guide>('/workouts/guides/');
  const [, response] = result;
  if (response) dispatch(storeGuides(response.data));
  return result;
};

/** The phases of a program; none when they cannot be loaded. */
export const getGuidePhases = (id: number) => async (dispatch: AppDispatch) => {
  const [error, response] = await fetchList<GuidePhase>(path`/workouts/guides/${id}/phases/`);
  if (error) Analytics.trackError('Error Getting Guide Phases', error);
  if (response) dispatch(storeGuidePhases(id, response.data));
  return response?.data ?? [];
};

/** The phases of a program, loaded where the store has none yet. */
export const findGuidePhases =
  (id: number) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const known = getState().guides.guidePhases[id];
    return known?.length ? known : dispatch(getGuidePhases(id));
  };

/** Fails when the request does. */
export const getGuide = (id: number) =>
  requireConnection(async (dispatch) => {
    const [error, response] = await api.fetch<Guide>(path`/workouts/guides/${id}/`);
    if (!response) throw error;
    dispatch(storeGuide(response.data));
  });

/** Fails when the request does. */
export const getGuideEquipment = (id: number) =>
  requireConnection(async (dispatch) => {
    const [error, response] = await fetchEquipment(id);
    if (!response) throw error;
    dispatch(storeGuideEquipment(response.data));
  });

/** The answer, which nothing else keeps; undefined when the request fails. */
export async function getEquipmentsForGuide(id: number) {
  const [, response] = await fetchEquipment(id);
  return response ?? undefined;
}

export const fetchEquipment = (id: number) =>
  fetchList<Equipment>(path`/workouts/guides/${id}/equipment/`);
