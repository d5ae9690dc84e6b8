import { Constants } from '@/constants/appConstants';
import { HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel';
import { workoutCompletionTypes } from '@/constants/workoutCompletionTypes';
import { canUseHealthKit } from '@/helpers/canUseHealthKit';
import { updateOnLastGuideCompleted } from '@/programs/state/userGuide';
import { HealthKitService } from '@/services/health/HealthKitService';
import { workoutOf } from '@/store/offlineData/exerciseLog';
import {
  completeOfflineSession,
  offlineWorkoutSynced,
  type SavedWorkoutSession,
  unsentCompletions,
} from '@/store/offlineData/savedSessions';
import type { AppDispatch, RootState } from '@/store/store';
import { type CompletedUserWorkout, completeUserWorkout } from '../api/completeUserWorkout';
import { getNextGuideData } from '../api/nextGuide';
import { sendExerciseLogs } from './exerciseLog';
import { inTurn, type Turn } from './inTurn';
import { completeUnplannedOnce } from './unplannedCompletion';

type FinishedWorkout = Parameters<typeof completeOfflineSession>[0];

/**
 * Reports a finished workout, planned or not, and gives the server's answer. What the server does not get waits on
 * the device, as all does without a connection.
 */
export const finishWorkout =
  ({ startDate, ...workout }: FinishedWorkout, isOffline: boolean) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    // With a connection the caller tells the health store itself, which needs the start of the workout.
    const { payload } = dispatch(
      completeOfflineSession(
        isOffline ? { ...workout, startDate } : { ...workout, isOnline: true },
      ),
    );
    if (isOffline) return undefined;
    return inTurn({ dispatch, getState }, async (turn) => {
      // The completion closes the session that the sets belong to.
      await sendExerciseLogs(turn, (record) => workoutOf(record) === workout.workoutId);
      const { answers } = await sendCompletions(turn, ({ id }) => id === workout.workoutId);
      return answers.get(payload.completionId);
    });
  };

/** Reports a workout that the member has quit and wants to count. */
export const completeWorkoutOnQuit =
  (workout: FinishedWorkout, isOffline: boolean, onCompleted?: (answer: unknown) => void) =>
  async (dispatch: AppDispatch) => {
    const quit = { ...workout, manualComplete: workoutCompletionTypes.ON_QUIT };
    const answer = await dispatch(finishWorkout(quit, isOffline));
    if (answer === undefined) return;
    if ((answer as Partial<CompletedUserWorkout> | null)?.is_last_workout) {
      dispatch(updateOnLastGuideCompleted(await getNextGuideData()));
    }
    onCompleted?.(answer);
  };

/**
 * Sends the completions that wait, and gives the answers by completion. Those of one workout keep their order, and wait
 * for one that fails.
 */
export async function sendCompletions(
  turn: Turn,
  isWanted: (completion: SavedWorkoutSession) => boolean = () => true,
) {
  const answers = new Map<string | undefined, unknown>();
  const failed = new Map<SavedWorkoutSession['id'], unknown>();
  for (const completion of unsentCompletions(turn.getState().offlineData.savedSessions)) {
    if (!isWanted(completion) || failed.has(completion.id)) continue;
    const [error, response] = await sendCompletion(turn, completion);
    if (response) answers.set(completion.completionId, response.data);
    else failed.set(completion.id, error);
  }
  return { answers, errors: [...failed.values()] };
}

async function sendCompletion(turn: Turn, completion: SavedWorkoutSession) {
  const { id: workoutId, completionId, userWorkout } = completion;
  const planned = userWorkout && (await completePlanned(turn, completion, userWorkout.id));
  // Her entry may have been deleted since. She has done the workout all the same.
  const isPlanned = planned && planned[0]?.status !== HTTP_STATUS_CODE_NOT_FOUND;
  const result = isPlanned ? planned : await completeUnplannedOnce(turn, completion);
  const [, response] = result;
  if (response) {
    turn.dispatch(offlineWorkoutSynced({ workoutId, completionId }));
    tellHealthStore(completion);
  }
  return result;
}

function completePlanned(turn: Turn, completion: SavedWorkoutSession, userWorkoutId: number) {
  turn.checkMember();
  return turn.dispatch(
    completeUserWorkout(
      userWorkoutId,
      completion.skippedWarmup,
      completion.skippedFinisher,
      completion.stretchRoutineId,
      completion.completedAt,
      completion.manualComplete,
      completion.id,
    ),
  );
}

async function tellHealthStore({ startDate, endDate }: SavedWorkoutSession) {
  if (!startDate || !endDate || !(await canUseHealthKit())) return;
  if (!(await HealthKitService.checkPermissionToSaveWorkout())) return;
  // It reports its own failures.
  await HealthKitService.saveWorkout({ type: Constants.iosWorkoutType, startDate, endDate }).catch(
    () => {},
  );
}
