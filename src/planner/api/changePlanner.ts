import { inOrder, isChanging } from '@/helpers/inOrder';
import type { ApiResult } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { deleteRecord } from '@/services/api/deleteRecord';
import { insist } from '@/services/api/insist';
import { path } from '@/services/api/path';
import { tokenStore } from '@/services/api/tokenStore';
import type { AppDispatch, RootState } from '@/store/store';
import type { UserWorkout } from '@/workout/types';
import {
  deleteUserWorkoutLocal,
  guideWorkoutHidden,
  guideWorkoutRecovered,
  type PlannerEntry,
  putBackUserWorkout,
  updateWeeklyPlannerWorkout,
  weekIndex,
} from '../state/weeklyPlanner';
import { sendChange } from './loadPlannerWeek';

const nameOf = (id: number) => `planner entry ${id}`;

/** What still waits for its turn when she leaves is not sent: it would go out in the name of the next member. */
const send = (id: number, request: (address: string) => Promise<ApiResult>) => {
  const { session } = tokenStore;
  return inOrder(
    nameOf(id),
    async (): Promise<ApiResult> =>
      session === tokenStore.session
        ? request(path`/users/workouts/${id}/`)
        : [new Error('The member has signed out'), null],
  );
};
const patch = (id: number, payload: Partial<UserWorkout>) =>
  send(id, (address) => insist(() => api.fetch(address, { method: 'patch', payload })));

export const updateWorkoutDateRemote = ({
  id,
  ...place
}: Record<'id' | 'order', number> & { date: string }) => patch(id, place);

/** Makes a workout the first of another day in its week. */
export const moveWeeklyPlannerWorkout =
  (move: PlannerEntry & { date: string }) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const { id, date } = move;
    const former = findEntry(getState(), move);
    const request = dispatch(sendChange(() => updateWorkoutDateRemote({ id, date, order: 0 })));
    dispatch(updateWeeklyPlannerWorkout({ ...move, order: 0 }));
    const [error] = await request;
    // Her program has the day too, and is not loaded again with the week.
    if (error && former?.date && !isChanging(nameOf(id))) {
      const { date: formerDate, order } = former;
      dispatch(updateWeeklyPlannerWorkout({ ...move, date: formerDate, order: order ?? 0 }));
    }
  };

/** Takes a workout of her program or competition out of her planner. It is kept, and can come back. */
export const hideGuideWorkout =
  (entry: PlannerEntry & { isCompetitionChallenge?: boolean }) => async (dispatch: AppDispatch) => {
    const result = await dispatch(sendChange(() => patch(entry.id, { hide_workout: true })));
    const [error] = result;
    if (!error) dispatch(guideWorkoutHidden(entry));
    return result;
  };

/** Puts a hidden workout back into her planner, on this day. Who calls it tells her of a failure. */
export const recoverGuideWorkout =
  (userWorkout: UserWorkout, date: string) => async (dispatch: AppDispatch) => {
    const changes = { hide_workout: false, date };
    const result = await patch(userWorkout.id, changes);
    const [error] = result;
    if (!error) {
      dispatch(guideWorkoutRecovered({ ...userWorkout, ...changes }, userWorkout.date ?? date));
    }
    return result;
  };

export const deleteUserWorkout =
  (entry: PlannerEntry) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const deleted = findEntry(getState(), entry);
    dispatch(deleteUserWorkoutLocal(entry));
    const result = await dispatch(sendChange(() => send(entry.id, deleteRecord)));
    const [error] = result;
    if (error && deleted) dispatch(putBackUserWorkout({ ...entry, userWorkout: deleted }));
    return result;
  };

const findEntry = (
  { weeklyPlanner }: RootState,
  { id, weekStartDate, weekEndDate }: PlannerEntry,
) => weeklyPlanner.weeks[weekIndex(weekStartDate, weekEndDate)]?.find((entry) => entry.id === id);
