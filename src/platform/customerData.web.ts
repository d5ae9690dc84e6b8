import { outsideCalls } from './outsideCalls';

type Attributes = Record<string, string | number | boolean>;

const tell = outsideCalls('customer data');

export const customerData = {
  login: async (member: {
    customerId: string;
    email: string;
  }): Promise<{ profile: string; previous?: string } | undefined> => {
    tell('login', member);
    return { profile: member.customerId };
  },
  logout: () => tell('logout'),

  seen: async (_profile: string) => ({ first: Date.now(), last: Date.now() }),
  aliasUsers: (link: {
    sourceMpid: string;
    destinationMpid: string;
    startTime: string;
    endTime: string;
  }) => tell('aliasUsers', link),

  setAttribute: (profile: string, name: string, value: string) =>
    tell('setAttribute', profile, name, value),
  incrementAttribute: (profile: string, name: string, amount: number) =>
    tell('incrementAttribute', profile, name, amount),
  removeAttribute: (profile: string, name: string) => tell('removeAttribute', profile, name),

  logEvent: (name: string, type: number, attributes: Attributes) =>
    tell('logEvent', name, type, attributes),
  logScreen: (name: string, attributes: Attributes) => tell('logScreen', name, attributes),
};
