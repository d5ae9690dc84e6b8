import { getGuides } from '@/programs/api/guides';
import { Analytics } from '@/services/analytics/Analytics';
import { api } from '@/services/api/clients';
import { tokenStore } from '@/services/api/tokenStore';
import type { UserProfile } from '@/services/profile/UserProfile';
import { getLoginCredentials } from '@/services/session/getLoginCredentials';
import { workoutOf } from '@/store/offlineData/exerciseLog';
import { ownerOfDevice } from '@/store/offlineData/owner';
import { unsentCompletions } from '@/store/offlineData/savedSessions';
import type { RootState } from '@/store/store';
import { getChallenges } from '../api/challenges';
import { getOtherWorkouts } from '../api/workoutLists';
import { findOpenSession } from './findOpenSession';
import { inTurn, type Store } from './inTurn';
import { sendWorkout } from './sendWorkout';

/** The workouts of which the server lacks something. */
export const waitingWorkouts = ({ offlineData }: RootState) =>
  new Set([
    ...offlineData.savedNotesAndSetsOffline.map(workoutOf),
    ...offlineData.circuitGuideCompletedOffline.map(({ workoutId }) => workoutId),
    ...unsentCompletions(offlineData.savedSessions).map(({ id }) => id),
  ]);

/** Sends all that waits, if a member is signed in and it is hers. Each workout takes a turn of its own. */
export async function sendAll(store: Store) {
  const { session } = tokenStore;
  const { dispatch, getState } = store;
  if (!(await getLoginCredentials()).idToken || !(await isOwnerSignedIn(getState()))) return;

  // After an upload the workout that she left is opened again, so it must not be over.
  const { offlineData, workoutInProgress } = getState();
  const hasLeftOne = offlineData.workoutSession.running && !workoutInProgress.workoutStarted;
  if (hasLeftOne) await inTurn(store, findOpenSession);

  const completions = unsentCompletions(getState().offlineData.savedSessions);
  if (completions.length > 0) Analytics.track('Start syncing offline completed workouts');
  const errors = [];
  for (const workoutId of waitingWorkouts(getState())) {
    if (session !== tokenStore.session) return;
    errors.push(...((await inTurn(store, (turn) => sendWorkout(turn, workoutId))) ?? []));
  }
  // Also when nothing was sent, the turn leaves the server's session as it should be.
  await inTurn(store, async () => {});
  if (completions.length === 0) return;

  if (errors.length > 0) {
    Analytics.trackError('ERROR syncing offline completed workouts', errors[0]);
  } else {
    Analytics.track('Finish syncing offline completed workouts');
  }
  // They show the new completions; nothing depends on them.
  Promise.allSettled([
    dispatch(getGuides()),
    dispatch(getChallenges()),
    dispatch(getOtherWorkouts()),
  ]);
}

/** Right after a sign-in the device can still hold what the member before did. It is not hers to send. */
async function isOwnerSignedIn({ offlineData }: RootState) {
  const [, response] = await api.fetch<UserProfile | null>('/rest-auth/user/');
  return response?.data?.id === ownerOfDevice(offlineData);
}
