import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { appState } from '@/services/appState';
import { idOnDevice, workoutSessionFound } from '@/store/offlineData/workoutSession';
import type { WeightTrackerSession } from '../api/weightTracker';
import { findOpenSession } from '../sync/findOpenSession';
import { inTurn } from '../sync/inTurn';
import type { WorkoutSwaps } from './exerciseSwaps';
import type { ResumedProgress } from './workoutInProgress';

/** What the player keeps on the server, so that a workout can go on after the app was closed. */
export type WorkoutInProgressSnapshot = ResumedProgress & {
  workout: { id: number };
  currentWorkoutExerciseId: number;
  displayedRestAfterSet?: boolean;
  isHiitRestPeriod?: boolean;
  isRestPeriodAfterSet?: boolean;
  preferences?: WorkoutSwaps;
  workoutGroupName?: string;
  offline?: boolean;
  // In seconds.
  timeRemainingForExerciseGroup?: number;
  timerTime?: number;
  totalRestWithWeightTracker?: number;
  currentRestWithWeightTracker?: number;
  superTrisetProgressLog?: Record<string, number>;
  roundGroupsCompletionLog?: Record<string, unknown>;
  completedWorkoutGroupData?: Record<string, unknown>;
  challenge?: object | null;
  // Moments, as ISO text.
  startDate?: string;
  savedTimestamp: string;
};

/** The workout that the member can go on with. A failure is shown to her, and gives null. */
export async function loadWorkoutInProgress() {
  let session: WeightTrackerSession | null | undefined;
  try {
    session = await inTurn(appState(), findOpenSession);
    if (!session?.sessionData) return;
    const snapshot: WorkoutInProgressSnapshot = JSON.parse(session.sessionData);
    // A number like all ids of workouts, or what she logs from here on would belong to another one.
    const id = Number(String(snapshot.workout.id).replace('workout::', ''));
    const { workoutName } = session;
    const sessionId = idOnDevice(appState().getState(), session.sessionId);
    appState().dispatch(workoutSessionFound({ sessionId, workoutId: id, workoutName }, true));
    return { sessionId, ...snapshot, workout: { ...snapshot.workout, id } };
  } catch (error) {
    Analytics.trackError('ERROR_FETCHING_WORKOUT_IN_PROGRESS', {
      errorMessage: error instanceof Error ? error.message : String(error),
      currentWorkout: session,
    });
    alert(Errors.ERROR, Errors.GENERIC);
    return null;
  }
}
