import { validationRuleIsValidEmail, validationRulePassword } from '@/components/inputs';
import { Errors } from '@/constants/texts';
import { LandingText } from '@/constants/texts/landingText';
import { alert } from '@/platform/alert';
import { loginAuth } from '@/services/session/signIn';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAuthentication } from '@/shell/session/useAuthentication';
import { firstText } from '../rules/firstText';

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
      await startSession(signedIn.key, signedIn.user, { onUserLogin: true, isCognito: true });
      // The spinner stays while the landing page gives way to the app.
      if (navigation.isFocused()) setIsLoggingIn(false);
    } else {
      setIsLoggingIn(false);
      const { non_field_errors } = (signedIn.error?.data ?? {}) as { non_field_errors?: unknown };
      alert(Errors.ERROR, firstText(non_field_errors) ?? Errors.LOGIN_FAILED_GENERIC);
    }
  };
}
