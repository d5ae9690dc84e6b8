import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { ShareButtons } from '@/components/sharing/ShareButtons';
import { POSTER_LAYOUT, PosterTitle } from '@/components/small/PosterTitle';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText, WorkoutsText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, FONT_SIZE, H2, H3 } from '@/design/text';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { ViewCapture } from '@/platform/ViewCapture';
import { updateOnLastGuideCompleted } from '@/programs/state/userGuide';
import type { NextGuideData } from '@/programs/types';
import { Analytics } from '@/services/analytics/Analytics';
import { NavBar } from '@/shell/header/NavBar';
import { type HandedOver, takeOver } from '@/shell/navigation/handOver';
import { goToChallengeOverviewFromBenchmarkResults } from '@/shell/navigation/openers';
import type { Navigation, ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { WorkoutCompletionFlow } from '@/workout/enums';
import type { CompletedWorkout } from '@/workout/openWorkoutComplete';
import { openSavedWorkouts } from '../complete/openSavedWorkouts';
import { ShareImageFooter } from '../complete/ShareImageFooter';
import { useShareScreen } from '../complete/useShareScreen';
import { workoutFacts } from '../complete/workoutFacts';
import { BenchmarkRow } from './BenchmarkRow';
import { compareBenchmarks } from './compareBenchmarks';
import { loadComparison } from './loadComparison';

const { Midnight, White } = PrimaryColour;

export type BenchmarkResultsParams = {
  finished: HandedOver<CompletedWorkout>;
  /** What can follow, if her program ended with the workout. */
  nextGuide?: NextGuideData;
};

/** What she reached in the tests of a finished workout, and then how that compares with the time before. */
export function BenchmarkResultsScreen({
  navigation,
  route: { params },
}: ScreenProps<'BenchmarkResults'>) {
  const [finished] = useState(() => takeOver(params.finished));
  // It does not outlive the app.
  useEffect(() => {
    if (!finished) navigation.navigate(NavigationScreens.DASHBOARD);
  }, [navigation, finished]);
  return (
    finished && <Results navigation={navigation} finished={finished} nextGuide={params.nextGuide} />
  );
}

type ResultsProps = {
  navigation: Navigation;
  finished: CompletedWorkout;
  nextGuide?: NextGuideData;
};

function Results({ navigation, finished, nextGuide }: ResultsProps) {
  const { workout, isPostGuideBenchmark } = finished;
  const dispatch = useAppDispatch();
  const isOnline = useIsOnline();
  const { stage, groups, compare } = useComparison(finished);
  const isCompared = stage === 'compared' || stage === 'failed';
  const { isCapturing, sharing } = useShareScreen((platform) =>
    Analytics.track('Benchmark Results Shared', { ...workoutFacts(workout), Platform: platform }),
  );
  const { viewShotRef } = sharing;

  const completeWorkout = () => {
    if (!isOnline) return openSavedWorkouts(navigation);
    if (workout.completionFlow === WorkoutCompletionFlow.COMPETITION_CHALLENGE) {
      return goToChallengeOverviewFromBenchmarkResults(navigation);
    }
    navigation.navigate(NavigationScreens.DASHBOARD);
    if (nextGuide?.is_last_workout) dispatch(updateOnLastGuideCompleted(nextGuide));
  };

  return (
    <Screen
      navigation={navigation}
      bar={<NavBar transparent noHeaderLeft />}
      signs="light-content"
      background={Midnight}
      testID="benchmarkResultsScreen"
    >
      <ViewCapture ref={viewShotRef} style={[styles.page, isCapturing && styles.whole]}>
        <View style={styles.results}>
          <PosterTitle
            layout={POSTER_LAYOUT.BETTER_FIRST}
            betterTimesText={WorkoutsText.RESULTS}
            zaravovadiText={(workout.name ?? '').toUpperCase()}
            zaravovadiColor={White}
            zaravovadiSize={FONT_SIZE.Mh3}
            betterTimeStyle={styles.firstLine}
          />
          <ScrollView style={styles.box} contentContainerStyle={styles.groups}>
            {groups.map(({ name, benchmarks }, place) => (
              <View key={benchmarks[0]?.slot.id} style={place > 0 && styles.divided}>
                <H3 text={name} color={White} />
                {benchmarks.map((benchmark) => (
                  <BenchmarkRow
                    key={benchmark.slot.id}
                    benchmark={benchmark}
                    isCompared={isCompared}
                    hasBar={stage === 'compared'}
                  />
                ))}
              </View>
            ))}
          </ScrollView>
        </View>
        {!isCapturing && !isCompared && (
          <>
            <H2 text={WorkoutsText.BENCHMARK_SMASHED} color={White} textAlign="center" />
            <AppText text={WorkoutsText.SHARE_WITH_COMMUNITY} color={White} textAlign="center" />
          </>
        )}
        <ShareButtons
          {...sharing}
          shareTitle="Benchmark Results"
          buttonColor={SecondaryColour.DarkBlue}
          enableFacebookShare
          hideLogoWhileCreatingImage
          containerStyle={!isCapturing && styles.shareButtons}
        />
        {isCapturing && <ShareImageFooter />}
        {!isCapturing && stage === 'loading' && <LoadingSpinner />}
        {!isCapturing && stage !== 'loading' && (
          <Button
            {...(isPostGuideBenchmark && !isCompared
              ? { label: ButtonText.CONTINUE, onPress: compare }
              : { label: ButtonText.COMPLETE_WORKOUT, onPress: completeWorkout })}
            type={BUTTON_TYPE.Secondary}
            size={BUTTON_SIZE.Large}
            style={styles.button}
          />
        )}
      </ViewCapture>
    </Screen>
  );
}

/** Today's results, and from her press on the earlier ones with them. */
function useComparison(finished: CompletedWorkout) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [stage, setStage] = useState<'today' | 'loading' | 'compared' | 'failed'>('today');
  // Kept here: the store forgets the workout while this screen still leaves.
  const [groups, setGroups] = useState(() => compareBenchmarks(finished, store.getState()));

  const compare = async () => {
    setStage('loading');
    try {
      setGroups(await dispatch(loadComparison(finished)));
      setStage('compared');
    } catch {
      setStage('failed');
    }
  };
  return { stage, groups, compare };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Midnight },
  // A picture shows all results, also those that she would have to scroll to. In the layout, a phone would cut the list
  // to the height of the screen.
  whole: { position: 'absolute', width: '100%', minHeight: '100%' },
  results: { flex: 1, justifyContent: 'center' },
  // It lies over the line below it.
  firstLine: { marginBottom: -SPACING.Xxs },
  box: {
    flexGrow: 0,
    margin: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: White,
  },
  groups: { gap: SPACING.Xs, padding: SPACING.Xs },
  divided: { paddingTop: SPACING.Xs, borderTopWidth: 1, borderColor: White },
  shareButtons: { marginTop: SPACING.Xxxs, marginBottom: 30 },
  button: { marginHorizontal: SPACING.Xs, marginBottom: SPACING.Xs },
});
