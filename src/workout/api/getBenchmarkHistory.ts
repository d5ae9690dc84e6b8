import { fetchList } from '@/services/api/fetchList';
import { path } from '@/services/api/path';
import type { AppDispatch, RootState } from '@/store/store';
import { getProgramIdForUserWorkout, getTypeOfProgramForWorkout } from '../rules/programOfWorkout';
import { storeBenchmarkHistory } from '../state/benchmarkHistory';
import type { BenchmarkHistoryEntry, UserWorkout } from '../types';

/** Loads earlier results of an exercise; with a number of reps those of so many reps alone. */
export const getBenchmarkHistory =
  (exerciseId: number, workout: UserWorkout | null | undefined, reps?: number | null) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const kind = getTypeOfProgramForWorkout(workout);
    const registration = getProgramIdForUserWorkout(kind, getState());
    const result = await fetchList<BenchmarkHistoryEntry>(
      path`/exercises/${exerciseId}/benchmark-user-data/`,
      {
        payload: { type_of_program: kind, registration_id: registration },
        check: (entry) => (entry.sets ? entry : null),
      },
    );
    const [, response] = result;
    if (response) {
      const history = reps
        ? response.data.filter(({ sets }) => sets.some((set) => set.reps === reps))
        : response.data;
      dispatch(storeBenchmarkHistory({ exerciseId, history }));
    }
    return result;
  };
