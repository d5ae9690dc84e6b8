import { WORKOUT_IN_PROGRESS_KEY } from '@/constants/playerConstants';
import { keyValueStore } from '@/platform/keyValueStore';
import type { NextGuideData } from '@/programs/types';
import { Analytics } from '@/services/analytics/Analytics';
import type { AppDispatch, RootState } from '@/store/store';
import type { CompletedWorkout } from '@/workout/openWorkoutComplete';
import { skippedParts } from '@/workout/state/workoutInProgress';
import { finishWorkout } from '@/workout/sync/completions';
import { nextGuideAfter } from '@/workout/sync/nextGuideAfter';

const reports = new WeakMap<CompletedWorkout, Promise<NextGuideData | undefined>>();

/**
 * Reports a finished workout, once however often it is asked for. Gives what can follow, if her program ends with it.
 */
export const reportWorkout =
  (finished: CompletedWorkout, isOffline: boolean) => (dispatch: AppDispatch) => {
    const report = reports.get(finished) ?? dispatch(sendReport(finished, isOffline));
    reports.set(finished, report);
    return report;
  };

const sendReport =
  (finished: CompletedWorkout, isOffline: boolean) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const { workout, userWorkout, workoutExercises, startDate, endDate } = finished;
    keyValueStore.removeItem(WORKOUT_IN_PROGRESS_KEY);
    try {
      finished.onWorkoutComplete?.();
    } catch (error) {
      // The workout counts, whatever happens to those who wait for its end.
      Analytics.trackError('ERROR_AFTER_WORKOUT_COMPLETE', error);
    }
    if (finished.skipCompletionTracking) return undefined;

    const answer = await dispatch(
      finishWorkout(
        {
          workoutId: workout.id,
          workoutName: workout.name,
          userWorkoutId: userWorkout?.id,
          workoutExercises,
          ...skippedParts(getState()),
          startDate,
          endDate,
        },
        isOffline,
      ),
    );
    return dispatch(nextGuideAfter(answer));
  };
