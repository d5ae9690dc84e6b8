import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { fetchPage } from '@/services/api/fetchPage';
import { requireConnection } from '@/services/api/requireConnection';
import type { AppDispatch } from '@/store/store';
import { storeOtherWorkouts, storeYogaAndBarre, type WorkoutCategory } from '../state/workoutLists';
import type { Workout } from '../types';

export const getOtherWorkouts = () =>
  requireConnection(async (dispatch) => {
    const result = await fetchList<WorkoutCategory>('/workouts/other_workouts/');
    const [, response] = result;
    if (response) dispatch(storeOtherWorkouts(response.data));
    return result;
  });

/** A page of the workouts that match a text. Fails when the request does. */
export async function getWorkoutsForSearchText(text: string, trainerId?: number) {
  const [error, response] = await fetchPage<Workout>('/workouts/', {
    payload: { q: text, trainer_id: trainerId, paginate: true },
  });
  if (!response) throw error;
  return response;
}

type YogaAndBarre = Workout[] | { section_title?: string; workouts?: Workout[] } | null;

export const getYogaAndBarreWorkouts = () => async (dispatch: AppDispatch) => {
  const result = await api.fetch<YogaAndBarre>('/workouts/yoga-and-barre/');
  const [, response] = result;
  const answer = response?.data ?? [];
  dispatch(
    storeYogaAndBarre(
      Array.isArray(answer)
        ? { section_title: joinNames(answer) || null, workouts: answer }
        : { section_title: answer.section_title || null, workouts: answer.workouts ?? [] },
    ),
  );
  return result;
};

/** As in "Yoga,Barre & Pilates". */
function joinNames(workouts: Workout[]) {
  const names = workouts.map(({ name }) => name);
  return names.length > 2 ? `${names.slice(0, -1).join(',')} & ${names.at(-1)}` : names.join(' & ');
}
