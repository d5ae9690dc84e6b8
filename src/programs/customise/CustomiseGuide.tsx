import { useEffect, useEffectEvent } from 'react';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { GuideText } from '@/constants/texts';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { trainerGuideCustomisation } from '../rules/customisationData';
import { userIsChangingPlan } from '../rules/customise';
import { guideChange } from '../rules/guideChange';
import type { CustomisedProgram, GuideOffer, SetUpMode } from '../rules/setUpSteps';
import { useUserGuide } from '../state/useUserGuide';
import type { Guide } from '../types';
import { CustomiseProgramForm } from './CustomiseProgramForm';

type CustomiseGuideProps = {
  guide: Guide;
  offer: GuideOffer;
  mode: SetUpMode;
  actionInProgress: boolean;
  onSetUserProgram: (choice: CustomisedProgram) => void;
  onCloseClick: () => void;
};

/** Lets her fit a program to herself. */
export function CustomiseGuide({
  guide,
  offer,
  mode,
  actionInProgress,
  onSetUserProgram,
  onCloseClick,
}: CustomiseGuideProps) {
  const userGuide = useUserGuide();
  const report = useEffectEvent(() =>
    Analytics.track(analyticsEvent.CUSTOMISE_PROGRAM_SCREEN_ACTIVE, guideChange(guide, userGuide)),
  );
  useEffect(() => report(), []);
  // Whoever replaces a program chooses the day on which the new one begins later, with its first workout.
  const changePlan = userIsChangingPlan(mode.fromSignup, mode.changePlan, userGuide);

  return (
    <BottomPopupModal
      title={GuideText.CUSTOMISE_PROGRAM}
      onClosePressed={onCloseClick}
      noContentMargins
      showShadow
    >
      <CustomiseProgramForm
        {...trainerGuideCustomisation(guide, offer, { ...mode, changePlan })}
        modalContent
        actionInProgress={actionInProgress}
        onSetUserProgram={onSetUserProgram}
      />
    </BottomPopupModal>
  );
}
