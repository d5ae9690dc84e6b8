import { outsideCalls } from './outsideCalls';

type Severity = 'info' | 'warning' | 'error';

const tell = outsideCalls('error reports');

export const errorReports = {
  notify: (message: string, severity: Severity, metadata?: Record<string, unknown>) =>
    tell('notify', message, severity, metadata),
  leaveBreadcrumb: (message: string, metadata: Record<string, unknown>) =>
    tell('leaveBreadcrumb', message, metadata),
  setUser: (id: string, email: string, name: string) => tell('setUser', id, email, name),
  forgetUser: () => tell('forgetUser'),
};
