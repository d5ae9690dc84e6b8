import { validationRuleIsValidEmail, validationRulePassword } from '@/components/inputs';
import { Errors } from '@/constants/texts';
import { LandingText } from '@/constants/texts/landingText';
import { alert } from '@/platform/alert';
import { loginAuth } from '@/services/session/signIn';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAuthentication } from '@/shell/session/useAuthentication';

export type EmailLogin = {
  navigation: Navigation;
  email: string;
  password: string;
  setIsLoggingIn: (isLoggingIn: boolean) => void;
};

/** Logs a member in with her e-mail address. The session that starts leads her on. */
export function useEmailLogin({ navigation, email, password, setIsLoggingIn }: EmailLogin) {
  const { startSession } = useAuthentication();

  return async () => {
    const invalid = [
      !validationRuleIsValidEmail(email) && 'email',
      !validationRulePassword(password) && 'password',
    ].filter((name) => name !== false);
    if (invalid.length > 0) return alert(Errors.ERROR, LandingText.invalidFields(invalid));

    setIsLoggingIn(true);
    const signedIn = await loginAuth(email, password).catch(() => ({ error: null }));
    if ('key' in signedIn) {
      await startSession(signedIn.key, signedIn.user, false, true, true);
      // The spinner stays while the landing page gives way to the app.
      if (navigation.isFocused()) setIsLoggingIn(false);
    } else {
      setIsLoggingIn(false);
      alert(Errors.ERROR, refusalOf(signedIn.error?.data));
    }
  };
}

/** What the server has against it, in its own words. */
function refusalOf(answer: unknown) {
  const { non_field_errors } = (answer ?? {}) as { non_field_errors?: unknown };
  const [reason] = Array.isArray(non_field_errors) ? non_field_errors : [];
  return typeof reason === 'string' ? reason : Errors.LOGIN_FAILED_GENERIC;
}
