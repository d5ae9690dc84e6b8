type Unsubscribe = () => void;

const nothingToEnd: Unsubscribe = () => {};

/** A page gets no push messages. In their place it takes the event "push-message" on its window. */
export const pushMessages = {
  getToken: async (): Promise<string | undefined> => 'browser',
  onTokenRefresh: (_listener: (token: string) => void): Unsubscribe => nothingToEnd,
  onOpened: (_listener: () => void): Unsubscribe => nothingToEnd,
  onMessage: (listener: () => void): Unsubscribe => {
    window.addEventListener('push-message', listener);
    return () => window.removeEventListener('push-message', listener);
  },
};
