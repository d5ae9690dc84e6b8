import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useKeyboardVisibility } from '@/components/hooks/useKeyboardVisibility';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { type EmailLogin, useEmailLogin } from './useEmailLogin';

/** How long the keyboard needs to go. */
const KEYBOARD_LEAVES = 200;

type EmailLoginActionsProps = EmailLogin & { isLoggingIn: boolean };

export function EmailLoginActions({ isLoggingIn, ...login }: EmailLoginActionsProps) {
  const { navigation, email } = login;
  const logIn = useEmailLogin(login);
  const { isKeyboardVisible } = useKeyboardVisibility();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const openPasswordReset = () => navigation.navigate(NavigationScreens.FORGOT_PASSWORD, { email });
  const forgotPassword = () => {
    if (!isKeyboardVisible) return openPasswordReset();
    Keyboard.dismiss();
    timer.current = setTimeout(openPasswordReset, KEYBOARD_LEAVES);
  };

  if (isLoggingIn) return <LoadingSpinner style={styles.actions} />;
  return (
    <View style={styles.actions}>
      <Button testID="loginBtn" label={ButtonText.LOGIN} size={BUTTON_SIZE.Large} onPress={logIn} />
      <AppText
        testID="forgotPasswordBtn"
        text={ButtonText.FORGOT_PASSWORD}
        color={GraysColour.OriginalGray}
        textAlign="center"
        onPress={forgotPassword}
        style={styles.link}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // As high with the spinner, so that the sheet keeps its height.
  actions: { height: 48 + SPACING.Xs + 38, gap: SPACING.Xs },
  link: { alignSelf: 'center', padding: SPACING.Xxxs },
});
