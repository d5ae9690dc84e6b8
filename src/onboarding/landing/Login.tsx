import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboardVisibility } from '@/components/hooks/useKeyboardVisibility';
import { Input, PasswordInput } from '@/components/inputs';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { APPLE, GOOGLE } from '@/constants/enums';
import { LandingText } from '@/constants/texts/landingText';
import { AppText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { isIos } from '@/platform/os';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppSelector } from '@/store/hooks';
import { AppleButton } from './AppleButton';
import { EmailLoginActions } from './EmailLoginActions';
import { GoogleButton } from './GoogleButton';

type LoginProps = {
  navigation: Navigation;
  /** With which the member comes back from a password reset. */
  knownEmail?: string;
  onClosePressed?: () => void;
  isLoggingIn: boolean;
  setIsLoggingIn: (isLoggingIn: boolean) => void;
};

/** The sheet over the landing page in which a member logs in. */
export function Login({ knownEmail, onClosePressed, ...login }: LoginProps) {
  const { isLoggingIn } = login;
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  // Small phones have no room for everything above the keyboard.
  const { isKeyboardVisible } = useKeyboardVisibility();
  const hasOtherWays = useAppSelector(
    ({ maintenanceMode }) =>
      maintenanceMode.isGoogleSsoEnabled || (isIos && maintenanceMode.isAppleSsoEnabled),
  );

  useEffect(() => {
    if (knownEmail) setEmail(knownEmail);
  }, [knownEmail]);

  return (
    <BottomPopupModal
      title={LandingText.LOGIN_TITLE}
      onClosePressed={onClosePressed}
      closeBtnTestId="loginFormCloseBtn"
    >
      <View testID="loginScreen" style={styles.form}>
        {hasOtherWays && !isKeyboardVisible && (
          <>
            {isIos && <AppleButton type={APPLE.LOG_IN} disabled={isLoggingIn} />}
            <GoogleButton type={GOOGLE.LOG_IN} disabled={isLoggingIn} />
            <AppText text={LandingText.OR} color={GraysColour.OriginalGray} textAlign="center" />
          </>
        )}
        <Input
          testID="loginEmailInput"
          placeholder="Email"
          value={email}
          onChangeText={setEmail}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
          readOnly={isLoggingIn}
        />
        <PasswordInput
          testID="loginPWInput"
          placeholder="Password"
          value={password}
          onChangeText={setPassword}
          autoCapitalize="none"
          readOnly={isLoggingIn}
        />
        <EmailLoginActions {...login} email={email} password={password} />
      </View>
    </BottomPopupModal>
  );
}

const styles = StyleSheet.create({ form: { gap: SPACING.Xs } });
