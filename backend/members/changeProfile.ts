/*
 * Applies a member's edits to her own profile. The wishes are cut down to a fixed set of fields
 * and compared with the other accounts before anything is written, so a refusal leaves the profile
 * as it was.
 */
import type { Account, UserProfile } from './accounts';

const CHANGEABLE = new Set<string>([
  'email',
  'first_name',
  'last_name',
  'username',
  'date_of_birth',
  'marketing_emails',
  'default_metric_unit',
  'default_unit_type',
  'week_start_day',
  'launch_onboarding',
  'referral_program_consent',
  'forum_tagline',
] satisfies (keyof UserProfile)[]);

/** Changes what a member may change herself, or gives the fields that were refused, with the reasons. */
export function changeProfile(accounts: Account[], member: UserProfile, wishes: object) {
  // A field outside the set is dropped without an error: { id: 5731, first_name: 'Ada' } changes
  // the name alone.
  const changes: Partial<UserProfile> = Object.fromEntries(
    Object.entries(wishes).filter(([field]) => CHANGEABLE.has(field)),
  );

  const others = accounts.map(({ profile }) => profile).filter(({ id }) => id !== member.id);
  if (others.some(({ email }) => email === changes.email)) {
    return { email: ['Another member already uses this e-mail address.'] };
  }
  if (changes.username && others.some(({ username }) => username === changes.username)) {
    return { username: ['This username is taken. Please choose another.'] };
  }

  // Writes into the object that was passed in, which the callers then send back as the answer.
  Object.assign(member, changes);
  return undefined;
}
