import { settings } from '@/constants/settings';
import { e2eTesting } from '@/helpers/e2eTesting';
import type { SignUpEntries } from './signUpForm';

const NOTHING: SignUpEntries = { firstName: '', lastName: '', email: '', password: '', dob: '' };

/** What the forms hold when they open: nothing, or the account of the end-to-end tests. */
export const firstEntries = (): SignUpEntries =>
  e2eTesting()
    ? {
        firstName: 'Test',
        lastName: 'Account',
        email: settings.E2E_ACCOUNT,
        password: settings.E2E_PASSWORD,
        dob: '01/02/1990',
      }
    : NOTHING;
