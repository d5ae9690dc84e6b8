import { getTrainerFullName } from '@/helpers/trainers';
import { Analytics } from '@/services/analytics/Analytics';
import type { AppDispatch, RootState } from '@/store/store';
import { getBenchmarkHistory } from '@/workout/api/getBenchmarkHistory';
import type { CompletedWorkout } from '@/workout/openWorkoutComplete';
import { formatExercisesToQueryHistory } from '@/workout/rules/benchmarkHistory';
import { getGuidePosition } from '@/workout/rules/getGuidePosition';
import { benchmarkFacts, benchmarkGroups, compareBenchmarks } from './compareBenchmarks';

/** Asks for her earlier results. What does not come is compared with what the app knows. */
export const loadComparison =
  (finished: CompletedWorkout) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { workout } = finished;
    const { workouts, workoutInProgress } = getState();
    const { userWorkout } = workoutInProgress;
    const wanted = formatExercisesToQueryHistory(
      benchmarkGroups(finished),
      workouts.preferences,
      workout.id,
    );
    await Promise.all(
      wanted.map(({ exerciseId, numberOfRepMax }) =>
        dispatch(getBenchmarkHistory(exerciseId, userWorkout, numberOfRepMax)),
      ),
    );

    const groups = compareBenchmarks(finished, getState());
    Analytics.track('Benchmark Results Screen Active', {
      ...benchmarkFacts(groups.flatMap(({ benchmarks }) => benchmarks)),
      'Guide Position': getGuidePosition(userWorkout),
      'Trainer Name': getTrainerFullName(workout.trainer),
    });
    return groups;
  };
