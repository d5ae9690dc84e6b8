import { useState } from 'react';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { links } from '@/platform/links';
import { Analytics } from '@/services/analytics/Analytics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { registerAuth, type SignedIn, type SignupForm } from '@/services/session/signIn';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAuthentication } from '@/shell/session/useAuthentication';
import { refusalOf } from '../rules/refusalOf';

const SIGN_UP_FAILED = 'Sorry something went wrong during signup.';

/** Opens an account. The session that starts leads the new member on. */
export function useSignUp(navigation: Navigation) {
  const { startSession } = useAuthentication();
  const [isSigningUp, setBusy] = useState(false);

  const signUp = async (form: SignupForm) => {
    setBusy(true);
    const [refusal, signedIn] = await registerAuth(form);
    if (refusal) {
      setBusy(false);
      return alert(refusalOf(refusal.data) ?? SIGN_UP_FAILED);
    }

    links.completeRegistration();
    Analytics.track('Signup');
    if (signedIn) await enter(signedIn);
    else alert(Errors.ERROR, 'NO_VALID_USER');
    // The spinner stays while the form gives way to the app.
    if (navigation.isFocused()) setBusy(false);
  };

  const enter = async ({ key, user }: SignedIn) => {
    try {
      await startSession(key, user, { isNewUser: true, isCognito: true });
      reportConsent(user.marketing_emails);
    } catch (error) {
      alert(Errors.ERROR, (error as Error).message || Errors.POST_SIGN_UP_ACTION_ERROR);
    }
  };

  return { signUp, isSigningUp };
}

function reportConsent(isGiven: boolean) {
  const { Mparticle } = TrackingServices;
  const { OptedIn, Unsubscribed } = Mparticle.USER_ATTRIBUTE_VALUES;
  const consent = isGiven ? OptedIn : Unsubscribed;
  Mparticle.setMparticleProfileAttributes({
    [Mparticle.USER_ATTRIBUTES.EmailSubscribe]: consent,
    [Mparticle.USER_ATTRIBUTES.PushSubscribe]: consent,
  });
}
