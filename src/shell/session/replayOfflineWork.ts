import { appState } from '@/services/appState';
import { getLoginCredentials } from '@/services/session/getLoginCredentials';
import { checkCompletedWorkoutsOffline, syncOfflineNotesAndSets } from '@/workout/sync';

/** Sends what a signed-in member did without a connection. */
export async function replayOfflineWork() {
  const { idToken } = await getLoginCredentials();
  if (!idToken) return;
  const { dispatch } = appState();
  await Promise.all([
    dispatch(checkCompletedWorkoutsOffline()),
    dispatch(syncOfflineNotesAndSets()),
  ]);
}
