import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/components/small/ProgressBar';
import { Constants } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { AppStrings } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { AppText, BetterTimes, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { errorReports } from '@/platform/errorReports';
import { HealthKitService } from '@/services/health/HealthKitService';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { AppleHealthBadge } from './AppleHealthBadge';

export type ProgramSetUpParams =
  { guide?: { trainer?: { first_name?: string } | null }; [name: string]: unknown } | undefined;

/** Offers to connect Apple Health to a member who has chosen her first program. */
export function HealthKitSetup({ navigation, route }: ScreenProps<'HealthKitSetup'>) {
  const [isConnecting, setConnecting] = useState(false);
  useEffect(() => {
    errorReports.leaveBreadcrumb('Healthkit Setup Active', {});
  }, []);

  const goOn = () => navigation.navigate(NavigationScreens.CREATING_PROGRAM, { ...route.params });
  const connect = async () => {
    setConnecting(true);
    // Whatever she answers, her program is next.
    await HealthKitService.init().catch(() => {});
    setConnecting(false);
    if (navigation.isFocused()) goOn();
  };

  return (
    <Screen
      navigation={navigation}
      testID="healthKitSetupScreen"
      style={styles.page}
      foot={
        <ProgressBar
          progress={(Constants.totalOnboardingScreens - 1) / Constants.totalOnboardingScreens}
        />
      }
      over={isConnecting && <View style={styles.dimmed} />}
    >
      <BetterTimes
        text="Almost Done!"
        accessibilityRole="header"
        fontSize={FONT_SIZE.Mh3}
        color={PrimaryColour.FireOrange}
        textAlign="center"
      />
      <AppText
        text={AppStrings.onboarding.APPLE_HEALTH_DESCRIPTION}
        fontSize={FONT_SIZE.M}
        textAlign="center"
      />
      <View style={styles.badge}>
        <AppleHealthBadge width={300} height={100} />
      </View>
      <Button
        label="Connect with Apple Health"
        size={BUTTON_SIZE.Large}
        disabled={isConnecting}
        onPress={connect}
      />
      <AppText
        text={AppStrings.buttonText.NOT_NOW}
        uppercase
        underline
        weight={WEIGHT.SemiBold}
        fontSize={FONT_SIZE.M}
        color={PrimaryColour.ActiveBlue}
        disabled={isConnecting}
        onPress={goOn}
        style={styles.link}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.M, padding: SPACING.M, paddingTop: SPACING.Xxl },
  badge: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  link: { alignSelf: 'center', padding: SPACING.Xxs },
  dimmed: { flex: 1, backgroundColor: PrimaryColour.Black, opacity: 0.4 },
});
