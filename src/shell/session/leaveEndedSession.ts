import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { BUGSNAG_EVENT_SEVERITY } from '@/services/analytics/events';
import { logoutUser } from './logoutUser';

/** Leads a member out whose session the server has ended, and tells her why. */
export async function leaveEndedSession() {
  alert(Errors.ERROR, Errors.SESSION_EXPIRED);
  Analytics.trackError('LOGGING_OUT_USER', undefined, BUGSNAG_EVENT_SEVERITY.INFO);
  await logoutUser();
}
