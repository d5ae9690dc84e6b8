import { settings } from '@/constants/settings';
import type { ContentCard } from './contentCard';
import { outsideCalls } from './outsideCalls';

const tell = outsideCalls('messaging');
const listeners = new Set<() => void>();
let user = '';

/** In a browser the cards come from the local back end. */
export const messagingService = {
  changeUser: (id: string) => {
    user = id;
    tell('changeUser', id);
  },
  setFirstName: (name: string) => tell('setFirstName', name),
  setLastName: (name: string) => tell('setLastName', name),
  setEmail: (email: string) => tell('setEmail', email),
  registerPushToken: (token: string) => tell('registerPushToken', token),
  setDateOfBirth: (year: number, month: number, day: number) =>
    tell('setDateOfBirth', year, month, day),

  setAttribute: (name: string, value: string | number | boolean) =>
    tell('setAttribute', name, value),
  incrementAttribute: (name: string, amount: number) => tell('incrementAttribute', name, amount),
  removeAttribute: (name: string) => tell('removeAttribute', name),
  logCustomEvent: (event: string, props: Record<string, unknown>) =>
    tell('logCustomEvent', event, props),

  setEmailSubscription: async (state: 'subscribed' | 'unsubscribed') => {
    tell('setEmailSubscription', state);
    return true;
  },
  setPushSubscription: async (state: 'optedin' | 'unsubscribed') => {
    tell('setPushSubscription', state);
    return true;
  },

  getContentCards: async (): Promise<ContentCard[]> => {
    const address = new URL('/messaging/content-cards', settings.API_URL);
    address.searchParams.set('user', user);
    const answer = await fetch(address);
    if (!answer.ok) throw new Error(`No content cards: ${answer.status}`);
    return answer.json();
  },
  refreshContentCards: () => {
    for (const listener of listeners) listener();
  },
  onContentCardsUpdated: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  logContentCardImpression: (id: string) => tell('logContentCardImpression', id),
  logContentCardClicked: (id: string) => tell('logContentCardClicked', id),
  logContentCardDismissed: (id: string) => tell('logContentCardDismissed', id),
};
