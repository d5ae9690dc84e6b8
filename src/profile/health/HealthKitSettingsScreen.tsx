import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/constants/appConstants';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { errorReports } from '@/platform/errorReports';
import { healthStore } from '@/platform/healthStore';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { AppleHealthIcon } from './AppleHealthIcon';
import { HealthPermissionPanel } from './HealthPermissionPanel';

/** Whether Apple Health hears of her workouts. */
export function HealthKitSettingsScreen({ navigation }: ScreenProps<'HealthKitSettings'>) {
  useEffect(() => {
    errorReports.leaveBreadcrumb('HealthSettings Screen Active', {});
  }, []);

  return (
    <Screen
      navigation={navigation}
      bar={
        <NavBar
          navigation={navigation}
          titleLogo={<AppleHealthIcon style={styles.logo} />}
          navTitle="Health"
          canGoBack
        />
      }
      scroll
      style={styles.page}
    >
      <HealthPermissionPanel
        setting={Constants.appleHealthKitOptions.features.WORKOUTS}
        redirectAppleHealthApp={healthStore.openApp}
      />
      <Button size={BUTTON_SIZE.Large} onPress={healthStore.openApp}>
        <View style={styles.face}>
          <AppleHealthIcon fill={PrimaryColour.White} />
          <AppText
            text="Health"
            fontSize={FONT_SIZE.M}
            weight={WEIGHT.SemiBold}
            color={PrimaryColour.White}
          />
        </View>
      </Button>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.L, padding: SPACING.S },
  logo: { marginRight: SPACING.Xxxs },
  face: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxs },
});
