import { appState } from '@/services/appState';
import { checkCompletedWorkoutsOffline } from '@/workout/sync';

/** Sends what the member has trained and the server lacks, if she is signed in. */
export const replayOfflineWork = () => appState().dispatch(checkCompletedWorkoutsOffline());
