import { MeasurementSystem } from '@/constants/enums';
import { errorReports } from '@/platform/errorReports';
import { links } from '@/platform/links';
import { Analytics } from '@/services/analytics/Analytics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { identifyUserWithBraze } from '@/services/messaging/identifyUserWithBraze';
import type { UserProfile } from '@/services/profile/UserProfile';

/** Tells every outside service who the member is. False when she has no id. */
export async function identifyAppUser(
  user: UserProfile | undefined,
  isNewUser: boolean,
  dietType?: string,
) {
  if (!user?.id) {
    Analytics.trackError('USER_IS_UNDEFINED', { ...user }, 'warning');
    return false;
  }
  const memberKey = String(user.id);
  const { email, first_name, last_name, default_metric_unit } = user;

  Analytics.setOnce({
    $email: email,
    $first_name: first_name,
    $last_name: last_name,
    Dob: user.date_of_birth,
    UID: memberKey,
    $braze_external_id: memberKey,
  });
  Analytics.set({
    'Email Marketing': user.marketing_emails,
    'Default Metrics': default_metric_unit === MeasurementSystem.IMPERIAL ? 'lb' : 'kg',
  });
  if (!isNewUser) Analytics.identify(memberKey);

  TrackingServices.Mparticle.identifyUser(user);
  identifyUserWithBraze(user, dietType);
  links.identify(memberKey);
  errorReports.setUser(memberKey, email, [first_name, last_name].filter(Boolean).join(' '));
  Analytics.flush();
  return undefined;
}
