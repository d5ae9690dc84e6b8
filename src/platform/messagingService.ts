import type { MonthsAsNumber } from '@braze/react-native-sdk';
import { settings } from '@/constants/settings';
import type { ContentCard } from './contentCard';
import { isIos } from './os';
import { outsideService } from './outsideService';

const client = settings.BRAZE_API_KEY ? startClient() : undefined;

function startClient() {
  const { default: Braze } = require('@braze/react-native-sdk') as {
    default: typeof import('@braze/react-native-sdk');
  };
  // Android starts it with the app, for push messages that come while the app is closed.
  if (isIos) Braze.initialize(settings.BRAZE_API_KEY, settings.BRAZE_ENDPOINT);
  return Braze;
}

/**
 * As the service told them last. Its library's own ways to read them are no use here: one asks the server, which is
 * the next update, and the other may still give the cards of the member before.
 */
let contentCards: ContentCard[] = [];

/** Campaigns by push, e-mail and content card, and the member they are for. Off without `BRAZE_API_KEY`. */
export const messagingService = outsideService({
  changeUser: (id: string) => client?.changeUser(id),
  setFirstName: (name: string) => client?.setFirstName(name),
  setLastName: (name: string) => client?.setLastName(name),
  setEmail: (email: string) => client?.setEmail(email),
  /** Where push messages find her: Apple's address of an iPhone, Firebase's of any other phone. */
  registerPushToken: (token: string) => client?.registerPushToken(token),
  /** The month counts from 1. */
  setDateOfBirth: (year: number, month: number, day: number) =>
    client?.setDateOfBirth(year, month as MonthsAsNumber, day),

  setAttribute: (name: string, value: string | number | boolean) =>
    client?.setCustomUserAttribute(name, value),
  incrementAttribute: (name: string, amount: number) =>
    client?.incrementCustomUserAttribute(name, amount),
  removeAttribute: (name: string) => client?.unsetCustomUserAttribute(name),
  logCustomEvent: (event: string, props: Record<string, unknown>) =>
    client?.logCustomEvent(event, props),

  /** Both tell whether the service took the change. */
  setEmailSubscription: (state: 'subscribed' | 'unsubscribed') =>
    new Promise<boolean>((done) => {
      if (!client) return done(true);
      client.setEmailNotificationSubscriptionType(state, (error, isTaken) =>
        done(!error && isTaken === true),
      );
    }),
  setPushSubscription: (state: 'optedin' | 'unsubscribed') =>
    new Promise<boolean>((done) => {
      if (!client) return done(true);
      client.setPushNotificationSubscriptionType(state, (error, isTaken) =>
        done(!error && isTaken === true),
      );
    }),

  getContentCards: async () => contentCards,
  /** Asks for newer cards; `onContentCardsUpdated` tells when they are there. */
  refreshContentCards: () => client?.requestContentCardsRefresh(),
  onContentCardsUpdated: (listener: () => void) => {
    const subscription = client?.addListener('contentCardsUpdated', ({ cards }) => {
      contentCards = cards;
      listener();
    });
    return () => subscription?.remove();
  },
  logContentCardImpression: (id: string) => client?.logContentCardImpression(id),
  logContentCardClicked: (id: string) => client?.logContentCardClicked(id),
  logContentCardDismissed: (id: string) => client?.logContentCardDismissed(id),
});
