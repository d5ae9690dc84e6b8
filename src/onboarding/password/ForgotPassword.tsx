import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { validationRuleIsValidEmail } from '@/components/inputs';
import { FORGOT_PASSWORD_TEXT } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { TextInput } from '@/design/legacy/TextInput';
import { H2 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { forgotPassword } from '@/services/session/passwordReset';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { LoadingComponent } from './LoadingComponent';
import { codeRefusal } from './passwordRefusal';

/** What she has typed where she wanted to log in. */
export type ForgotPasswordParams = { email?: string } | undefined;

/** Sends a code to a member who has forgotten her password. */
export function ForgotPassword({ navigation, route }: ScreenProps<'ForgotPassword'>) {
  const [email, setEmail] = useState(route.params?.email ?? '');
  const [isBusy, setBusy] = useState(false);

  const send = async () => {
    if (!validationRuleIsValidEmail(email)) return alert('Invalid email address.');
    setBusy(true);
    const [refusal] = await forgotPassword(email);
    setBusy(false);
    if (refusal) return alert(codeRefusal(refusal.data));
    if (navigation.isFocused()) {
      navigation.navigate('ConfirmPasswordReset', { email });
    }
  };

  return (
    <Screen
      navigation={navigation}
      testID="forgotPasswordScreen"
      bar={<NavBar navigation={navigation} canGoBack transparent />}
      scroll
      style={styles.page}
    >
      <H2 text={FORGOT_PASSWORD_TEXT.ForgotYourPassword} />
      <LoadingComponent isLoading={isBusy} text={FORGOT_PASSWORD_TEXT.PleaseWait}>
        <TextInput
          testID="forgotPasswordEmailInput"
          placeholder="Email"
          value={email}
          onChangeText={setEmail}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
        />
        <Button
          testID="forgotPasswordSubmitBtn"
          label={FORGOT_PASSWORD_TEXT.Send}
          size={BUTTON_SIZE.Large}
          onPress={send}
        />
      </LoadingComponent>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { gap: SPACING.M, padding: SPACING.M } });
