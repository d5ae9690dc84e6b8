import { type RefObject, useState } from 'react';
import {
  ChoosePlanStartDate,
  type StartDateSheetHandle,
} from '@/components/popups/ChoosePlanStartDate';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { dayText } from '@/helpers/dates';
import { alert } from '@/platform/alert';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { findRunningPlans, registerToGuideChallenge } from '../api/guideChallenges';
import type { GuideChallenge } from '../types';
import { joinQuestions } from './joinQuestions';
import { type ActionItem, MultipleActionModal } from './MultipleActionModal';

type JoinChallengeProps = {
  /** Opens with it. */
  sheet: RefObject<StartDateSheetHandle | null>;
  navigation: Navigation;
  challenge: GuideChallenge;
  difficulty?: string | null;
  frequency?: string | null;
};

/** Asks for the day on which a challenge begins, and what becomes of her challenge and her program. */
export function JoinChallenge({
  sheet,
  navigation,
  challenge,
  difficulty,
  frequency,
}: JoinChallengeProps) {
  const dispatch = useAppDispatch();
  // They stay as they are while she answers, whatever her answers change.
  const [questions, setQuestions] = useState<ActionItem[]>([]);
  const [askedFor, setAskedFor] = useState<Date>();
  const [isSaving, setSaving] = useState(false);

  const join = async (date: Date, moveProgram: boolean) => {
    setSaving(true);
    const [error] = await dispatch(
      registerToGuideChallenge(challenge, moveProgram, dayText(date), difficulty, frequency),
    );
    setSaving(false);
    setAskedFor(undefined);
    sheet.current?.dismiss();
    if (error) alert(Errors.ERROR, Errors.JOIN_GUIDE_ERROR);
    else if (navigation.isFocused()) navigation.navigate(NavigationScreens.DASHBOARD);
  };

  const chooseDate = async (date: Date) => {
    setSaving(true);
    const running = await dispatch(findRunningPlans()).catch(() => null);
    setSaving(false);
    // She may have closed the sheet meanwhile, or gone elsewhere.
    if (!sheet.current?.isOpen() || !navigation.isFocused()) return;
    const toAsk = running && joinQuestions(running.hasChallenge, running.hasProgram);
    if (toAsk?.length === 0) return join(date, false);
    sheet.current?.dismiss();
    if (!toAsk) return alert(Errors.ERROR, Errors.JOIN_GUIDE_ERROR);
    setQuestions(toAsk);
    setAskedFor(date);
  };

  return (
    <>
      <ChoosePlanStartDate
        ref={sheet}
        theme="Guide Challenge Start Date"
        workoutColour={challenge.workout_colour}
        isSaving={isSaving}
        onStartDateSelected={chooseDate}
      />
      <MultipleActionModal
        isVisible={askedFor !== undefined}
        actionData={questions}
        actionInProgress={isSaving}
        onAllActionsCompleted={({ moveGuideWorkout = false }) =>
          askedFor && join(askedFor, moveGuideWorkout)
        }
        onCancel={() => setAskedFor(undefined)}
      />
    </>
  );
}
