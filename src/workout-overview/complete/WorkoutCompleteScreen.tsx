/*
 * Takes over the finished workout, reports it once, and shows it with praise, share buttons and a
 * way on. The outer component only makes sure that there is a workout; `CompletedScreen` does the
 * rest and can rely on having one. `useReport` starts on mount and yields `nextGuide` and
 * `isReported`, which decide when the button appears and what it does. While a picture is taken,
 * `isCapturing` removes praise, spinner and button from the captured view and puts the footer in.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { ShareButtons } from '@/components/sharing/ShareButtons';
import { NavigationScreens } from '@/constants/routes';
import { AppStrings, ButtonText, WorkoutsText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, H2, H3 } from '@/design/text';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { getRandomFromData } from '@/helpers/lists';
import { ViewCapture } from '@/platform/ViewCapture';
import { updateOnLastGuideCompleted } from '@/programs/state/userGuide';
import type { NextGuideData } from '@/programs/types';
import { Analytics } from '@/services/analytics/Analytics';
import { NavBar } from '@/shell/header/NavBar';
import { takeOver } from '@/shell/navigation/handOver';
import type { Navigation, ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { playWorkoutAudio } from '@/workout/audio/playWorkoutAudio';
import type { CompletedWorkout, WorkoutCompleteParams } from '@/workout/openWorkoutComplete';
import { openSavedWorkouts } from './openSavedWorkouts';
import { RateAppPrompt } from './RateAppPrompt';
import { reportWorkout } from './reportWorkout';
import { ShareImageFooter } from './ShareImageFooter';
import { useShareScreen } from './useShareScreen';
import { WorkoutCompleteOverview } from './WorkoutCompleteOverview';
import { workoutFacts } from './workoutFacts';

/** Follows every finished workout: records it, celebrates it, and lets her share it. */
export function WorkoutCompleteScreen({
  navigation,
  route: { params },
}: ScreenProps<'WorkoutComplete'>) {
  // Taken over once and kept in state, so that later renders show the same workout and do not ask
  // for it again.
  const [finished] = useState(() => takeOver(params.finished));
  // It does not outlive the app.
  useEffect(() => {
    // In an effect, since navigating while rendering is not allowed; until then the screen draws
    // nothing.
    if (!finished) navigation.navigate(NavigationScreens.DASHBOARD);
  }, [navigation, finished]);
  return (
    finished && <CompletedScreen navigation={navigation} params={params} finished={finished} />
  );
}

type CompletedScreenProps = {
  navigation: Navigation;
  /**
   * Still needed beside `finished`: it holds what the results screen is opened with, and whether
   * the bar has a way back.
   */
  params: WorkoutCompleteParams;
  finished: CompletedWorkout;
};

/**
 * Mounted only when there is a workout, so its hooks need not provide for a missing one.
 */
