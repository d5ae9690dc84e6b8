import { saveCognitoToken } from '@/services/api/tokens';
import { loginAuth } from '@/services/session/signIn';

/** The calls of a test are then those of a member of the local back end. */
export async function signInMember(email = 'member@example.com') {
  const signedIn = await loginAuth(email, 'training1');
  if ('key' in signedIn) await saveCognitoToken(signedIn.key);
}
