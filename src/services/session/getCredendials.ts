import { links } from '@/platform/links';
import { Analytics } from '@/services/analytics/Analytics';
import { api } from '@/services/api/clients';
import { failedRenewal } from '@/services/api/renewal';
import { tokenStore } from '@/services/api/tokenStore';
import {
  getStoredCredential,
  MEMBER_ID_KEY,
  replaceTokens,
  sanitize,
  saveAuthToken,
} from '@/services/api/tokens';
import { appState } from '@/services/appState';
import { saveProfileData } from '@/services/profile/profile';
import type { UserProfile } from '@/services/profile/UserProfile';
import { makeRoomFor } from './makeRoomFor';

/** The credential to start a session with; null when the visitor has to sign in. */
export async function getCredendials(): Promise<string | null> {
  try {
    const credential = await getStoredCredential();
    if (!credential) return await getTokenFromBranch();
    // The phone may have failed to save her profile when she signed in, and still hold that of another member.
    const memberId = await tokenStore.getItem(MEMBER_ID_KEY);
    if (memberId) await makeRoomFor(Number(memberId));
    return credential;
  } catch (error) {
    Analytics.trackError('ERROR_GETTING_USER_CREDENTIALS', {
      errorMessage: (error as Error).message,
    });
    return null;
  }
}

const usedTokens = new Set<string>();

/**
 * The token of a member who registered on the web and followed the link into the app. Anybody can
 * write such a link, so its token counts once, and only when it belongs to the address beside it.
 */
async function getTokenFromBranch() {
  const { registered_on_web, email, token } = await links.latestParams();
  if (!registered_on_web || typeof email !== 'string' || typeof token !== 'string') return null;
  if (!email || !token || usedTokens.has(token)) return null;

  const [error, response] = await api.fetch<UserProfile | null>('/rest-auth/user/', {
    headers: { Authorization: `Token ${sanitize(token)}` },
  });
  if (!response && failedRenewal(error) === 'unanswered') return null;
  usedTokens.add(token);
  const member = response?.data;
  if (member?.email?.toLowerCase() !== email.toLowerCase()) return null;
  await makeRoomFor(member.id);
  appState().dispatch(saveProfileData(member));
  await replaceTokens({ [MEMBER_ID_KEY]: String(member.id) });
  await saveAuthToken(token);
  return token;
}
