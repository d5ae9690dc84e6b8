import { Environment } from '@/constants/enums';
import { settings } from '@/constants/settings';
import { errorReports } from '@/platform/errorReports';
import { messagingService } from '@/platform/messagingService';
import { productAnalytics } from '@/platform/productAnalytics';
import { BUGSNAG_EVENT_SEVERITY } from './events';
import { reportMetadata } from './reportMetadata';
import { textWithoutSecrets, withoutSecrets } from './withoutSecrets';

export type EventProps = Record<string, unknown>;

/** Everything that the app tells about what a member does and what went wrong goes through here. */
const analytics = {
  init: async () => {
    try {
      await productAnalytics.init({ log: settings.CONFIG_ENV !== Environment.PROD });
    } catch (error) {
      analytics.trackError('Failed To Init Mixpanel', error);
    }
  },

  /** Reports a handled error. Credentials in `data` are left out; it never throws. */
  trackError: (
    name: string,
    data?: unknown,
    severity: BUGSNAG_EVENT_SEVERITY = BUGSNAG_EVENT_SEVERITY.ERROR,
  ) => {
    try {
      errorReports.notify(textWithoutSecrets(name), severity, reportMetadata(data));
    } catch {
      // There is nobody left to tell.
    }
  },

  track: (
    event: string,
    props: EventProps = {},
    toBraze: boolean | null = false,
    breadcrumb: boolean | null = true,
    toMixpanel: boolean | null = true,
  ) => {
    if (toMixpanel) productAnalytics.track(event, props);
    if (toBraze) messagingService.logCustomEvent(event, props);
    if (breadcrumb)
      errorReports.leaveBreadcrumb(event, { ...(withoutSecrets(props) as EventProps) });
  },

  identify: (distinctId: string) => productAnalytics.identify(distinctId),
  alias: (alias: string, distinctId: string) => productAnalytics.alias(alias, distinctId),
  getDistinctId: (): Promise<string | undefined> => productAnalytics.getDistinctId(),

  registerSuperProperties: (props: EventProps) => productAnalytics.registerSuperProperties(props),
  registerSuperPropertiesOnce: (props: EventProps) =>
    productAnalytics.registerSuperPropertiesOnce(props),
  timeEvent: (event: string) => productAnalytics.timeEvent(event),

  reset: () => productAnalytics.reset(),
  optInTracking: () => productAnalytics.optInTracking(),
  optOutTracking: () => productAnalytics.optOutTracking(),
  flush: () => productAnalytics.flush(),

  increment: (property: string, amount: number) => productAnalytics.increment(property, amount),
  set: (props: EventProps) => {
    for (const [name, value] of Object.entries(props)) productAnalytics.set(name, value);
  },
  setOnce: (props: EventProps) => {
    for (const [name, value] of Object.entries(props)) productAnalytics.setOnce(name, value);
  },
};

const silence: typeof analytics = {
  ...analytics,
  init: async () => {},
  getDistinctId: async () => undefined,
  ...Object.fromEntries(
    Object.keys(analytics)
      .filter((name) => name !== 'init' && name !== 'getDistinctId')
      .map((name) => [name, () => {}]),
  ),
};

/** End-to-end tests reach no outside service. */
export const Analytics = settings.CONFIG_ENV === Environment.E2E ? silence : analytics;
