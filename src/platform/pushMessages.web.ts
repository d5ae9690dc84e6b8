import { uuid } from '@/helpers/uuid';
import { keyValueStore } from './keyValueStore';
import { notificationPermission } from './notificationPermission';

type Unsubscribe = () => void;

const nothingToEnd: Unsubscribe = () => {};
const KEY = 'push-address';

/** A page gets no push messages. In their place it takes the event "push-message" on its window. */
export const pushMessages = {
  getToken: async (): Promise<string | undefined> => {
    const stored = await keyValueStore.getItem(KEY);
    if (stored) return stored;
    if (!(await notificationPermission.isGranted())) return undefined;
    const token = `browser-${uuid()}`;
    await keyValueStore.setItem(KEY, token);
    return token;
  },
  getDirectToken: (): Promise<string | undefined> => pushMessages.getToken(),
  forgetToken: () => {
    keyValueStore.removeItem(KEY);
  },
  onTokenRefresh: (_listener: (token: string) => void): Unsubscribe => nothingToEnd,
  onOpened: (_listener: () => void): Unsubscribe => nothingToEnd,
  onMessage: (listener: () => void): Unsubscribe => {
    window.addEventListener('push-message', listener);
    return () => window.removeEventListener('push-message', listener);
  },
};
