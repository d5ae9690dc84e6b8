import { appState } from '@/services/appState';
import { PURGE_OFFLINE_DATA } from '@/store/actionTypes';
import { ownerOfDevice } from '@/store/offlineData/owner';
import { clearDevice } from './belongings';

/** Whoever signs in finds nothing of another member on this phone, nor sends what that one left. */
export async function makeRoomFor(memberId: number) {
  const { getState, dispatch } = appState();
  if (ownerOfDevice(getState().offlineData) === memberId) return;
  dispatch({ type: PURGE_OFFLINE_DATA });
  await clearDevice();
}
