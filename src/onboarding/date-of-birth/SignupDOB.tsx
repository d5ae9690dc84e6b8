import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDisableBackHandler } from '@/components/hooks/useDisableBackHandler';
import { HTTP_STATUS_CODE_UNAUTHORIZED } from '@/constants/contentModel';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText, Errors, ONBOARDING_TEXT } from '@/constants/texts';
import { SignUpText } from '@/constants/texts/signUpText';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, FONT_SIZE, H2, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import type { UserProfile } from '@/services/profile/UserProfile';
import { updateUser } from '@/services/session/member';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { openNewSession } from '../federated/federatedSession';
import { refusalOf } from '../rules/refusalOf';
import { birthDateProblems, toServerDate } from '../rules/signUpForm';
import { firstEntries } from '../rules/testAccount';
import { DateOfBirthField } from '../sign-up/DateOfBirthField';
import { MarketingOptOut } from '../sign-up/MarketingOptOut';

export type SignupDOBParams = { idToken: string; userData: UserProfile };

/** Asks what Google and Apple don't tell of a new member. */
export function SignupDOB({ navigation, route }: ScreenProps<'SignupDOB'>) {
  const { idToken, userData } = route.params;
  const [date, setDate] = useState(() => firstEntries().dob);
  const [wantsNoMail, setWantsNoMail] = useState(false);
  const [isBusy, setBusy] = useState(false);
  useDisableBackHandler();

  const goOn = async () => {
    const problems = birthDateProblems(date, new Date());
    if (problems.length > 0) return alert(Errors.ERROR, problems.join('\n\n'));

    setBusy(true);
    const { user, error } = await updateUser(idToken, {
      email: userData.email,
      date_of_birth: toServerDate(date),
      marketing_emails: !wantsNoMail,
    });
    if (user) {
      await openNewSession(idToken, user);
    } else if (error?.status === HTTP_STATUS_CODE_UNAUTHORIZED) {
      // She has left the question open for too long, and has to sign in once more.
      alert(Errors.ERROR, Errors.SESSION_EXPIRED);
      navigation.navigate(NavigationScreens.LANDING);
    } else {
      alert(Errors.ERROR, refusalOf(error?.data) ?? Errors.GENERIC);
    }
    // The spinner stays while the screen gives way to the app.
    if (navigation.isFocused()) setBusy(false);
  };

  return (
    <Screen
      navigation={navigation}
      testID="signUpDobScreen"
      bar={null}
      background={GraysColour.BleakGray}
      scroll
      style={styles.page}
      foot={
        isBusy ? (
          <LoadingSpinner style={styles.busy} />
        ) : (
          <Button
            testID="continueDOB"
            label={ButtonText.CONTINUE}
            size={BUTTON_SIZE.Large}
            onPress={goOn}
            style={styles.button}
          />
        )
      }
    >
      <H2 text={SignUpText.ONE_LAST_THING} weight={WEIGHT.SemiBold} textAlign="center" />
      <AppText
        text={ONBOARDING_TEXT.DOB}
        fontSize={FONT_SIZE.M}
        color={GraysColour.OriginalGray}
        textAlign="center"
      />
      <DateOfBirthField value={date} onChange={setDate} disabled={isBusy} />
      <MarketingOptOut isTicked={wantsNoMail} onToggle={() => setWantsNoMail(!wantsNoMail)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.S, padding: SPACING.M, paddingTop: SPACING.Xxl },
  button: { margin: SPACING.M },
  busy: { flex: 0, height: 48, margin: SPACING.M },
});
