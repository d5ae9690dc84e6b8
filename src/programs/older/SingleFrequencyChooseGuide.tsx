import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { ListItem } from '@/components/rows/ListItem';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { Constants } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { Errors, GuideText } from '@/constants/texts';
import { GraysColour, SPACING } from '@/design/theme';
import { dedupe } from '@/helpers/lists';
import { feUnitTypeFormat } from '@/helpers/units';
import { sameFrequency } from '@/helpers/workoutFrequency';
import { Analytics } from '@/services/analytics/Analytics';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { setNavColorTheme } from '@/store/general';
import { useAppDispatch } from '@/store/hooks';
import { useUserGuide } from '../state/useUserGuide';
import { useUserGuideIsFetching } from '../state/useUserGuideIsFetching';
import type { GuidePhase, GuideReference } from '../types';
import { useGuideWithPhases } from './useGuideWithPhases';
import { WorkoutContainerCard } from './WorkoutContainerCard';

export type SingleFrequencyChooseGuideParams = {
  guide: GuideReference;
  frequency: string;
  phases?: readonly GuidePhase[];
};

/** The levels that a program has at one frequency. */
export function SingleFrequencyChooseGuide({
  navigation,
  route,
}: ScreenProps<'SingleFrequencyChooseGuide'>) {
  const { frequency, phases: given } = route.params;
  const dispatch = useAppDispatch();
  const { guide, phases, ...loading } = useGuideWithPhases(route.params.guide, given);
  const userGuide = useUserGuide();
  const isFetching = useUserGuideIsFetching();

  useOnDidFocus(navigation, 'dark-content', () =>
    Analytics.track('Single Frequency Choose Guide Active', {}, false, true, null),
  );
  useEffect(
    () => () => {
      dispatch(setNavColorTheme(null));
    },
    [dispatch],
  );

  if (isFetching) return <UnloadedScreen navigation={navigation} />;
  if (!guide) {
    return (
      <UnloadedScreen
        navigation={navigation}
        errorMsg={Errors.GUIDE_PHASE_GET_ERROR}
        {...loading}
      />
    );
  }

  const offered = phases.filter((phase) => sameFrequency(phase.workout_frequency, frequency));
  return (
    <Screen navigation={navigation} bar={<NavBar navigation={navigation} canGoBack />} scroll>
      <WorkoutContainerCard image={guide.image} title={guide.name} />
      {guide.description && (
        <View style={styles.description}>
          <CollapsibleText
            text={guide.description}
            limit={Constants.collapsableTextLimit}
            noHtmlContent
          />
        </View>
      )}
      <View style={styles.levels}>
        {dedupe(offered.flatMap(({ difficulty }) => difficulty ?? [])).map((difficulty) => (
          <ListItem
            key={difficulty}
            testID={difficulty}
            hideImage
            itemTitle={feUnitTypeFormat(difficulty)}
            disabled={userGuide?.guide.id === guide.id && userGuide.difficulty === difficulty}
            disabledText={GuideText.CURRENT_PLAN}
            onPress={() =>
              navigation.navigate(NavigationScreens.GUIDE_OVERVIEW, {
                guide,
                frequency,
                difficulty,
                phases: offered.filter((phase) => phase.difficulty === difficulty),
              })
            }
          />
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  description: { padding: SPACING.Xs, borderBottomWidth: 1, borderColor: GraysColour.LighterGray },
  levels: { padding: SPACING.Xs },
});
