import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import barbellLoading from '@/assets/animations/barbellLoading.json';
import { useDisableBackHandler } from '@/components/hooks/useDisableBackHandler';
import { useFetched } from '@/components/hooks/useFetched';
import { DeviceWidth } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { RecommendationsText } from '@/constants/texts/recommendationsText';
import { BetterTimes, FONT_SIZE, H3, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { VectorAnimation } from '@/platform/VectorAnimation';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { getProgramRecommendations } from '../api/programRecommendations';
import type { SearchMode } from '../survey/Survey';

export type RecommendationsSetupParams = SearchMode & {
  /** One for each question of the survey. */
  surveyAnswerIds: string[];
};

/** In milliseconds, from the moment at which the programs are there. */
const PAUSE = 2000;

/** Keeps her company while the programs that suit her are found. */
export function RecommendationsSetup({ navigation, route }: ScreenProps<'RecommendationsSetup'>) {
  const { surveyAnswerIds, ...mode } = route.params;
  useDisableBackHandler();

  const {
    data: programs,
    failure,
    reload,
  } = useFetched(required(() => getProgramRecommendations(surveyAnswerIds)));
  const show = useEffectEvent(() =>
    // Nobody comes back to it.
    navigation.replace(NavigationScreens.RECOMMENDED_PROGRAMS, { ...mode, programs }),
  );
  useEffect(() => {
    if (!programs) return;
    const timer = setTimeout(() => show(), PAUSE);
    return () => clearTimeout(timer);
  }, [programs]);

  if (failure) {
    return <UnloadedScreen navigation={navigation} bar={null} failure={failure} reload={reload} />;
  }
  return (
    <Screen navigation={navigation} testID="recommendationsSetup" bar={null} style={styles.page}>
      <BetterTimes
        text={RecommendationsText.ONE_SEC}
        fontSize={FONT_SIZE.Mh3}
        color={PrimaryColour.FireOrange}
        textAlign="center"
      />
      <H3 text={RecommendationsText.COMING_UP} weight={WEIGHT.SemiBold} textAlign="center" />
      <VectorAnimation source={barbellLoading} loop style={styles.barbell} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.S,
    paddingHorizontal: SPACING.L,
  },
  barbell: { width: 0.3 * DeviceWidth, height: 0.3 * DeviceWidth },
});
