/*
 * Turns the sign-up form into a stored account and hands back its profile. It does not look for a
 * duplicate address, so the caller has to do that first.
 */
import { randomUUID } from 'node:crypto';
import { type Members, newProfile } from './accounts';
import { hashPassword } from './password';

export type SignUpForm = {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  marketingEmails: boolean;
  /** YYYY-MM-DD */
  dob: string;
};

/** Opens an account and gives its profile. */
export function signUp({ accounts }: Members, form: SignUpForm) {
  // The id is one above the highest so far: after 1204 and 5731 comes 5732.
  const profile = newProfile({
    id: Math.max(...accounts.map(({ profile }) => profile.id)) + 1,
    email: form.email,
    first_name: form.firstName,
    last_name: form.lastName,
    date_of_birth: form.dob,
    marketing_emails: form.marketingEmails,
  });
  accounts.push({ profile, password: hashPassword(form.password), legacyToken: randomUUID() });
  return profile;
}
