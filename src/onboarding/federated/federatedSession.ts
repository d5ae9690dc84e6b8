import { AMPLIFY_AUTH_RESULT } from '@/constants/contentModel';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { saveCognitoRefreshToken } from '@/services/api/tokens';
import { appState } from '@/services/appState';
import { type IdentitySession, onIdentityEvent } from '@/services/identity/identityEvents';
import { saveProfileData } from '@/services/profile/profile';
import type { UserProfile } from '@/services/profile/UserProfile';
import { makeRoomFor } from '@/services/session/makeRoomFor';
import { getUser } from '@/services/session/member';
import { NavigationService } from '@/shell/navigation/NavigationService';
import { startSession } from '@/shell/session/startSession';

// Several screens offer the sign-in with Google and Apple. It runs here, once.

let isRunning = false;
const watchers = new Set<() => void>();
/** Of a member who still has to tell her date of birth. */
let waiting: IdentitySession | undefined;
let lastFailure: string | undefined;

export const federatedSignIn = {
  isRunning: () => isRunning,
  /** For the screen on top, as long as it offers the sign-in. */
  watch: (watcher: () => void) => {
    watchers.add(watcher);
    return () => {
      watchers.delete(watcher);
      if (watchers.size === 0) lastFailure = undefined;
    };
  },
};

function setRunning(runs: boolean) {
  isRunning = runs;
  for (const watcher of watchers) watcher();
}

onIdentityEvent((event) => {
  // She has come in another way, and forgotten the window with the page.
  if (watchers.size === 0) return setRunning(false);

  if (event.event === 'codeReceived') {
    setRunning(true);
  } else if (event.event === AMPLIFY_AUTH_RESULT.SIGN_IN) {
    lastFailure = undefined;
    enter(event.session);
  } else if (event.event === AMPLIFY_AUTH_RESULT.SIGN_IN_FAILURE) {
    setRunning(false);
    const message = event.message || Errors.GENERIC;
    // She knows it already.
    if (message !== lastFailure) alert(Errors.ERROR, message);
    lastFailure = message;
  }
});

async function enter(session: IdentitySession) {
  const { user } = await getUser(session.idToken);
  if (!user) {
    alert(Errors.ERROR, Errors.LOGIN_FAILED_GENERIC);
  } else if (user.date_of_birth) {
    await openSession(session, user, false);
  } else {
    waiting = session;
    const params = { idToken: session.idToken, userData: user };
    NavigationService.navigate(NavigationScreens.SIGNUP_DOB, params);
  }
  setRunning(false);
}

/** Opens the session of a new member, whose profile is now complete. */
export async function openNewSession(idToken: string, user: UserProfile) {
  const session = waiting?.idToken === idToken ? waiting : { idToken };
  await openSession(session, user, true);
}

async function openSession(session: IdentitySession, user: UserProfile, isNew: boolean) {
  const { idToken, refreshToken } = session;
  try {
    await makeRoomFor(user.id);
    appState().dispatch(saveProfileData(user));
    await saveCognitoRefreshToken(refreshToken, user.email);
  } catch {
    // A new member can try again with the same tokens.
    return alert(Errors.ERROR, Errors.LOGIN_FAILED_GENERIC);
  }
  waiting = undefined;
  await startSession(idToken, user, { isNewUser: isNew, isCognito: true });
}
