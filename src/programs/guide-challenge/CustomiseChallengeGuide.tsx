import { useState } from 'react';
import { Errors } from '@/constants/texts';
import { dayText } from '@/helpers/dates';
import { alert } from '@/platform/alert';
import { NavBar } from '@/shell/header/NavBar';
import {
  navigateToGuideChallengeWorkoutOverview,
  navigateToNotificationSetupScreen,
} from '@/shell/navigation/openers';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppDispatch } from '@/store/hooks';
import { findRunningPlans, registerToGuideChallenge } from '../api/guideChallenges';
import { CustomiseProgramForm } from '../customise/CustomiseProgramForm';
import { guideChallengeCustomisation } from '../rules/customisationData';
import type { CustomisedProgram } from '../rules/setUpSteps';
import { useGuideChallenges } from '../useGuideChallenges';

export type CustomiseChallengeGuideParams = {
  id: number;
  /** She has just signed up: she chooses a day too, and joins at once where nothing of hers would make way. */
  fromSignup?: boolean;
  explore?: boolean;
};

/** Lets her choose how hard and how often she trains in a challenge. */
export function CustomiseChallengeGuide({
  navigation,
  route,
}: ScreenProps<'CustomiseChallengeGuide'>) {
  const { id, fromSignup = false } = route.params;
  const dispatch = useAppDispatch();
  const { challenges, isLoading, reload } = useGuideChallenges();
  const [isJoining, setJoining] = useState(false);
  const challenge = challenges.find((one) => one.id === id);
  if (!challenge) {
    return (
      <UnloadedScreen
        navigation={navigation}
        failure={!isLoading}
        reload={reload}
        errorMsg={Errors.GUIDE_PHASE_GET_ERROR}
      />
    );
  }

  const preview = ({ difficulty, frequency }: CustomisedProgram) =>
    navigateToGuideChallengeWorkoutOverview(navigation, { fromSignup, id, difficulty, frequency });
  const join = async ({ difficulty, frequency, startDay }: CustomisedProgram) => {
    const start = startDay && dayText(startDay);
    const [error] = await dispatch(
      registerToGuideChallenge(challenge, false, start, difficulty, frequency),
    );
    if (error) alert(Errors.ERROR, Errors.JOIN_GUIDE_ERROR);
    else if (navigation.isFocused()) navigateToNotificationSetupScreen(navigation, { fromSignup });
  };
  const finalise = async (choice: CustomisedProgram) => {
    setJoining(true);
    const running = await dispatch(findRunningPlans()).catch(() => null);
    const isFree = running && !running.hasChallenge && !running.hasProgram;
    // A link opens this for any member. The overview asks what becomes of her challenge and her program.
    if (navigation.isFocused()) await (isFree ? join(choice) : preview(choice));
    setJoining(false);
  };

  return (
    <Screen
      navigation={navigation}
      bar={
        // In a circle the arrow shows on the picture and on the white page that scrolls up after it.
        <NavBar navigation={navigation} transparent canGoBack hideBackText circleBack />
      }
      underBar
    >
      <CustomiseProgramForm
        {...guideChallengeCustomisation(challenge, fromSignup)}
        actionInProgress={isJoining}
        onSetUserProgram={fromSignup ? finalise : preview}
      />
    </Screen>
  );
}
