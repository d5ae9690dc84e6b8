import { NOTIFICATION_RECEIVED } from '@/store/actionTypes';
import type { AppDispatch, RootState } from '@/store/store';
import { setBadgeCount } from './setBadgeCount';

export const notificationReceived = () => (dispatch: AppDispatch, getState: () => RootState) => {
  setBadgeCount((getState().offlineData.profileData?.num_notifications ?? 0) + 1);
  dispatch({ type: NOTIFICATION_RECEIVED });
};
