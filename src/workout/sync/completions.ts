import { workoutCompletionTypes } from '@/constants/workoutCompletionTypes';
import { within } from '@/helpers/within';
import { Analytics } from '@/services/analytics/Analytics';
import { completeOfflineSession } from '@/store/offlineData/savedSessions';
import type { AppDispatch, RootState } from '@/store/store';
import type { CompletedUserWorkout } from '../api/completeUserWorkout';
import { checkCompletedWorkoutsOffline, sendAgainLater } from '.';
import { answerTo, awaited } from './answers';
import { inTurn } from './inTurn';
import { leadToNextProgram, sendWorkout } from './sendWorkout';

type FinishedWorkout = Parameters<typeof completeOfflineSession>[0];

/** In milliseconds. Then the member goes on, and the workout is sent all the same. */
const LONGEST_WAIT = 8000;

/**
 * Reports a finished workout, planned or not, and gives the server's answer. Without one the workout waits on the
 * device, as all does without a connection.
 */
export const finishWorkout =
  (workout: FinishedWorkout, isOffline: boolean) =>
  async (
    dispatch: AppDispatch,
    getState: () => RootState,
  ): Promise<CompletedUserWorkout | undefined> => {
    const { completionId } = dispatch(completeOfflineSession(workout)).payload;
    const sendOthers = () => dispatch(checkCompletedWorkoutsOffline());
    if (isOffline) {
      sendOthers();
      return undefined;
    }

    const sending = inTurn({ dispatch, getState }, (turn) => sendWorkout(turn, workout.workoutId));
    sending.then((errors) => (errors?.length ? sendAgainLater() : sendOthers()));
    const answer = answerTo(awaited.completions, completionId, sending);
    const inTime = await within(LONGEST_WAIT, answer);
    awaited.completions.delete(completionId);
    return inTime;
  };

/** Reports a workout that the member has quit and wants to count. */
export const completeWorkoutOnQuit =
  (
    workout: FinishedWorkout,
    isOffline: boolean,
    onCompleted?: (answer: CompletedUserWorkout) => void,
  ) =>
  async (dispatch: AppDispatch) => {
    try {
      const quit = { ...workout, manualComplete: workoutCompletionTypes.ON_QUIT };
      const answer = await dispatch(finishWorkout(quit, isOffline));
      if (!answer) return;
      await dispatch(leadToNextProgram(answer));
      onCompleted?.(answer);
    } catch (exception) {
      Analytics.trackError('COMPLETE_WORKOUT_ON_QUIT_ERROR', { exception });
    }
  };
