import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/constants/appConstants';
import { H1 } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { NavBar } from '@/shell/header/NavBar';
import { useDeepLinks } from '@/shell/links/useDeepLinks';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';

/** Holds the place of the home screen, and already follows links for it. */
export function Dashboard({ navigation }: ScreenProps<'Dashboard'>) {
  const { startDeeplinkHandler } = useDeepLinks(navigation);
  useEffect(() => {
    startDeeplinkHandler();
  }, [startDeeplinkHandler]);

  return (
    <View testID="dashboardScreen" style={styles.screen}>
      <NavBar
        navigation={navigation}
        navTitle={Constants.appTitle}
        appLogoHeader
        displayWaterTracker
        showProfileImage
      />
      <H1 text="Dashboard" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PrimaryColour.White,
  },
});
