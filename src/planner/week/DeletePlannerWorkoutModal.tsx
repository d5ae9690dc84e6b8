/*
 * Asks whether a planned workout should go, with a text for a competition's challenge or for a
 * guide, and passes the answer to the callbacks of the question.
 */
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { useLastShown } from '@/components/popups/useLastShown';
import { PlannerText } from '@/constants/texts';
import { isCompetitionChallengePlanWorkout } from '@/workout/rules/planner';
import type { DeleteQuestion } from './overlay';

type DeletePlannerWorkoutModalProps = {
  /** Open while there is one. */
  question: DeleteQuestion | undefined;
  onClose: () => void;
};

export function DeletePlannerWorkoutModal({ question, onClose }: DeletePlannerWorkoutModalProps) {
  // `question` is undefined once closed, so the entry for the texts comes through `useLastShown`.
  const entry = useLastShown(question)?.entry;
  const kind = isCompetitionChallengePlanWorkout(entry) ? 'challenge' : 'guide';
  // The answer's callback runs before `onClose`; without a question only `onClose` runs.
  const answer = (act?: () => void) => () => {
    act?.();
    onClose();
  };

  return (
    <ActionConfirmModal
      isVisible={question !== undefined}
      theme="Delete Planner Workout"
      title={PlannerText.deleteTitle(kind)}
      description={PlannerText.deleteDescription(kind)}
      onConfirm={answer(question?.onYes)}
      onDecline={answer(question?.onNo)}
    />
  );
}
