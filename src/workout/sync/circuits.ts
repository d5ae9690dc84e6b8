import { circuitWorkoutCompletedOffline } from '@/store/offlineData/completedCircuits';
import type { AppDispatch, RootState } from '@/store/store';
import { completeWorkout } from '../state/workoutLogs';
import { sendAgainLater } from '.';
import { inTurn } from './inTurn';
import { sendCircuits } from './sendCircuits';

/** Ends the circuit workout that runs. What was done in it is sent now, or when there is a connection. */
export const circuitWorkoutComplete =
  (isOffline: boolean) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { workoutData } = getState().circuitInProgress;
    dispatch(
      circuitWorkoutCompletedOffline({ ...workoutData, completedAt: new Date().toISOString() }),
    );
    if (isOffline || workoutData.workoutId === undefined) return;
    dispatch(completeWorkout({ workoutId: workoutData.workoutId }));
    await inTurn({ dispatch, getState }, (turn) => sendCircuits(turn, workoutData.workoutId));
    if (getState().offlineData.circuitGuideCompletedOffline.length > 0) sendAgainLater();
  };
