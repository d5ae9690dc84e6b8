import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFetched } from '@/components/hooks/useFetched';
import {
  type OverviewListHandle,
  ParallaxOverviewList,
} from '@/components/overview/ParallaxOverviewList';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { FootButton } from '@/components/small/FootButton';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Constants } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { Errors, GuideText, ImmutableText } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { styleVariables } from '@/design/styles';
import { GraysColour, SPACING } from '@/design/theme';
import { idKeyExtractor } from '@/helpers/lists';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsProps } from '@/services/analytics/events';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppDispatch } from '@/store/hooks';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import { findGuideWeeks } from '../api/guideWeeks';
import { ProgramCard } from '../cards/ProgramCard';
import type { ChooseProgramParams } from '../choose/ChooseProgram';
import { type FirstWorkout, firstWorkoutOf } from '../rules/firstWorkout';
import { guideChange, prospectiveGuide } from '../rules/guideChange';
import { needsConsent } from '../rules/setUpSteps';
import { useUserGuide } from '../state/useUserGuide';
import type { Guide, GuidePhase } from '../types';
import { useOpenedGuide } from '../useOpenedGuide';
import { useProgramPageInstead } from '../useProgramPageInstead';
import { ProgramWeek } from './ProgramWeek';
import { StartGuide } from './StartGuide';

/** How the overview was opened tells what it is for: to look around, or to set, replace, renew or begin anew a program. */
export type GuideOverviewParams = ChooseProgramParams & {
  /** To be shown. Without them those of the choice are loaded. */
  phases?: readonly GuidePhase[];
  /** Or a trimester. */
  difficulty?: string | null;
  frequency?: string | null;
  /** From 1. Its first workout is chosen at first. */
  preSelectCurrentWeek?: number | null;
  /** The program takes the place of hers as its successor. */
  upgrade?: boolean;
  /** She begins her program anew. */
  restartPlan?: boolean;
  /** She wants to do the phase that may be left out. */
  showOptionalPhase?: boolean;
  /** She has given the consent that some programs need: on the program's page, or when she first set it. */
  hasAgreed?: boolean;
};

/** The workouts of a program week by week, and the way to make it hers. */
export function GuideOverview({ navigation, route: { params } }: ScreenProps<'GuideOverview'>) {
  const { guide, ...loading } = useOpenedGuide(params.guide);
  const mustAgree = !!guide && needsConsent(guide) && !params.hasAgreed;
  useProgramPageInstead(navigation, mustAgree, params);
  return guide && !mustAgree ? (
    <Overview navigation={navigation} params={params} guide={guide} />
  ) : (
    <UnloadedScreen navigation={navigation} errorMsg={Errors.GUIDE_PHASE_GET_ERROR} {...loading} />
  );
}

type OverviewProps = Pick<ScreenProps<'GuideOverview'>, 'navigation'> & {
  params: GuideOverviewParams;
  guide: Guide;
};

function Overview({ navigation, params, guide }: OverviewProps) {
  const { phases, difficulty, frequency, explore, preSelectCurrentWeek } = params;
  const dispatch = useAppDispatch();
  const userGuide = useUserGuide();
  const { data, failure, isLoading, reload } = useFetched(
    () => dispatch(findGuideWeeks(guide, { phases, difficulty, frequency })),
    guide.id,
    phases?.map(({ id }) => id).join(),
    difficulty,
    frequency,
  );
  const weeks = data?.weeks ?? [];

  const [chosen, setChosen] = useState<FirstWorkout>();
  const [isStarting, setStarting] = useState(false);
  const currentWeek = preSelectCurrentWeek ?? 1;
  const first = chosen ?? firstWorkoutOf(weeks, currentWeek);

  const list = useRef<OverviewListHandle>(null);
  const hasLaterWeek = currentWeek > 1 && currentWeek <= weeks.length;
  useEffect(() => {
    if (hasLaterWeek) list.current?.scrollToIndex({ index: currentWeek - 1, animated: true });
  }, [hasLaterWeek, currentWeek]);

  const reportOpening = useEffectEvent(() =>
    Analytics.track('Guide Overview Screen Active', guideChange(guide)),
  );
  useEffect(() => reportOpening(), []);

  const begin = () => {
    if (!first) return;
    const { name, parent } = first.workout;
    const week = parent.name.replace(/\D/g, '');
    Analytics.track('First Workout Set', {
      ...prospectiveGuide(guide, userGuide),
      [analyticsProps.WORKOUT_NAME]: name,
      'Day Number': first.day,
      'Week Number': week ? Number(week) : 'N/A',
    });
    setStarting(true);
  };
  const choose = () =>
    navigation.push(NavigationScreens.GUIDE_OVERVIEW, { ...params, explore: false });
  const openWorkout = ({ workout, day }: FirstWorkout) =>
    getCallbackToGoToWorkoutOverview(navigation, {
      workoutGroupName: `${ImmutableText.DAY} ${day}`,
      guide,
    })(workout);

  const { top } = useSafeAreaInsets();
  const head = (
    <View style={[styles.head, { paddingTop: top + styleVariables.baseNavHeight }]}>
      {isLoading ? (
        <LoadingSpinner style={styles.spinner} />
      ) : (
        <>
          <ProgramCard item={{ id: guide.id, data: guide }} />
          <CollapsibleText
            text={guide.description ?? ''}
            limit={Constants.collapsableTextLimit}
            noHtmlContent
          />
        </>
      )}
      {failure && <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={reload} />}
    </View>
  );

  return (
    <Screen
      navigation={navigation}
      testID="guideOverviewScreen"
      bar={null}
      underBar
      foot={
        <FootButton
          testID="choosePlanBtn"
          label={explore ? GuideText.CHOOSE_GUIDE_BTN : GuideText.SET_AS_FIRST_WORKOUT}
          disabled={!explore && !first}
          onPress={explore ? choose : begin}
        />
      }
      over={
        isStarting &&
        first &&
        data && (
          <StartGuide
            navigation={navigation}
            guide={guide}
            phases={data.phases}
            first={first}
            params={params}
            onClose={() => setStarting(false)}
          />
        )
      }
    >
      <ParallaxOverviewList
        ref={list}
        flatlistID="guideOverviewList"
        workout={guide}
        listData={weeks}
        keyExtractor={idKeyExtractor}
        renderFlatlistItem={({ item }) => (
          <ProgramWeek
            week={item}
            canSelect={!explore}
            selectedId={first?.workout.id}
            onPress={explore ? openWorkout : setChosen}
          />
        )}
        renderListHeaderComponent={() => head}
        initialNumToRender={2}
        goBack={() => navigation.pop()}
        circleBack
        hideHeader
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: {
    gap: SPACING.S,
    marginBottom: SPACING.S,
    padding: SPACING.Xs,
    backgroundColor: GraysColour.BleakGray,
  },
  spinner: { marginVertical: SPACING.Xxl },
});
