import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { FootButton } from '@/components/small/FootButton';
import { NavigationScreens } from '@/constants/routes';
import { Errors, GuideText } from '@/constants/texts';
import { SPACING } from '@/design/theme';
import { getTrainerFullName } from '@/helpers/trainers';
import { Analytics, type EventProps } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { CustomiseGuide } from '../customise/CustomiseGuide';
import { ProgramDisclaimer } from '../disclaimer/ProgramDisclaimer';
import { useUserGuide } from '../state/useUserGuide';
import type { Guide, GuideReference, Trainer } from '../types';
import { useOpenedGuide } from '../useOpenedGuide';
import { OptionalPhaseBottomSheet } from './OptionalPhaseBottomSheet';
import { ProgramIntroduction } from './ProgramIntroduction';
import { useProgramSetUp } from './useProgramSetUp';

export type ChooseProgramParams = {
  guide: GuideReference;
  /** Whose card has led here. */
  selectedTrainer?: Pick<Trainer, 'first_name' | 'last_name'> | null;
  /** She looks around. */
  explore?: boolean;
  /** She wants another program in the place of hers. */
  changePlan?: boolean;
  fromSignup?: boolean;
};

type ChooseProgramProps = ScreenProps<'ChooseProgram' | 'CustomiseGuide'>;

/** The page of a program, and the way from there into her planner. As `CustomiseGuide` it begins with the first question. */
export function ChooseProgram({ navigation, route }: ChooseProgramProps) {
  const { guide, ...loading } = useOpenedGuide(route.params.guide);
  return guide ? (
    <ProgramPage navigation={navigation} route={route} guide={guide} />
  ) : (
    <UnloadedScreen navigation={navigation} errorMsg={Errors.GUIDE_PHASE_GET_ERROR} {...loading} />
  );
}

function ProgramPage({ navigation, route, guide }: ChooseProgramProps & { guide: Guide }) {
  const { name, params } = route;
  const { explore, selectedTrainer } = params;
  const userGuide = useUserGuide();
  const setUp = useProgramSetUp(navigation, guide, params);

  const track = (event: string, props: EventProps) =>
    Analytics.track(event, {
      ...(userGuide && {
        [analyticsProps.CURRENT_TRAINER_NAME]: getTrainerFullName(userGuide.guide.trainer),
      }),
      ...props,
    });
  const begin = () => {
    track(analyticsEvent.PLAN_SELECTED, {
      [analyticsProps.PROSPECTIVE_TRAINER_NAME]: getTrainerFullName(guide.trainer),
      [analyticsProps.PROSPECTIVE_GUIDE_NAME]: guide.name,
    });
    setUp.begin();
  };
  const onOpen = useEffectEvent(() => {
    track(analyticsEvent.CHOOSE_PROGRAM_SCREEN_ACTIVE, {
      [analyticsProps.PROSPECTIVE_TRAINER_NAME]: getTrainerFullName(selectedTrainer),
    });
    if (name === NavigationScreens.CUSTOMISE_PROGRAM) begin();
  });
  useEffect(() => onOpen(), []);

  const { asked } = setUp;
  const questions = (
    <>
      <OptionalPhaseBottomSheet
        theme="Choose Program Optional Phase"
        exploreMode={explore}
        phase={asked?.optionalPhase}
        onOptionSelected={setUp.onStartingPoint}
        onHidePhaseSelector={setUp.close}
      />
      {asked && !asked.optionalPhase && (
        <CustomiseGuide
          guide={guide}
          offer={asked.offer}
          mode={params}
          actionInProgress={setUp.isBusy}
          onSetUserProgram={setUp.onCustomised}
          onCloseClick={setUp.close}
        />
      )}
      {setUp.disclaimer && <ProgramDisclaimer {...setUp.disclaimer} onCloseClick={setUp.close} />}
    </>
  );

  return (
    <Screen
      navigation={navigation}
      testID="chooseProgramScreen"
      bar={<NavBar navigation={navigation} canGoBack hideBackText circleBack transparent />}
      scroll
      foot={
        <FootButton
          testID="chooseProgramBtn"
          label={explore ? GuideText.VIEW_GUIDE_BTN : GuideText.CHOOSE_GUIDE_BTN}
          busy={setUp.isBusy}
          onPress={begin}
        />
      }
      over={questions}
      style={styles.page}
    >
      <ProgramIntroduction navigation={navigation} program={{ id: guide.id, data: guide }} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.M, padding: SPACING.Xs },
});
