import { getGuides } from '@/programs/api/guides';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { api } from '@/services/api/clients';
import type { UserProfile } from '@/services/profile/UserProfile';
import { unsentCompletions } from '@/store/offlineData/savedSessions';
import type { AppDispatch, RootState } from '@/store/store';
import { getChallenges } from '../api/challenges';
import { getOtherWorkouts } from '../api/workoutLists';
import { sendCircuits } from './circuits';
import { sendCompletions } from './completions';
import { sendExerciseLogs } from './exerciseLog';
import { inTurn } from './inTurn';

/** Sends the workouts that were finished without a connection. */
export const checkCompletedWorkoutsOffline =
  (onDone?: () => void) => (dispatch: AppDispatch, getState: () => RootState) =>
    inTurn({ dispatch, getState }, async (turn) => {
      const { savedSessions, circuitGuideCompletedOffline } = getState().offlineData;
      const count = unsentCompletions(savedSessions).length;
      if (count + circuitGuideCompletedOffline.length === 0) return;
      if (!(await isOwnerSignedIn(getState()))) return;

      // A completion closes the session, so what was done in it comes first.
      await sendExerciseLogs(turn);
      await sendCircuits(turn);
      if (count === 0) return;

      Analytics.track('Start syncing offline completed workouts');
      const { answers, errors } = await sendCompletions(turn);
      answers.forEach(() => {
        Analytics.track(analyticsEvent.UPDATE_WORKOUT_COMPLETED_OFFLINE);
      });
      if (errors.length > 0) {
        Analytics.trackError('ERROR syncing offline completed workouts', errors[0]);
      } else {
        Analytics.track('Finish syncing offline completed workouts');
        onDone?.();
      }
      // They show the new completions; nothing depends on them.
      Promise.allSettled([
        dispatch(getGuides()),
        dispatch(getChallenges()),
        dispatch(getOtherWorkouts()),
      ]);
    });

/** Sends the notes and sets that were written down without a connection. */
export const syncOfflineNotesAndSets = () => (dispatch: AppDispatch, getState: () => RootState) =>
  inTurn({ dispatch, getState }, async (turn) => {
    if (getState().offlineData.savedNotesAndSetsOffline.length === 0) return;
    if (await isOwnerSignedIn(getState())) await sendExerciseLogs(turn);
  });

/** Right after a sign-in the device can still hold what the member before did. It is not hers to send. */
async function isOwnerSignedIn({ offlineData }: RootState) {
  const [, response] = await api.fetch<UserProfile | null>('/rest-auth/user/');
  return response?.data?.id === offlineData.profileData.id;
}
