import { useRef, useState } from 'react';
import { StyleSheet, type TextInput as TextField, View } from 'react-native';
import { NavigationScreens } from '@/constants/routes';
import { Errors, FORGOT_PASSWORD_TEXT } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { TextInput } from '@/design/legacy/TextInput';
import { AppText, FONT_SIZE, H2, H3 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { confirmPasswordReset } from '@/services/session/passwordReset';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { CodeVerificationField } from './CodeVerificationField';
import { LoadingComponent } from './LoadingComponent';
import { maskString } from './maskString';
import { newPasswordRefusal } from './passwordRefusal';
import { newPasswordProblems } from './passwordRules';

export type ConfirmPasswordResetParams = { email: string };

/** Sets a new password with the code that was sent to her. */
export function ConfirmPasswordReset({ navigation, route }: ScreenProps<'ConfirmPasswordReset'>) {
  const { email } = route.params;
  const [step, setStep] = useState<'form' | 'busy' | 'done'>('form');
  const bar = <NavBar navigation={navigation} canGoBack />;

  if (step === 'done') {
    const logIn = () => navigation.navigate(NavigationScreens.LANDING, { email });
    return (
      <Screen navigation={navigation} bar={bar} style={[styles.page, styles.done]}>
        <AppText
          text="Password was reset successfully!"
          fontSize={FONT_SIZE.L}
          textAlign="center"
        />
        <Button
          testID="passwordResetLoginBtn"
          label={FORGOT_PASSWORD_TEXT.Login}
          size={BUTTON_SIZE.Large}
          onPress={logIn}
        />
      </Screen>
    );
  }
  return (
    <Screen
      navigation={navigation}
      testID="confirmPasswordScreen"
      bar={bar}
      scroll
      style={styles.page}
    >
      <Address email={email} />
      <H3 text={FORGOT_PASSWORD_TEXT.EnterVerificationCode} />
      <NewPasswordForm email={email} step={step} setStep={setStep} />
    </Screen>
  );
}

function Address({ email }: { email: string }) {
  const at = email.indexOf('@');
  const [masked] = useState(() => maskString(email.slice(0, at)) + email.slice(at));
  return (
    <View>
      <H2 text={FORGOT_PASSWORD_TEXT.EmailVerification} />
      <AppText
        text={`${FORGOT_PASSWORD_TEXT.CodeSentExplanation} ${masked}`}
        color={GraysColour.OriginalGray}
      />
    </View>
  );
}

type NewPasswordFormProps = {
  email: string;
  step: 'form' | 'busy';
  setStep: (step: 'form' | 'busy' | 'done') => void;
};

function NewPasswordForm({ email, step, setStep }: NewPasswordFormProps) {
  const passwordField = useRef<TextField>(null);
  const [code, setCode] = useState('');
  // After a wrong code its cells are empty.
  const [isCodeShown, setCodeShown] = useState(true);
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');

  const send = async () => {
    const problems = newPasswordProblems(code, password, confirmation);
    if (problems.length > 0) return alert(Errors.ERROR, problems.join('\n\n'));

    setStep('busy');
    const [refusal] = await confirmPasswordReset(email, code, password);
    if (!refusal) return setStep('done');

    setStep('form');
    const { message, wrong } = newPasswordRefusal(refusal.data);
    setCodeShown(wrong !== 'code');
    if (wrong === 'passwords') {
      setPassword('');
      setConfirmation('');
    }
    alert(message);
  };

  const hidden = { secureTextEntry: true, autoCapitalize: 'none' } as const;
  return (
    <LoadingComponent isLoading={step === 'busy'} text={FORGOT_PASSWORD_TEXT.PleaseWait}>
      <CodeVerificationField
        codeLength={6}
        initialCode={isCodeShown ? code : ''}
        keyboardType="numeric"
        onCodeFilled={(filled) => {
          setCode(filled);
          passwordField.current?.focus();
        }}
        rootStyle={styles.code}
      />
      <TextInput
        {...hidden}
        ref={passwordField}
        testID="passwordFirstInstanceInput"
        placeholder={FORGOT_PASSWORD_TEXT.NewPassword}
        value={password}
        onChangeText={setPassword}
      />
      <TextInput
        {...hidden}
        testID="passwordSecondInstanceInput"
        placeholder={FORGOT_PASSWORD_TEXT.ConfirmNewPassword}
        value={confirmation}
        onChangeText={setConfirmation}
      />
      <Button
        testID="confirmPasswordSubmitBtn"
        label={FORGOT_PASSWORD_TEXT.Send}
        size={BUTTON_SIZE.Large}
        onPress={send}
      />
    </LoadingComponent>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.M, padding: SPACING.M },
  done: { justifyContent: 'center' },
  code: { marginBottom: 40 - SPACING.M },
});
