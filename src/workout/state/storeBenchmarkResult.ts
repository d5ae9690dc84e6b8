import { STORE_BENCHMARK_RESULT } from '@/store/actionTypes';
import type { AppDispatch, RootState } from '@/store/store';
import { ExerciseGroupingTypes } from '../enums';
import { getGroupingTypeForWorkoutExercise } from '../rules/grouping';
import type { BenchmarkResult } from '../types';
import { selectWeightUnit } from './weightUnit';

export const benchmarkResult = (result: BenchmarkResult) =>
  ({ type: STORE_BENCHMARK_RESULT, payload: result }) as const;

/** Weights are entered in the unit of the member's profile. */
export const storeBenchmarkResult =
  (result: Omit<BenchmarkResult, 'weight_unit'>) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const type = getGroupingTypeForWorkoutExercise(result.workoutExercise);
    dispatch(
      benchmarkResult(
        type === ExerciseGroupingTypes.BENCHMARK_TIME
          ? result
          : { ...result, weight_unit: selectWeightUnit(getState()) },
      ),
    );
  };
