/*
 * Turns the entries of a day into chips, sorted by their order. A completed workout becomes a
 * button that can be neither dragged nor moved; the others can be dragged on iOS and elsewhere
 * open the move sheet on a long press. A locked challenge workout is still drawn, but pressing it
 * does nothing.
 */
import { isIos } from '@/constants/appConstants';
import { ButtonPlannerCompletedWorkout } from '@/design/legacy';
import { useAppSelector } from '@/store/hooks';
import {
  isCompetitionChallengePlanWorkout,
  shouldDisableChallengeInPlanner,
} from '@/workout/rules/planner';
import type { UserWorkout } from '@/workout/types';
import { DraggablePlannerWorkout } from './DraggablePlannerWorkout';
import { CHIP_HEIGHT, PlannerChip } from './PlannerChip';
import { PlannerWorkoutLabel } from './PlannerWorkoutLabel';
import type { ChipDrag } from './useChipDrag';

/**
 * The entry is left out because the map below adds it for each chip; the rest of ChipDrag is the
 * same for the whole day.
 */
export type PlannerDayWorkoutsProps = Omit<ChipDrag, 'entry'> & {
  entries: readonly UserWorkout[];
  /** The last day of the week that she saw first, as 2025-03-01. */
  lastDay: string;
  onOpen: (entry: UserWorkout) => void;
  onMove: (entry: UserWorkout) => void;
};

/** The workouts of a day. */
export function PlannerDayWorkouts({
  entries,
  lastDay,
  onOpen,
  onMove,
  ...drag
}: PlannerDayWorkoutsProps) {
  const openGroup = useAppSelector(({ weeklyPlanner }) => weeklyPlanner.unlockedChallengeWeek);
  const isLocked = (entry: UserWorkout) =>
    isCompetitionChallengePlanWorkout(entry) &&
    shouldDisableChallengeInPlanner(entry, { date: lastDay }, openGroup);

  // Sorts a copy, since sort would reorder the caller's list in place. A missing order counts as
  // 0, so 2, none, 1 becomes none, 1, 2; equal ones keep their sequence.
  return [...entries]
    .sort((one, other) => (one.order ?? 0) - (other.order ?? 0))
    .map((entry) => {
      const { id } = entry;
      const open = () => !isLocked(entry) && onOpen(entry);
      if (entry.completed) {
        return (
          <ButtonPlannerCompletedWorkout
            key={id}
            userWorkout={entry}
            onPress={open}
            style={{ height: CHIP_HEIGHT }}
          >
            <PlannerWorkoutLabel item={entry} />
          </ButtonPlannerCompletedWorkout>
        );
      }
      return isIos ? (
        <DraggablePlannerWorkout key={id} {...drag} entry={entry} onPress={open} />
      ) : (
        <PlannerChip key={id} entry={entry} onPress={open} onLongPress={() => onMove(entry)} />
      );
    });
}
