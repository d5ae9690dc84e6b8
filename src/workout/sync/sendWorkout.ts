import { Constants } from '@/constants/appConstants';
import { canUseHealthKit } from '@/helpers/canUseHealthKit';
import { updateOnLastGuideCompleted } from '@/programs/state/userGuide';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import type { ApiFailure } from '@/services/api/ApiClient';
import { isFinalRefusal, isRefusal } from '@/services/api/isRefusal';
import { HealthKitService } from '@/services/health/HealthKitService';
import { workoutOf } from '@/store/offlineData/exerciseLog';
import {
  offlineWorkoutSynced,
  type SavedWorkoutSession,
  unsentCompletions,
} from '@/store/offlineData/savedSessions';
import { workoutSessionMoved } from '@/store/offlineData/workoutSession';
import type { AppDispatch } from '@/store/store';
import { type CompletedUserWorkout, completeUserWorkout } from '../api/completeUserWorkout';
import { awaited } from './answers';
import type { Turn } from './inTurn';
import { nextGuideAfter } from './nextGuideAfter';
import { sendCircuits } from './sendCircuits';
import { sendExerciseLogs } from './sendExerciseLogs';
import { completeUnplannedOnce } from './unplannedCompletion';

type WorkoutId = number | string;

/** Sends all that waits of a workout. Gives why some of it still does. */
export async function sendWorkout(turn: Turn, workoutId: WorkoutId | undefined) {
  // A completion closes the session, so what was done in it comes first.
  await sendExerciseLogs(turn, (record) => workoutOf(record) === workoutId);
  await sendCircuits(turn, workoutId);
  return sendCompletions(turn, workoutId);
}

async function sendCompletions(turn: Turn, workoutId: WorkoutId | undefined) {
  const waiting = () =>
    unsentCompletions(turn.getState().offlineData.savedSessions).filter(
      ({ id }) => id === workoutId,
    );
  const errors: ApiFailure[] = [];
  for (const { completionId } of waiting()) {
    // She may have started the workout anew while others were on their way.
    const completion = waiting().find((one) => one.completionId === completionId);
    if (!completion) continue;

    turn.dispatch(workoutSessionMoved());
    const planned = completion.userWorkout && (await completePlanned(turn, completion));
    // Her entry may have been deleted since, or its program left. She has done the workout all the same.
    const isPlanned = planned && !isFinalRefusal(planned[0]);
    const result = isPlanned ? planned : await completeUnplannedOnce(turn, completion);
    const [error, response] = result;
    if (response) accept(turn, completion, { ...response.data });
    if (!error) continue;
    errors.push(error);
    // It may have arrived all the same. The planner tells, as long as no other one follows.
    if (!isPlanned && !isRefusal(error)) break;
  }
  return errors;
}

function completePlanned({ checkMember, dispatch }: Turn, completion: SavedWorkoutSession) {
  checkMember();
  return dispatch(
    completeUserWorkout(
      completion.userWorkout?.id ?? 0,
      completion.skippedWarmup,
      completion.skippedFinisher,
      completion.stretchRoutineId,
      completion.completedAt,
      completion.manualComplete,
      completion.id,
    ),
  );
}

function accept({ dispatch }: Turn, completion: SavedWorkoutSession, answer: CompletedUserWorkout) {
  const { id: workoutId, completionId } = completion;
  dispatch(offlineWorkoutSynced({ workoutId, completionId }));
  tellHealthStore(completion);
  const tell = awaited.completions.get(completionId);
  if (tell) return tell(answer);
  Analytics.track(analyticsEvent.UPDATE_WORKOUT_COMPLETED_OFFLINE);
  dispatch(leadToNextProgram(answer));
}

/** Her program may have ended with the workout. The dashboard then offers what can follow. */
export const leadToNextProgram =
  (completed: CompletedUserWorkout) => async (dispatch: AppDispatch) => {
    const next = await dispatch(nextGuideAfter(completed));
    if (next) dispatch(updateOnLastGuideCompleted(next));
  };

async function tellHealthStore({ startDate, endDate }: SavedWorkoutSession) {
  if (!startDate || !endDate || !(await canUseHealthKit())) return;
  if (!(await HealthKitService.checkPermissionToSaveWorkout())) return;
  // It reports its own failures.
  await HealthKitService.saveWorkout({ type: Constants.iosWorkoutType, startDate, endDate }).catch(
    () => {},
  );
}
