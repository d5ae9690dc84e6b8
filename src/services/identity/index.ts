import { AMPLIFY_AUTH_RESULT } from '@/constants/contentModel';
import { within } from '@/helpers/within';
import { visitHostedPage } from '@/platform/hostedPage';
import { keyValueStore } from '@/platform/keyValueStore';
import { isAndroid } from '@/platform/os';
import { announce } from './identityEvents';
import {
  fetchTokens,
  makeProof,
  type Proof,
  readReturn,
  signInAddress,
  signOutAddress,
} from './oauth';

/** The client of the identity service, on whose page members sign in with Google or Apple. */

/**
 * The provider by which the last member came whom the service knows on this device. It is all that the client keeps, until
 * she is signed out there: whoever signs in by e-mail after her changes nothing about that.
 */
const IDENTITY_PROVIDER = 'identityProvider';

/** On Android the page shares its session with the system's browser, and would sign the next member in as this one. */
const keepsSession = isAndroid;

/** In milliseconds. */
const LONGEST_WAIT = 30_000;

type Preparation = { proof: Proof; isSomeoneIn: boolean };

/** For the next sign-in: a browser opens the page only while a press is handled, without any wait. */
let prepared: Preparation | undefined;
export async function prepareSignIn() {
  prepared = await prepare();
}
const prepare = async (): Promise<Preparation> => ({
  proof: await makeProof(),
  isSomeoneIn: await isUserLoggedIn(),
});

async function signInWith(provider: string) {
  const { proof, isSomeoneIn } = prepared ?? (await prepare());
  prepared = undefined;
  const address = await visitHostedPage(
    signInAddress(provider, proof),
    (reached) => readReturn(reached, proof) !== null,
    // The service would sign that member in again, whoever is here now.
    isSomeoneIn && keepsSession ? signOutAddress() : undefined,
  );
  const answer = address ? readReturn(address, proof) : null;
  if (answer?.code) await keyValueStore.setItem(IDENTITY_PROVIDER, provider).catch(() => {});
  prepareSignIn();
  if (!answer) return;

  if (answer.code) announce({ event: 'codeReceived' });
  const tokens = answer.code
    ? await within(LONGEST_WAIT, fetchTokens(answer.code, proof))
    : undefined;
  if (tokens?.id_token) {
    const { id_token: idToken, refresh_token: refreshToken } = tokens;
    const session = { idToken, refreshToken };
    announce({ event: AMPLIFY_AUTH_RESULT.SIGN_IN, session });
  } else {
    const message = answer.refusal ?? tokens?.error_description;
    announce({ event: AMPLIFY_AUTH_RESULT.SIGN_IN_FAILURE, message });
  }
}

export const authWithGoogle = () => signInWith('Google');
export const authWithApple = () => signInWith('SignInWithApple');

/** The provider by which she came; null when the service knows nobody here. */
export const getCognitoUser = () => keyValueStore.getItem(IDENTITY_PROVIDER).catch(() => null);
export const isUserLoggedIn = async () => Boolean(await getCognitoUser());

/** Ends what the identity service keeps of a member. When that fails, the next sign-in begins with it. */
export async function signOut() {
  if (!(await isUserLoggedIn())) return;
  announce({ event: AMPLIFY_AUTH_RESULT.SIGN_OUT });
  if (keepsSession && !(await visitHostedPage(signOutAddress()))) return;
  await keyValueStore.removeItem(IDENTITY_PROVIDER);
}
