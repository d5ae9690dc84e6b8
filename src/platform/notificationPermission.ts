import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { isIos } from './os';

/** Whether the app may show notifications. */
export const notificationPermission = {
  /** An iPhone may also allow them provisionally: they then arrive without a sound. */
  isGranted: async () => {
    const { granted, ios } = await getPermissionsAsync();
    return granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;
  },
  /** An iPhone asks the member the first time; provisionally allowed is not enough here. */
  request: async () => {
    if (!isIos) return (await getPermissionsAsync()).granted;
    const { ios } = await requestPermissionsAsync();
    return ios?.status === IosAuthorizationStatus.AUTHORIZED;
  },
};
