import { NativeModules } from 'react-native';
import { settings } from '@/constants/settings';
import { outsideService } from './outsideService';

type Attributes = Record<string, string | number | boolean>;

const client = settings.MPARTICLE_KEY && NativeModules.MParticle ? loadClient() : undefined;

function loadClient() {
  const { default: MParticle } =
    require('react-native-mparticle') as typeof import('react-native-mparticle');
  return MParticle;
}

/**
 * The customer-data platform: profiles of members, and what they do. Off without `MPARTICLE_KEY`,
 * and without the native half of its SDK, which starts with the phone's app.
 */
export const customerData = outsideService({
  /**
   * The profile of the member, and the one that this device had before. Undefined when the platform
   * refuses.
   */
  login: ({ customerId, email }: { customerId: string; email: string }) =>
    new Promise<{ profile: string; previous?: string } | undefined>((done) => {
      if (!client) return done(undefined);
      const request = new client.IdentityRequest().setCustomerID(customerId).setEmail(email);
      client.Identity.login(request, (error, profile, previous) =>
        done(error ? undefined : { profile, previous }),
      );
    }),
  logout: () => client?.Identity.logout(new client.IdentityRequest(), () => {}),

  /** When a profile was first and last in use, in milliseconds. */
  seen: (profile: string) =>
    new Promise<{ first: number; last: number }>((done) => {
      if (!client) return;
      const user = new client.User(profile);
      user.getFirstSeen((...first) =>
        user.getLastSeen((...last) =>
          done({ first: Number(first.at(-1)), last: Number(last.at(-1)) }),
        ),
      );
    }),
  /** Tells that two profiles were the same person in that time. */
  aliasUsers: (link: {
    sourceMpid: string;
    destinationMpid: string;
    startTime: string;
    endTime: string;
  }) => client?.Identity.aliasUsers(link, () => {}),

  setAttribute: (profile: string, name: string, value: string) =>
    client && new client.User(profile).setUserAttribute(name, value),
  incrementAttribute: (profile: string, name: string, amount: number) =>
    client && new client.User(profile).incrementUserAttribute(name, amount),
  removeAttribute: (profile: string, name: string) =>
    client && new client.User(profile).removeUserAttribute(name),

  logEvent: (name: string, type: number, attributes: Attributes) =>
    client?.logEvent(name, type, attributes),
  logScreen: (name: string, attributes: Attributes) => client?.logScreenEvent(name, attributes),
});
