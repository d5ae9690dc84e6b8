import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Railroad } from '@/components/small/Railroad';
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { APPLE, GOOGLE } from '@/constants/enums';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText, Errors } from '@/constants/texts';
import { LandingText } from '@/constants/texts/landingText';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { Gradient } from '@/design/Gradient';
import { ICON_SHAPE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { isIos } from '@/platform/os';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import type { IntroSlide } from '../api/introSlides';
import { useAmplifyAuthentication } from '../federated/useAmplifyAuthentication';
import { AppleButton } from './AppleButton';
import { GoogleButton } from './GoogleButton';
import { IntroSlides } from './IntroSlides';
import { Login } from './Login';
import { SignUpTerms } from './SignUpTerms';
import { useIntroSlides } from './useIntroSlides';

export type LandingParams =
  | {
      introSlides?: IntroSlide[];
      /** When the last session ended. */
      timestamp?: string;
      /** Of the member who has just reset her password. */
      email?: string;
    }
  | undefined;

/** What a visitor sees first: what the app can do for her, and the ways in. */
export function Landing({ navigation, route }: ScreenProps<'Landing'>) {
  const { introSlides, timestamp, email } = route.params ?? {};
  const { top } = useSafeAreaInsets();
  const { slides, failure, reload } = useIntroSlides(introSlides);
  const [place, setPlace] = useState(0);
  const [isLoginOpen, setLoginOpen] = useState(false);
  const [isLoggingInByEmail, setIsLoggingIn] = useState(false);
  const isLoggingIn = useAmplifyAuthentication() || isLoggingInByEmail;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the end of a session ends the log-in to it.
  useEffect(() => setIsLoggingIn(false), [timestamp]);
  // There is nothing behind this screen. The log-in goes back by itself.
  useHardwareBack(() => {}, !isLoginOpen);

  const closeLogin = () => {
    if (!isLoggingIn) setLoginOpen(false);
  };

  const header = (
    <View style={[styles.header, { top }]}>
      <SvgIcons type={ICON_TYPE.FullLogo} shape={ICON_SHAPE.Rect} fill={PrimaryColour.ActiveBlue} />
      <AppText
        testID="landingLoginBtn"
        text={ButtonText.LOGIN}
        accessibilityRole="button"
        weight="SemiBold"
        fontSize="M"
        disabled={isLoginOpen}
        onPress={() => setLoginOpen(true)}
        style={styles.login}
      />
    </View>
  );

  const login = isLoginOpen && (
    <Login
      navigation={navigation}
      knownEmail={email}
      onClosePressed={closeLogin}
      isLoggingIn={isLoggingIn}
      setIsLoggingIn={setIsLoggingIn}
    />
  );

  return (
    <Screen navigation={navigation} testID="landingScreen" bar={header} underBar over={login}>
      <Gradient
        direction="vertical"
        colors={[PrimaryColour.IceBlue, PrimaryColour.White]}
        style={styles.sky}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.greeting}>
          {slides ? (
            <IntroSlides slides={slides} onChange={setPlace} />
          ) : (
            <View style={styles.loading}>
              <LoadingErrorPanel loading={!failure} errorMsg={Errors.GENERIC} onReload={reload} />
            </View>
          )}
        </View>
        <Railroad
          index={place + 1}
          maxIndex={slides?.length ?? 0}
          shape="circle"
          mode="exclusive"
          circleSize={12}
          color={PrimaryColour.Midnight}
          emptyFill={GraysColour.Gray}
        />
        {isLoggingIn && !isLoginOpen ? (
          <LoadingSpinner style={styles.actions} />
        ) : (
          <View style={styles.actions}>
            <Button
              testID="landingSignUpBtn"
              label={LandingText.SIGN_UP_WITH_EMAIL}
              size={BUTTON_SIZE.Large}
              onPress={() => navigation.navigate(NavigationScreens.SIGNUP)}
            />
            {isIos && <AppleButton type={APPLE.SIGN_UP} />}
            <GoogleButton type={GOOGLE.SIGN_UP} />
            <SignUpTerms />
          </View>
        )}
      </ScrollView>
    </Screen>
  );
}

const isShort = DeviceHeight < 800;
const GAP = isShort ? SPACING.Xxs : SPACING.M;

const styles = StyleSheet.create({
  sky: { position: 'absolute', top: 0, right: 0, left: 0, height: 1.2 * DeviceWidth },
  content: { flexGrow: 1, paddingBottom: GAP },
  greeting: {
    flexGrow: 1,
    justifyContent: 'center',
    // The slides have free room at their top, of which a short screen needs a part.
    marginTop: isShort ? -SPACING.M : 0,
    paddingBottom: isShort ? 0 : SPACING.Xxl,
  },
  loading: { height: DeviceWidth },
  actions: {
    gap: isShort ? SPACING.Xxxs : SPACING.Xxs,
    marginTop: GAP,
    paddingHorizontal: SPACING.M,
  },
  header: {
    position: 'absolute',
    right: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: SPACING.M,
  },
  login: { paddingHorizontal: SPACING.M, paddingVertical: SPACING.Xs },
});
