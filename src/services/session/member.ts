import type { ApiFailure } from '@/services/api/ApiClient';
import { fitnessApi } from '@/services/api/clients';
import { insist } from '@/services/api/insist';
import type { UserProfile } from '@/services/profile/UserProfile';

export type MemberAnswer = { error: ApiFailure | null; user: UserProfile | null };

const bearer = (identityToken: string) => ({ Authorization: `Bearer ${identityToken}` });

/** The member an identity token belongs to. */
export async function getUser(identityToken: string | undefined): Promise<MemberAnswer> {
  if (!identityToken) return { error: new Error('Missing Authorization token'), user: null };
  const [error, response] = await fitnessApi.fetch<{ user?: UserProfile } | null>(
    '/api/v1/auth/me',
    { headers: bearer(identityToken) },
  );
  return { error, user: response?.data?.user ?? null };
}

export async function updateUser(
  identityToken: string,
  changes: Partial<UserProfile>,
): Promise<MemberAnswer> {
  const [error, response] = await insist(() =>
    fitnessApi.fetch<UserProfile>('/api/v1/user/', {
      method: 'patch',
      headers: bearer(identityToken),
      payload: changes,
    }),
  );
  return { error, user: response?.data ?? null };
}
