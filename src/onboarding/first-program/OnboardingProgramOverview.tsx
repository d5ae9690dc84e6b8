import { StyleSheet } from 'react-native';
import { FootButton } from '@/components/small/FootButton';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { ButtonText, Errors, GuideText } from '@/constants/texts';
import { SPACING } from '@/design/theme';
import { OptionalPhaseBottomSheet } from '@/programs/choose/OptionalPhaseBottomSheet';
import { ProgramIntroduction } from '@/programs/choose/ProgramIntroduction';
import { ProgramDisclaimer } from '@/programs/disclaimer/ProgramDisclaimer';
import { ProgramDaySelector } from '@/programs/overview/ProgramDaySelector';
import { useSelectedFitnessLevel } from '@/programs/state/useSelectedFitnessLevel';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import type { ProgramRecommendation } from '../api/programRecommendations';
import { phasesToShow } from '../rules/firstProgram';
import { ProgramDifficultyFrequencySelector } from './ProgramDifficultyFrequencySelector';
import { ProgramWorkoutsPreview } from './ProgramWorkoutsPreview';
import { useFirstProgram } from './useFirstProgram';
import { usePhases, usePreview } from './usePreview';

export type OnboardingProgramOverviewParams = {
  program: ProgramRecommendation;
  fromSignup?: boolean;
};

/** The page of a program that may become her first, and the way from there into her planner. */
export function OnboardingProgramOverview({
  navigation,
  route,
}: ScreenProps<'OnboardingProgramOverview'>) {
  const { program } = route.params;
  const { data: guide } = program;
  const { data: phases = [], isLoading, reload: reloadPhases } = usePhases(guide);
  const road = useFirstProgram(navigation, guide, phases);
  const { asked, isChoosingFirst, choices } = road;
  const preview = usePreview(phasesToShow(guide, phases, choices));
  const workouts = preview.data ?? [];
  const isFetching = isLoading || preview.isLoading;
  const fitnessLevel = useSelectedFitnessLevel();
  const reload = () => {
    reloadPhases();
    preview.reload();
  };

  const questions = (
    <>
      {asked?.step === 'selector' && (
        <ProgramDifficultyFrequencySelector
          difficultyMapping={guide.difficulty_mapping}
          trimesterMapping={guide.trimester_mapping}
          selectedFitnessLevel={fitnessLevel}
          isBusy={road.isBusy}
          onCloseClick={road.close}
          onContinueClick={road.customise}
        />
      )}
      <OptionalPhaseBottomSheet
        theme="Onboarding Optional Program Selector"
        customBtnLabel={ButtonText.CONTINUE}
        phase={asked?.step === 'startingPoint' ? asked.phase : undefined}
        onOptionSelected={road.chooseStartingPoint}
        onHidePhaseSelector={() => asked?.step === 'startingPoint' && road.close()}
      />
      {asked?.step === 'startDate' && (
        <ProgramDaySelector
          enabledWeekChange={false}
          isLoading={road.isSaving}
          onJoinClick={road.chooseStartDate}
          onCloseClick={road.close}
        />
      )}
      {road.disclaimer && <ProgramDisclaimer {...road.disclaimer} onCloseClick={road.close} />}
    </>
  );

  return (
    <Screen
      navigation={navigation}
      testID="onboardingProgramOverview"
      bar={<NavBar navigation={navigation} canGoBack hideBackText circleBack transparent />}
      scroll
      foot={
        <FootButton
          testID="setFirstProgramBtn"
          label={isChoosingFirst ? GuideText.SET_AS_FIRST_WORKOUT : GuideText.CHOOSE_GUIDE_BTN}
          busy={road.isBusy}
          // What a program asks depends on its phases.
          disabled={phases.length === 0}
          onPress={isChoosingFirst ? road.setFirstWorkout : road.begin}
        />
      }
      over={questions}
      style={styles.page}
    >
      <ProgramIntroduction navigation={navigation} program={program}>
        {!isFetching && workouts.length === 0 ? (
          <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={reload} />
        ) : (
          <ProgramWorkoutsPreview
            workouts={workouts}
            isFetching={isFetching}
            groupLimit={isChoosingFirst ? undefined : 2}
            allowPhaseSelection={isChoosingFirst}
            selectedWorkoutId={choices.firstWorkout}
            setSelectedWorkoutId={road.chooseFirstWorkout}
          />
        )}
      </ProgramIntroduction>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.M, padding: SPACING.Xs },
});
