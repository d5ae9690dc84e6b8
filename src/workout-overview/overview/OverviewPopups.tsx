import { ChoosePlanStartDate } from '@/components/popups/ChoosePlanStartDate';
import { useLastShown } from '@/components/popups/useLastShown';
import { LoadingModal } from '@/components/small/LoadingModal';
import { ButtonText, OverviewText } from '@/constants/texts';
import { QuitWorkoutModal } from '@/player/QuitWorkoutModal';
import { ProgramDisclaimer } from '@/programs/disclaimer/ProgramDisclaimer';
import { InfoModal } from './InfoModal';
import { MusclesModal } from './MusclesModal';
import type { Overview } from './useOverview';
import { WeightTrackerSheet } from './WeightTrackerSheet';
import { WorkoutSubActions } from './WorkoutSubActions';

/** What an overview asks and explains, over all else. */
export function OverviewPopups({
  params: { offline, userWorkout },
  overview: { workout },
  completion,
  layer,
  begin,
  end,
  muscles,
  exerciseActions: { openedHistory },
  planned,
  copy,
  explained,
  closeExplanation,
}: Overview) {
  const { actions, days } = planned;
  const { question } = end;
  const explanation = useLastShown(explained);
  return (
    <>
      <WorkoutSubActions
        ref={actions}
        workout={workout}
        offline={offline}
        weekName={userWorkout?.parent_workout_name}
        workoutCompleted={completion.isDone}
        onCompleteWorkout={planned.chooseDay}
        onRestartWorkout={planned.askToRestart}
        onClose={planned.hideActions}
      />
      <ChoosePlanStartDate
        ref={days}
        theme={ButtonText.MARK_WORKOUT_COMPLETE}
        title={OverviewText.CHOOSE_DAY}
        isDateSelector
        initDate={userWorkout?.date}
        noFutureWeek
        isSaving={planned.isBusy}
        onStartDateSelected={planned.markComplete}
      />
      {openedHistory && <WeightTrackerSheet opened={openedHistory} offline={offline} />}
      <QuitWorkoutModal
        ref={question}
        quit={end.quit}
        stay={end.stay}
        returnToWorkout={layer.place !== 'hidden'}
      />
      <InfoModal
        isVisible={!!explained}
        modalTitle={explanation?.title}
        modalText={explanation?.text}
        cancelText={ButtonText.BACK}
        onCancel={closeExplanation}
      />
      <MusclesModal {...muscles.modal} />
      <LoadingModal isVisible={copy.isSaving} text={OverviewText.SAVING} />
      {begin.disclaimer && <ProgramDisclaimer {...begin.disclaimer} />}
    </>
  );
}
