import { StyleSheet, View } from 'react-native';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { NavigationScreens } from '@/constants/routes';
import { GuideText } from '@/constants/texts';
import { RecommendationsText } from '@/constants/texts/recommendationsText';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { AppText, FONT_SIZE, H2 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { getTrainerFullName } from '@/helpers/trainers';
import { ProgramCard } from '@/programs/cards/ProgramCard';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { BackControl } from '@/shell/header/BackControl';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import type { ProgramRecommendation } from '../api/programRecommendations';
import type { SearchMode } from '../survey/Survey';

export type RecommendedProgramsParams = SearchMode & { programs?: ProgramRecommendation[] };

/** The programs that suit her answers. */
export function RecommendedPrograms({ navigation, route }: ScreenProps<'RecommendedPrograms'>) {
  const { programs = [], fromSignup, explore } = route.params;

  const goBack = () => {
    navigation.navigate(NavigationScreens.CATEGORISED_PROGRAMS, route.params);
    // It is still there when the survey did not begin with all programs. Their way back would lead to it.
    navigation.pop();
  };
  useHardwareBack(fromSignup ? () => {} : goBack);

  const open = (program: ProgramRecommendation) => () => {
    const { data: guide } = program;
    const { Mparticle } = TrackingServices;
    Mparticle.logEvent(Mparticle.EVENT.TrainingRecommendationSelected, {
      training_plan_previewed: guide.name,
      prospective_program_trainer_name: getTrainerFullName(guide.trainer),
    });
    if (fromSignup) {
      navigation.navigate(NavigationScreens.ONBOARDING_PROGRAM_OVERVIEW, { program, fromSignup });
    } else {
      const params = { selectedTrainer: guide.trainer, guide, explore };
      navigation.navigate(NavigationScreens.CHOOSE_PROGRAM, params);
    }
  };

  return (
    <Screen
      navigation={navigation}
      testID="recommendedProgramsScreen"
      bar={null}
      background={GraysColour.BleakGray}
      scroll
      style={styles.page}
    >
      <View style={styles.band}>
        {!fromSignup && <BackControl customGoBack={goBack} hideBackText circleBack />}
        <H2 text={RecommendationsText.title(programs.length)} />
        <AppText
          text={programs.length > 0 ? GuideText.SELECT_PROGRAM : RecommendationsText.NOTHING_FOUND}
          fontSize={FONT_SIZE.M}
          color={GraysColour.OriginalGray}
        />
      </View>
      {programs.map((program) => (
        <ProgramCard key={program.id} item={program} onPressHandler={open(program)} />
      ))}
      <Button
        testID="viewAllProgramsBtn"
        label={RecommendationsText.VIEW_ALL}
        type={BUTTON_TYPE.Tertiary}
        size={BUTTON_SIZE.Large}
        onPress={() => navigation.navigate(NavigationScreens.CATEGORISED_PROGRAMS, { fromSignup })}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.Xs, padding: SPACING.Xs },
  band: { alignItems: 'flex-start', gap: SPACING.Xxs, paddingVertical: SPACING.Xxs },
});
