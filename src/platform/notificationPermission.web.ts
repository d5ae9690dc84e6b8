import { keyValueStore } from './keyValueStore';

const KEY = 'notification-permission';

/** Not asked for yet at first, then granted, unless the browser was told to refuse notifications. The page shows none. */
export const notificationPermission = {
  isGranted: async () => (await keyValueStore.getItem(KEY)) === 'granted',
  request: async () => {
    // A page in an iPhone's browser has no notifications at all.
    if (globalThis.Notification?.permission === 'denied') return false;
    await keyValueStore.setItem(KEY, 'granted');
    return true;
  },
};
