import { isValidEmail } from '@/helpers/texts';

export type ProfileForm = Record<'first_name' | 'last_name' | 'date_of_birth' | 'email', string>;

const FULL_DATE = 'YYYY-MM-DD'.length;

/** What is wrong with the first field that cannot be saved; undefined when all can. */
export function profileFormError(
  { first_name, last_name, date_of_birth, email }: ProfileForm,
  storedEmail: string,
) {
  if (!first_name) return 'Please enter your first name';
  if (!last_name) return 'Please enter your last name';
  if (date_of_birth.length < FULL_DATE) return 'Please enter your date of birth';
  // Mail reaches her at the address that she has, whatever it looks like.
  const isGood = email === storedEmail || isValidEmail(email);
  return isGood ? undefined : 'Please enter a valid email address';
}

/** The server's own words about the e-mail address, if it refuses that. */
export function refusalText(failure: unknown) {
  const { data } = (failure ?? {}) as { data?: { email?: string | string[] } | null };
  return data?.email
    ? [data.email].flat().join(', ')
    : 'Request Failed. Could not update at the moment.';
}
