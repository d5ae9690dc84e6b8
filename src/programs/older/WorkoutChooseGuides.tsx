import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Tabs } from '@/components/older/Tabs';
import { ListItem } from '@/components/rows/ListItem';
import { GuideConstants } from '@/constants/guideConstants';
import { NavigationScreens } from '@/constants/routes';
import { Errors, GuideText } from '@/constants/texts';
import { SPACING } from '@/design/theme';
import { getNumberForWorkoutFrequency, sameFrequency } from '@/helpers/workoutFrequency';
import { Analytics } from '@/services/analytics/Analytics';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { checkToFilterGuidePhases } from '../rules/phases';
import { getGuideDifficulties, getGuideFrequencies } from '../rules/programPhases';
import { useUserGuide } from '../state/useUserGuide';
import type { GuidePhase, GuideReference } from '../types';
import { PlanOverviewCard } from './PlanOverviewCard';
import { useGuideWithPhases } from './useGuideWithPhases';

export type WorkoutChooseGuidesParams = { guide: GuideReference; phases?: readonly GuidePhase[] };

/** The levels of a program, under a tab for each frequency. */
export function WorkoutChooseGuides({ navigation, route }: ScreenProps<'WorkoutChooseGuides'>) {
  const { guide, phases, ...loading } = useGuideWithPhases(route.params.guide, route.params.phases);
  const userGuide = useUserGuide();
  const [index, setIndex] = useState(0);
  if (!guide) {
    return (
      <UnloadedScreen
        navigation={navigation}
        errorMsg={Errors.GUIDE_PHASE_GET_ERROR}
        {...loading}
      />
    );
  }

  const routes = (getGuideFrequencies(phases) ?? []).map((key) => ({
    key,
    title: `${getNumberForWorkoutFrequency(key)} Days`,
  }));
  const isCurrent = (frequency: string, difficulty: string) =>
    userGuide?.guide.name === guide.name &&
    sameFrequency(userGuide.workout_frequency, frequency) &&
    userGuide.difficulty === difficulty;

  const changeTab = (place: number) => {
    Analytics.track('Guide Frequency Toggled', { 'Guide Frequency': reported(place) });
    setIndex(place);
  };
  const choose = (frequency: string, difficulty: string) => {
    Analytics.track('Guide Overview: Week Breakdown Screen Active', {
      'Guide Frequency': reported(index),
      'Guide Difficulty': GuideConstants.difficulty[difficulty],
    });
    navigation.navigate(NavigationScreens.GUIDE_OVERVIEW, {
      guide,
      frequency,
      difficulty,
      phases: checkToFilterGuidePhases(guide, phases, difficulty, frequency),
    });
  };

  return (
    <Screen navigation={navigation} bar={<NavBar navigation={navigation} canGoBack />}>
      <PlanOverviewCard
        guide={guide}
        onDescriptionExpanded={() =>
          Analytics.track('Guide Plan Text Expanded', {
            'Screen Name': 'Guide Overview: Week Breakdown',
          })
        }
      />
      <Tabs
        navigationState={{ index, routes }}
        onIndexChange={changeTab}
        renderScene={({ key: frequency }) => (
          <ScrollView contentContainerStyle={styles.levels}>
            {getGuideDifficulties(phases, frequency)?.map((difficulty) => (
              <ListItem
                key={difficulty}
                testID={`${frequency} ${difficulty}`}
                hideImage
                itemTitle={GuideConstants.difficulty[difficulty]}
                disabled={isCurrent(frequency, difficulty)}
                disabledText={GuideText.CURRENT_PLAN}
                onPress={() => choose(frequency, difficulty)}
              />
            ))}
          </ScrollView>
        )}
      />
    </Screen>
  );
}

/** Analytics know two tabs. */
const reported = (place: number) => (place === 0 ? '3 Days' : '5 Days');

const styles = StyleSheet.create({ levels: { padding: SPACING.Xs } });
