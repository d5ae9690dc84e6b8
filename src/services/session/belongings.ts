import { errorReports } from '@/platform/errorReports';
import { keyValueStore } from '@/platform/keyValueStore';
import { links } from '@/platform/links';
import { pushMessages } from '@/platform/pushMessages';
import { Analytics } from '@/services/analytics/Analytics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { setBadgeCount } from '@/services/push/setBadgeCount';
import type { RootState } from '@/store/rootReducer';

// Whatever the app keeps of a member has its place here, so that nobody finds it after her.

/** In the store all is hers but this: what the device reports, and what the server tells everybody. */
export const sharedState = ({ general, maintenanceMode }: RootState) => ({
  general: { isConnected: general.isConnected, appState: general.appState },
  maintenanceMode,
});

/**
 * What features keep on the device, beside the store. "INIT_WITH_BRAZE" stays: it holds the bare ids of members whose
 * profile the messaging service has, so that none is filled in twice. So does what tells that the identity service has to
 * sign a member out.
 */
const DEVICE_KEYS = [
  'default-metrics',
  'workoutInProgress',
  'completionAttempts',
  'mealplan-order',
  'MacrosDataKey',
  'DietTypeKey',
  'TRAINERS_SET_FOR_USERS',
  'WATER_TRACKING_DATA_KEY',
  'WATER_TRACKING_RESET_TIME_KEY',
];

/** The store is emptied by its own action. */
export const clearDevice = () => keyValueStore.multiRemove(DEVICE_KEYS);

/** Who signs up next on this phone is somebody else to the outside services, and the app's icon counts nothing. */
export function leaveOutsideServices() {
  setBadgeCount(0);
  Analytics.flush();
  Analytics.reset();
  TrackingServices.Mparticle.logoutUser();
  links.logout();
  errorReports.forgetUser();
  // Messages to the former address of this phone reach nobody any more.
  pushMessages.forgetToken();
}
