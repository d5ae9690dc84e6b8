import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Input, type InputProps } from '@/components/inputs';
import { APP_LINKS } from '@/constants/appLinks';
import { APPLE, GOOGLE } from '@/constants/enums';
import { ButtonText, Errors } from '@/constants/texts';
import { SignUpText } from '@/constants/texts/signUpText';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, FONT_SIZE, H2, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { openExternal } from '@/platform/openExternal';
import { isAndroid, isIos } from '@/platform/os';
import { useRemoteAppSettings } from '@/shell/contexts/RemoteAppSettingsContext';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAmplifyAuthentication } from '../federated/useAmplifyAuthentication';
import { AppleButton } from '../landing/AppleButton';
import { GoogleButton } from '../landing/GoogleButton';
import {
  SIGN_UP_FIELDS,
  type SignUpEntries,
  signUpProblems,
  signUpRequest,
} from '../rules/signUpForm';
import { firstEntries } from '../rules/testAccount';
import { DateOfBirthField } from './DateOfBirthField';
import { MarketingOptOut } from './MarketingOptOut';
import { useSignUp } from './useSignUp';

/** Where a visitor opens an account with her e-mail address. */
export function Signup({ navigation }: ScreenProps<'Signup'>) {
  const [entries, setEntries] = useState(firstEntries);
  const [wantsNoMail, setWantsNoMail] = useState(false);
  const { signUp, isSigningUp } = useSignUp(navigation);
  const isBusy = useAmplifyAuthentication() || isSigningUp;

  const enter = (field: keyof SignUpEntries) => (text: string) =>
    setEntries((held) => ({ ...held, [field]: text }));
  const typed = (field: keyof SignUpEntries): InputProps => ({
    placeholder: SIGN_UP_FIELDS[field].placeholder,
    value: entries[field],
    onChangeText: enter(field),
    readOnly: isBusy,
  });

  const createAccount = () => {
    const problems = signUpProblems(entries, new Date());
    if (problems.length > 0) return alert(Errors.ERROR, problems.join('\n\n'));
    return signUp(signUpRequest(entries, wantsNoMail));
  };

  return (
    <Screen
      navigation={navigation}
      testID="signUpScreen"
      bar={<NavBar navigation={navigation} canGoBack hideBackText circleBack transparent />}
      background={GraysColour.BleakGray}
      scroll
      style={styles.page}
    >
      <View>
        <H2 text={SignUpText.TITLE} />
        <AppText text={SignUpText.SUBTITLE} color={GraysColour.OriginalGray} />
      </View>
      <View style={styles.fields}>
        <Input {...typed('firstName')} testID="userFirstNameInput" autoCapitalize="sentences" />
        <Input {...typed('lastName')} testID="userLastNameInput" autoCapitalize="sentences" />
        <DateOfBirthField value={entries.dob} onChange={enter('dob')} disabled={isBusy} />
        <Input
          {...typed('email')}
          testID="userEmailInput"
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
        />
        <Input
          {...typed('password')}
          testID="userPasswordInput"
          autoCapitalize="none"
          secureTextEntry
        />
      </View>
      <MarketingOptOut isTicked={wantsNoMail} onToggle={() => setWantsNoMail(!wantsNoMail)} />
      {isAndroid && <Agreement />}
      {isBusy ? (
        <LoadingSpinner style={styles.busy} />
      ) : (
        <View style={styles.actions}>
          <Button
            testID="signupBtn"
            label={ButtonText.CREATE_ACCOUNT}
            size={BUTTON_SIZE.Large}
            onPress={createAccount}
          />
          {isIos && <AppleButton type={APPLE.SIGN_UP} />}
          <GoogleButton type={GOOGLE.SIGN_UP} />
        </View>
      )}
    </Screen>
  );
}

function Agreement() {
  const settings = useRemoteAppSettings();
  const link = (text: string, address: string) => (
    <AppText text={text} weight={WEIGHT.SemiBold} onPress={() => openExternal(address)} />
  );
  return (
    <AppText fontSize={FONT_SIZE.S} color={GraysColour.OriginalGray}>
      {`${SignUpText.AGREEMENT_INTRO} `}
      {link(SignUpText.USER_AGREEMENT, settings?.termsUrl || APP_LINKS.terms)}
      {` ${SignUpText.AND_THE} `}
      {link(SignUpText.PRIVACY_POLICY, settings?.privacyUrl || APP_LINKS.privacy)}.
    </AppText>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.S, padding: SPACING.M },
  fields: { gap: SPACING.Xxs },
  actions: { gap: SPACING.Xxs },
  busy: { flex: 0, height: 48 },
});
