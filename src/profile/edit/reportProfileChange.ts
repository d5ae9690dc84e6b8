import { messagingService } from '@/platform/messagingService';
import { Analytics } from '@/services/analytics/Analytics';
import type { ProfileForm } from './profileForm';

/** Tells the outside services who she is now. */
export function reportProfileChange(former: ProfileForm, saved: ProfileForm) {
  const { first_name, last_name, date_of_birth, email } = saved;
  Analytics.track('Account Info Updated', { first_name, last_name, date_of_birth, email });
  Analytics.registerSuperProperties({
    $email: email,
    $first_name: first_name,
    $last_name: last_name,
    Dob: date_of_birth,
  });

  if (first_name !== former.first_name) messagingService.setFirstName(first_name);
  if (last_name !== former.last_name) messagingService.setLastName(last_name);
  if (email !== former.email) messagingService.setEmail(email);
  const [year, month, day, ...rest] = date_of_birth.split('-').map(Number);
  if (date_of_birth !== former.date_of_birth && year && month && day && rest.length === 0) {
    messagingService.setDateOfBirth(year, month, day);
  }
}
