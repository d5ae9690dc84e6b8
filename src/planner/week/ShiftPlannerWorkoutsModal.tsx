/*
 * Asks whether to shift her program and, after a yes, sends the shift, forgets the loaded weeks
 * and loads the shown one again. The dialog shows its progress and closes after the reload, also
 * when the shift has failed.
 */
import { useState } from 'react';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { Errors, PlannerText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { getUserGuide, shiftUserGuideForward } from '@/programs/api/userGuide';
import { isRefusal } from '@/services/api/isRefusal';
import { useAppDispatch } from '@/store/hooks';
import type { UserWorkout } from '@/workout/types';
import { loadPlannerWeek } from '../api/loadPlannerWeek';
import type { PlannerWeek } from '../api/plannerWeek';
import { forgetPlannerWeeks } from '../state/weeklyPlanner';

type ShiftPlannerWorkoutsModalProps = {
  week: PlannerWeek;
  /** The workout that she missed. Open while there is one. */
  entry: UserWorkout | undefined;
  onClose: () => void;
};

/** Offers to go on with her program where she stopped. */
export function ShiftPlannerWorkoutsModal({
  week,
  entry,
  onClose,
}: ShiftPlannerWorkoutsModalProps) {
  const dispatch = useAppDispatch();
  const [isSaving, setSaving] = useState(false);

  const shift = async () => {
    if (!entry) return;
    setSaving(true);
    // The error comes back as a value, so the steps below also run after a failure.
    const [error] = await dispatch(shiftUserGuideForward(entry.id));
    if (error) alert(Errors.ERROR, Errors.GENERIC);
    // Passed after success and after errors that are no refusal. After a refusal the loaded weeks
    // are kept.
    if (!isRefusal(error)) {
      // All that was still to come has moved, perhaps also without an answer.
      dispatch(forgetPlannerWeeks());
      dispatch(getUserGuide()).catch(() => {});
    }
    // Has to come after forgetPlannerWeeks, which would otherwise drop the week just loaded.
    await dispatch(loadPlannerWeek(week));
    setSaving(false);
    onClose();
  };

  return (
    <ActionConfirmModal
      isVisible={entry !== undefined}
      theme="Shift Planner Workouts"
      title={PlannerText.SHIFT_TITLE}
      description={PlannerText.SHIFT_DESCRIPTION}
      actionInProgress={isSaving}
      onConfirm={shift}
      onDecline={onClose}
    />
  );
}
