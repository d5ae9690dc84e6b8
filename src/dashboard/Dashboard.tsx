import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Constants } from '@/constants/appConstants';
import { H1 } from '@/design/text';
import { NavBar } from '@/shell/header/NavBar';
import { useDeepLinks } from '@/shell/links/useDeepLinks';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';

/** Holds the place of the home screen, and already follows links for it. */
export function Dashboard({ navigation }: ScreenProps<'Dashboard'>) {
  const { startDeeplinkHandler } = useDeepLinks(navigation);
  useEffect(() => {
    startDeeplinkHandler();
  }, [startDeeplinkHandler]);

  return (
    <Screen
      navigation={navigation}
      testID="dashboardScreen"
      style={styles.content}
      bar={
        <NavBar
          navigation={navigation}
          navTitle={Constants.appTitle}
          appLogoHeader
          displayWaterTracker
          showProfileImage
        />
      }
    >
      <H1 text="Dashboard" />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center' },
});
