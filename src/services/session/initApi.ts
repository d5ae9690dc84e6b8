import { api, fitnessApi } from '@/services/api/clients';
import { tokenStore } from '@/services/api/tokenStore';
import {
  getCognitoToken,
  MEMBER_ID_KEY,
  saveAuthToken,
  saveCognitoToken,
} from '@/services/api/tokens';
import type { UserProfile } from '@/services/profile/UserProfile';

type Member = Pick<UserProfile, 'id' | 'email'>;

/** Hands the credential of a starting session to both clients, with the member and the device. */
export async function initApi(token: string, member?: Member, isCognito = false) {
  fitnessApi.setMember(member);
  if (member) await tokenStore.setItem(MEMBER_ID_KEY, String(member.id));
  await updateToken(token, member, isCognito);
  fitnessApi.updateApiClientDeviceInfo();
  api.updateApiClientDeviceInfo();
}

async function updateToken(token: string, member: Member | undefined, isCognito: boolean) {
  if (isCognito) {
    await saveCognitoToken(token);
  } else if (!(await getCognitoToken())) {
    // Otherwise the session goes on with the stored identity token, and there is nothing to keep.
    await saveAuthToken(token);
    if (member) await fitnessApi.createSwapToken(token, member);
  }
}
