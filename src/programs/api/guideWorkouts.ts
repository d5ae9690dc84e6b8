import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { path } from '@/services/api/path';
import { requireConnection } from '@/services/api/requireConnection';
import type { AppDispatch, RootState } from '@/store/store';
import type { Workout } from '@/workout/types';
import { workoutsOfPhases } from '../rules/phases';
import { storeGuideWorkouts } from '../state/guides';
import type { GuidePhase, GuideWorkout } from '../types';

type Phase = Pick<GuidePhase, 'id'>;

/** Loads the workouts of some phases, in the order of the phases; none when one of them fails. */
export const getGuideWorkouts = (key: number, phases: readonly Phase[]) =>
  requireConnection(async (dispatch) => {
    const answers = await Promise.all(phases.map(fetchWorkouts));
    const workouts = answers.flatMap((answer) => answer ?? []);
    if (answers.includes(undefined)) return [];
    dispatch(storeGuideWorkouts(key, workouts));
    return workouts;
  });

/** The workouts of some phases, loaded where the store lacks those of one. */
export const findGuideWorkouts =
  (phases: readonly Phase[]) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const key = phases[0]?.id;
    if (key === undefined) return [];
    const known = workoutsOfPhases(phases, getState().guides.guideWorkouts[key]);
    return known ?? dispatch(getGuideWorkouts(key, phases));
  };

async function fetchWorkouts({ id: phaseId }: Phase): Promise<GuideWorkout[] | undefined> {
  type Day = Workout & { parent: NonNullable<Workout['parent']> };
  const [, response] = await fetchList<Day>(path`/workouts/phases/${phaseId}/workout-days`);
  return response?.data.map((day) => ({ ...day, parent: { ...day.parent, phaseId } }));
}

/** The ids of the program's workouts that the member has done; null when the request fails. */
export async function getCompletedWorkoutsForGuide(id: number) {
  const [, response] = await api.fetch<{ completed_workouts_in_guide: number[] } | null>(
    path`/workouts/guides/${id}/completed-workouts/`,
  );
  return { data: response?.data?.completed_workouts_in_guide ?? null };
}
