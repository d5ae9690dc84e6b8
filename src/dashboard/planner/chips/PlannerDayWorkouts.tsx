import { ButtonPlannerCompletedWorkout } from '@/design/legacy';
import { useAppSelector } from '@/store/hooks';
import {
  isCompetitionChallengePlanWorkout,
  shouldDisableChallengeInPlanner,
} from '@/workout/rules/planner';
import type { UserWorkout } from '@/workout/types';
import { CHIP_HEIGHT, PlannerChip } from './PlannerChip';
import { PlannerWorkoutLabel } from './PlannerWorkoutLabel';

type PlannerDayWorkoutsProps = {
  entries: readonly UserWorkout[];
  /** The last day of the week that she saw first, as 2025-03-01. */
  lastDay: string;
  onOpen: (entry: UserWorkout) => void;
  onMove: (entry: UserWorkout) => void;
};

/** The workouts of a day. */
export function PlannerDayWorkouts({ entries, lastDay, onOpen, onMove }: PlannerDayWorkoutsProps) {
  const openGroup = useAppSelector(({ weeklyPlanner }) => weeklyPlanner.unlockedChallengeWeek);
  const isLocked = (entry: UserWorkout) =>
    isCompetitionChallengePlanWorkout(entry) &&
    shouldDisableChallengeInPlanner(entry, { date: lastDay }, openGroup);

  return entries
    .filter(({ completed, hide_workout }) => completed || !hide_workout)
    .sort((one, other) => (one.order ?? 0) - (other.order ?? 0))
    .map((entry) => {
      const open = () => !isLocked(entry) && onOpen(entry);
      return entry.completed ? (
        <ButtonPlannerCompletedWorkout
          key={entry.id}
          userWorkout={entry}
          onPress={open}
          style={{ height: CHIP_HEIGHT }}
        >
          <PlannerWorkoutLabel item={entry} />
        </ButtonPlannerCompletedWorkout>
      ) : (
        <PlannerChip
          key={entry.id}
          entry={entry}
          onPress={open}
          onLongPress={() => onMove(entry)}
        />
      );
    });
}
