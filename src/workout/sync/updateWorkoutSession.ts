import { workoutSessionMoved } from '@/store/offlineData/workoutSession';
import type { AppDispatch, RootState } from '@/store/store';
import { completeWorkoutNotInUserPlanner } from '../api/unplannedWorkout';
import { inTurn } from './inTurn';

/** The older completion sends no exercises, but what the member thinks of the workout. She is not asked. */
const REPORT = { time_spent: 0, mood: 5, feedback: '' };

/** Hands `run` what completes the workout. Without a connection nothing happens. */
export const updateWorkoutSession =
  (workoutId: number | string, run: (complete: () => void) => void) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    if (getState().general.isConnected === false) return;
    run(() => {
      inTurn({ dispatch, getState }, (turn) => {
        turn.dispatch(workoutSessionMoved());
        return completeWorkoutNotInUserPlanner(workoutId, REPORT);
      });
    });
  };
