import { settings } from '@/constants/settings';
import { outsideService } from './outsideService';

type Severity = 'info' | 'warning' | 'error';

const client = settings.BUGSNAG_API_KEY ? startClient() : undefined;

function startClient() {
  const { default: Bugsnag } =
    require('@bugsnag/react-native') as typeof import('@bugsnag/react-native');
  return Bugsnag.start();
}

/** Errors that the app handled, with the steps that led to them. Off without `BUGSNAG_API_KEY`. */
export const errorReports = outsideService({
  notify: (message: string, severity: Severity, metadata?: Record<string, unknown>) =>
    client?.notify(new Error(message), (event) => {
      event.severity = severity;
      if (metadata) event.addMetadata('METADATA', metadata);
    }),
  leaveBreadcrumb: (message: string, metadata: Record<string, unknown>) =>
    client?.leaveBreadcrumb(message, metadata),
  /** Whose reports follow. */
  setUser: (id: string, email: string, name: string) => client?.setUser(id, email, name),
  forgetUser: () => client?.setUser(),
});
