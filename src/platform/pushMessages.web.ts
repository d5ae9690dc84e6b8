import { uuid } from '@/helpers/uuid';
import { keyValueStore } from './keyValueStore';
import { notificationPermission } from './notificationPermission';

type Unsubscribe = () => void;

const nothingToEnd: Unsubscribe = () => {};
const KEY = 'push-address';

function listen(event: string, listener: (event: Event) => void): Unsubscribe {
  window.addEventListener(event, listener);
  return () => window.removeEventListener(event, listener);
}

/**
 * A page gets no push messages. In their place it takes events on its window: "push-message" for one that comes,
 * "push-opened" for one that she opens, with what it carries as `detail`.
 */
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
  onOpened: (listener: (data: Record<string, unknown>) => void): Unsubscribe =>
    listen('push-opened', (event) => listener((event as CustomEvent).detail)),
  onMessage: (listener: () => void): Unsubscribe => listen('push-message', listener),
};