function CompletedScreen({ navigation, params, finished }: CompletedScreenProps) {
  const dispatch = useAppDispatch();
  // A workout marked offline counts as such even when the connection is back, for the report as
  // well as for the way on.
  const isOffline = !useIsOnline() || !!finished.offline;
  // Drawn once, or the praise would change with every render, such as when a picture is taken.
  const [praise] = useState(() => getRandomFromData(AppStrings.workouts.WORKOUT_COMPLETE_MESSAGES));
  const { isReported, nextGuide } = useReport(navigation, finished, isOffline);
  // The callback runs with the platform she shares to and adds the facts of this workout to the
  // event.
  const { isCapturing, sharing } = useShareScreen((platform) =>
    Analytics.track('Shared Workout Complete', {
      ...workoutFacts(finished.workout),
      Platform: platform,
    }),
  );
  const { viewShotRef } = sharing;
  useOnDidFocus(navigation, 'light-content', () => Analytics.track('Workout Complete Active'));

  // Offline she goes to her saved workouts and nothing more happens. Otherwise the dashboard comes
  // first, and a guide whose last workout this was is then updated.
  const goOn = () => {
    if (isOffline) return openSavedWorkouts(navigation);
    navigation.navigate(NavigationScreens.DASHBOARD);
    if (nextGuide?.is_last_workout) dispatch(updateOnLastGuideCompleted(nextGuide));
  };
  // Passes on `params.finished`, as this screen was given it, and not the workout taken from it.
  const viewResults = () =>
    navigation.navigate('BenchmarkResults', { finished: params.finished, nextGuide });

  // What waits for the next program is settled before she goes on.
  const mustWait = !isReported && !isOffline && !!finished.userWorkout;
  // Offline, or without a user workout, the button is there from the start. Otherwise a spinner
  // holds its place until the report is done, because `goOn` and `viewResults` need the
  // `nextGuide` that it brings.
  return (
    <Screen
      navigation={navigation}
      bar={
        params.goBack ? (
          <NavBar
            navigation={navigation}
            transparent
            canGoBack
            hideBackText
            backNavColor={PrimaryColour.White}
          />
        ) : null
      }
      underBar
      signs="light-content"
      background={PrimaryColour.Midnight}
      testID="workoutCompleteScreen"
      over={<RateAppPrompt delay={2000} rateOnMount />}
    >
      <ViewCapture ref={viewShotRef} style={styles.page}>
        <WorkoutCompleteOverview finished={finished} isCapturing={isCapturing} />
        <View style={styles.foot}>
          {!isCapturing && (
            <View>
              <AppText
                text={praise?.msg}
                color={PrimaryColour.White}
                textAlign="center"
                style={styles.praise}
              />
              <H2
                text={WorkoutsText.SHARE_WORKOUT}
                color={PrimaryColour.White}
                textAlign="center"
              />
              <H3
                text={WorkoutsText.SHARE_WORKOUT_WITH_ME}
                color={PrimaryColour.White}
                textAlign="center"
              />
            </View>
          )}
          <ShareButtons
            {...sharing}
            shareTitle="Workout Completed"
            buttonColor={SecondaryColour.DarkBlue}
            enableFacebookShare
            hideLogoWhileCreatingImage
            containerStyle={styles.share}
          />
          {isCapturing && <ShareImageFooter />}
          {!isCapturing && mustWait && (
            <View style={styles.wait}>
              <LoadingSpinner />
            </View>
          )}
          {!isCapturing && !mustWait && (
            <Button
              label={finished.isPostGuideBenchmark ? ButtonText.VIEW_RESULTS : ButtonText.CONTINUE}
              size={BUTTON_SIZE.Large}
              onPress={finished.isPostGuideBenchmark ? viewResults : goOn}
              style={styles.button}
            />
          )}
        </View>
      </ViewCapture>
    </Screen>
  );
}

/** Reports the workout when the screen comes, and has links wait until that is done. */
function useReport(navigation: Navigation, finished: CompletedWorkout, isOffline: boolean) {
  const dispatch = useAppDispatch();
  // A setting of the workout in progress, so sound that she turned off there stays off here.
  const disableAudio = useAppSelector(
    ({ offlineData }) => offlineData.workoutInProgressSettings.disableAudio,
  );
  const [isReported, setReported] = useState(false);
  // Stays undefined until the report succeeds, and also when it fails.
  const [nextGuide, setNextGuide] = useState<NextGuideData>();

  // An effect event sees the current values without being a dependency, so a connection that comes
  // or goes does not report the workout again.
  const report = useEffectEvent(() => {
    if (!disableAudio) dispatch(playWorkoutAudio({ audio: ['audioworkoutcomplete'] }));
    // The guide is set before `finally` runs, so it is there when the button appears. A failed
    // report skips `then` but still ends the wait, or she would be stuck with the spinner.
    dispatch(reportWorkout(finished, isOffline))
      .then(setNextGuide)
      .finally(() => {
        setReported(true);
        // The navigation cannot see the state of this hook, so the route's params carry the same
        // news.
        navigation.setParams({ isReported: true });
      });
  });
  // Empty dependencies: one report for each time the screen is mounted.
  useEffect(() => report(), []);
  return { isReported, nextGuide };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PrimaryColour.Midnight },
  foot: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: SPACING.S,
  },
  praise: { marginBottom: SPACING.Xxs },
  // A low phone has no room to spare.
  share: { marginTop: 0 },
  button: { alignSelf: 'stretch' },
  // As high as the button, whose place it holds.
  wait: { height: 48 },
});
