import { Analytics } from '@/services/analytics/Analytics';
import { appState } from '@/services/appState';
import { ownerOfDevice } from '@/store/offlineData/owner';
import { purgeOfflineData } from '@/store/purgeOfflineData';
import { clearDevice, leaveOutsideServices } from './belongings';

/** Whoever signs in finds nothing of another member on this phone, nor sends what that one left. */
export async function makeRoomFor(memberId: number) {
  const { getState, dispatch } = appState();
  const { offlineData } = getState();
  if (ownerOfDevice(offlineData) === memberId) return;
  // Her session ended without a log-out, as when the app was closed right then.
  if (offlineData.profileData.id) leaveOutsideServices();
  dispatch(purgeOfflineData());
  await clearDevice().catch((error) => Analytics.trackError('ERROR_CLEARING_DEVICE', error));
}
