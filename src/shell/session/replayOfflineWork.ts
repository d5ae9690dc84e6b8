import { sendReadNotifications } from '@/community/api/notifications';
import { appState } from '@/services/appState';
import { checkCompletedWorkoutsOffline } from '@/workout/sync';

/** Sends what the member has trained or read and the server lacks, if she is signed in. */
export async function replayOfflineWork() {
  const { dispatch } = appState();
  await Promise.all([dispatch(checkCompletedWorkoutsOffline()), dispatch(sendReadNotifications())]);
}
