import { programFinished } from '@/programs/state/finishedProgram';
import type { AppDispatch } from '@/store/store';
import type { CompletedUserWorkout } from '../api/completeUserWorkout';
import { getNextGuideData } from '../api/nextGuide';

/** What can follow her program, if it has ended with a workout. */
export const nextGuideAfter =
  (completed: CompletedUserWorkout | undefined) => async (dispatch: AppDispatch) => {
    if (!completed?.is_last_workout) return undefined;
    dispatch(programFinished());
    return getNextGuideData();
  };
