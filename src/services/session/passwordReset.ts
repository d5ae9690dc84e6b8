import { settings } from '@/constants/settings';
import { e2eTesting } from '@/helpers/e2eTesting';
import type { ApiResult } from '@/services/api/ApiClient';
import { fitnessApi } from '@/services/api/clients';
import { isRefusal } from '@/services/api/isRefusal';

/** Has a code sent to the member's e-mail address. */
export async function forgotPassword(
  username: string,
): Promise<[error: ApiResult[0], answer: { data: unknown } | null]> {
  // The account of the end-to-end tests has no mailbox.
  if (e2eTesting() && username === settings.E2E_ACCOUNT) return [null, { data: {} }];
  return fitnessApi.fetch('/api/v1/forgot-password/', {
    method: 'post',
    anonymous: true,
    payload: { username },
  });
}

export async function confirmPasswordReset(username: string, code: string, password: string) {
  const result = await fitnessApi.fetch('/api/v1/confirm-forgot-password/', {
    method: 'post',
    payload: { username, code, password },
  });
  const [refusal] = result;
  if (!refusal || isRefusal(refusal)) return result;
  // Although the answer was lost, the new password may hold: the code would not be taken again.
  const signIn = await fitnessApi.fetch('/api/v1/auth', {
    method: 'post',
    anonymous: true,
    payload: { username, password },
  });
  return signIn[0] ? result : signIn;
}
