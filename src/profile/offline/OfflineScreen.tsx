import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PanelOffline } from '@/components/panels/PanelOffline';
import { useHardwareBack } from '@/components/small/useHardwareBack';
import { useOnDidFocus } from '@/components/small/useOnDidFocus';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText } from '@/constants/texts';
import { BUTTON_SIZE, Button, ButtonHollow } from '@/design/buttons';
import { SPACING } from '@/design/theme';
import { emptyFunc } from '@/helpers/functions';
import { LoopingVideo } from '@/platform/LoopingVideo';
import { watchConnection } from '@/platform/network';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { useNetworkConnectivity } from '@/shell/contexts/NetworkConnectivityContext';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';

/** Where the app waits without a connection. Saved workouts are open; the way back is hers to take. */
export function OfflineScreen({ navigation }: ScreenProps<'Offline'>) {
  const { checkAppNetworkState } = useNetworkConnectivity();
  const [isConnected, setConnected] = useState<boolean | null>(null);
  const { top, bottom } = useSafeAreaInsets();

  useEffect(() => watchConnection(setConnected), []);
  useHardwareBack(emptyFunc);
  useOnDidFocus(navigation);

  const openSavedWorkouts = () => {
    Analytics.track(analyticsEvent.INTRO_OFFLINE_BUTTON_PRESSED);
    navigation.navigate(NavigationScreens.SAVED_WORKOUTS);
  };

  return (
    <View
      style={[styles.screen, { paddingTop: top + SPACING.L, paddingBottom: bottom + SPACING.M }]}
    >
      <LoopingVideo
        uri={require('@/assets/videos/splash.mp4')}
        fit="cover"
        style={StyleSheet.absoluteFill}
      />
      {isConnected ? <View /> : <PanelOffline />}
      <View style={styles.buttons}>
        {isConnected && (
          <Button
            label="Go to home screen"
            size={BUTTON_SIZE.Large}
            onPress={checkAppNetworkState}
          />
        )}
        <ButtonHollow
          label={ButtonText.OFFLINE_BUTTON}
          size={BUTTON_SIZE.Large}
          onPress={openSavedWorkouts}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', paddingHorizontal: SPACING.M },
  buttons: { gap: SPACING.Xs },
});
