import { Analytics } from '@/services/analytics/Analytics';
import type { AppDispatch, RootState } from '@/store/store';
import { getActiveWorkout, getSpecificStretchRoutine } from '@/workout/api/activeWorkout';
import { getBenchmarkHistory } from '@/workout/api/getBenchmarkHistory';
import { formatExercisesToQueryHistory } from '@/workout/rules/benchmarkHistory';
import { canDisplayBenchmarkResult } from '@/workout/rules/canDisplayBenchmarkResult';
import { isBenchmarkGroupingType } from '@/workout/rules/isBenchmarkGroupingType';
import { clearHistory } from '@/workout/state/exerciseHistory';
import { clearWorkoutInProgress, storeRelatedUserWorkout } from '@/workout/state/workoutInProgress';
import type { UserWorkout, Workout } from '@/workout/types';

type Wanted = {
  id: number;
  userWorkout?: UserWorkout | null;
  workoutCompleted?: boolean;
  /** She goes on with it: what was kept of it stays. */
  isResumed?: boolean;
};

/** The newest load, as long as its overview is open. What comes of any other one is too late. */
let newest: { id: number } | undefined;

/**
 * Puts a workout on show in place of the one before, with all that its rows need. Gives whether earlier results are
 * there to be beaten, or nothing when it came too late, and fails when the workout does not come.
 */
export const loadWorkout =
  ({ id, userWorkout, workoutCompleted, isResumed }: Wanted) =>
  async (dispatch: AppDispatch) => {
    let workout: Workout | undefined;
    const load = { id };
    newest = load;
    const isWanted = () => newest === load;
    if (!isResumed) dispatch(clearWorkoutInProgress());
    dispatch(storeRelatedUserWorkout(userWorkout ?? null));
    const onLoaded = (loaded: Workout) => {
      workout = loaded;
    };
    // With its planner entry it comes as she did it, without it as planned.
    const done = workoutCompleted ? userWorkout : null;
    const [error] = await dispatch(getActiveWorkout(id, onLoaded, done, isWanted));
    if (!isWanted()) return undefined;
    if (!workout) throw error ?? new Error('No workout came');

    const stretches = workoutCompleted && userWorkout?.stretch_routine;
    if (stretches) await dispatch(getSpecificStretchRoutine(stretches, isWanted)).catch(() => {});
    return dispatch(loadBenchmarkHistory(workout, userWorkout));
  };

const loadBenchmarkHistory =
  (workout: Workout, userWorkout?: UserWorkout | null) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const isCompared =
      !!userWorkout &&
      (canDisplayBenchmarkResult(workout).canShow || !!userWorkout.benchmark_comparison_id);
    if (!isCompared) return false;

    const { exercises: slots = [], is_benchmark } = workout;
    const benchmarks = formatExercisesToQueryHistory(
      [{ exercises: is_benchmark ? slots : slots.filter(isBenchmarkGroupingType) }],
      getState().workouts.preferences,
      workout.id,
    );
    const answers = await Promise.all(
      benchmarks.map(({ exerciseId, numberOfRepMax }) =>
        dispatch(getBenchmarkHistory(exerciseId, userWorkout, numberOfRepMax)),
      ),
    );
    if (answers.some(([error]) => error)) {
      Analytics.trackError('Error: Fetch Benchmark To Show To Beat', {
        benchmarkExercises: benchmarks.map(({ exerciseId }) => exerciseId),
      });
    }
    return true;
  };

/**
 * The overview closes. Another one may have its workout on show already, or on its way, and one that is still to go on,
 * since it never came, can be resumed later.
 */
export const closeWorkout =
  ({ id, isResumed }: Pick<Wanted, 'id' | 'isResumed'>) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { workoutInProgress, offlineData } = getState();
    // A saved one is never loaded.
    const isOnShow = !newest || newest.id === id;
    const { running } = offlineData.workoutSession;
    // A saved workout can run while another one is on show. Once it is done, no session tells so.
    const hasRun = workoutInProgress.workoutStarted && (!running || running.workoutId === id);
    if (hasRun || (isOnShow && !isResumed)) dispatch(clearWorkoutInProgress());
    if (isOnShow) newest = undefined;
    dispatch(clearHistory(offlineData.savedSessions));
  };
