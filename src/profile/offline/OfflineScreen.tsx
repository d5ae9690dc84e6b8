/*
 * Fills the screen with a looping video and, over it, either the offline panel or, once the store
 * reports a connection, a button to go home. Saved workouts can be opened in both cases. Regaining
 * the connection only makes the button appear; the check that it starts runs when she presses it.
 * Behind the video lies a still ground in its place, for when the video cannot be shown.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { PanelOffline } from '@/components/panels/PanelOffline';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText } from '@/constants/texts';
import { BUTTON_SIZE, Button, ButtonHollow } from '@/design/buttons';
import { Gradient } from '@/design/Gradient';
import { ICON_SHAPE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { emptyFunc } from '@/helpers/functions';
import { LoopingVideo } from '@/platform/LoopingVideo';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { useNetworkConnectivity } from '@/shell/contexts/NetworkConnectivityContext';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppSelector } from '@/store/hooks';

/** Where the app waits without a connection. Saved workouts are open; the way back is hers to take. */
export function OfflineScreen({ navigation }: ScreenProps<'Offline'>) {
  // Runs only on the press of the home button, never by itself when the connection returns.
  const { checkAppNetworkState } = useNetworkConnectivity();
  // She was led here, so a phone that doesn't know counts as offline.
  const isOnline = useAppSelector(({ general }) => general.isConnected === true);
  // The content reaches under the status bar, so this inset is added to its top padding to keep
  // the panel clear of it.
  const { top } = useSafeAreaInsets();
  useHardwareBack(emptyFunc);

  const openSavedWorkouts = () => {
    Analytics.track(analyticsEvent.INTRO_OFFLINE_BUTTON_PRESSED);
    navigation.navigate(NavigationScreens.SAVED_WORKOUTS);
  };

  // Order decides what covers what: ground and video both fill the screen, so the video hides the
  // ground once it plays, and the content comes last to stay on top. The empty View has a purpose
  // too: space-between needs a first child to push the buttons to the bottom, and without it they
  // would move to the top when the panel goes.
  return (
    <Screen navigation={navigation} bar={null} signs="light-content" underBar>
      <Ground />
      <LoopingVideo
        uri={require('@/assets/videos/splash.mp4')}
        fit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.content, { paddingTop: top + SPACING.L }]}>
        {isOnline ? <View /> : <PanelOffline />}
        <View style={styles.buttons}>
          {isOnline && (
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
    </Screen>
  );
}

/** As the video, which a browser cannot fetch now. */
const Ground = () => (
  <Gradient
    direction="diagonal"
    colors={[PrimaryColour.FireOrange, SecondaryColour.Orange]}
    style={styles.ground}
  >
    <View style={styles.sun}>
      <SvgIcons
        type={ICON_TYPE.FullLogo}
        shape={ICON_SHAPE.Rect}
        width={200}
        height={50}
        fill={PrimaryColour.FireOrange}
      />
    </View>
  </Gradient>
);

/**
 * The sun is a circle because its radius is larger than half its side: on a ground 400 wide it is
 * 368 by 368, and anything from 184 up rounds it fully.
 */
const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sun: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '92%',
    aspectRatio: 1,
    borderRadius: 1000,
    backgroundColor: PrimaryColour.WarmYellow,
  },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.M,
    paddingBottom: SPACING.M,
  },
  buttons: { gap: SPACING.Xs },
});
