import { outsideCalls } from './outsideCalls';

type Props = Record<string, unknown>;

const tell = outsideCalls('product analytics');

export const productAnalytics = {
  init: async (_options: { log: boolean }) => {},
  track: (event: string, props: Props) => tell('track', event, props),
  identify: (distinctId: string) => tell('identify', distinctId),
  alias: (alias: string, distinctId: string) => tell('alias', alias, distinctId),
  getDistinctId: async (): Promise<string | undefined> => undefined,
  registerSuperProperties: (props: Props) => tell('registerSuperProperties', props),
  registerSuperPropertiesOnce: (props: Props) => tell('registerSuperPropertiesOnce', props),
  timeEvent: (event: string) => tell('timeEvent', event),
  reset: () => tell('reset'),
  optInTracking: () => tell('optInTracking'),
  optOutTracking: () => tell('optOutTracking'),
  flush: () => tell('flush'),
  increment: (property: string, amount: number) => tell('increment', property, amount),
  set: (property: string, value: unknown) => tell('set', property, value),
  setOnce: (property: string, value: unknown) => tell('setOnce', property, value),
};
