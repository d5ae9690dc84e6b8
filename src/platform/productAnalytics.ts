import { settings } from '@/constants/settings';
import { outsideService } from './outsideService';

type Props = Record<string, unknown>;

const client = settings.MIXPANEL_TOKEN ? createClient(settings.MIXPANEL_TOKEN) : undefined;

function createClient(token: string) {
  const { Mixpanel } = require('mixpanel-react-native') as typeof import('mixpanel-react-native');
  return new Mixpanel(token, false);
}

/** What members do, for the reports of the product team. Off without `MIXPANEL_TOKEN`. */
export const productAnalytics = outsideService({
  init: async ({ log }: { log: boolean }) => {
    await client?.init();
    if (log) client?.setLoggingEnabled(true);
  },
  track: (event: string, props: Props) => client?.track(event, props),
  identify: (distinctId: string) => {
    client?.identify(distinctId);
  },
  alias: (alias: string, distinctId: string) => client?.alias(alias, distinctId),
  getDistinctId: async () => client?.getDistinctId(),
  registerSuperProperties: (props: Props) => client?.registerSuperProperties(props),
  registerSuperPropertiesOnce: (props: Props) => client?.registerSuperPropertiesOnce(props),
  timeEvent: (event: string) => client?.timeEvent(event),
  reset: () => client?.reset(),
  optInTracking: () => client?.optInTracking(),
  optOutTracking: () => client?.optOutTracking(),
  flush: () => client?.flush(),
  increment: (property: string, amount: number) => client?.getPeople().increment(property, amount),
  set: (property: string, value: unknown) => client?.getPeople().set(property, value),
  setOnce: (property: string, value: unknown) => client?.getPeople().setOnce(property, value),
});
