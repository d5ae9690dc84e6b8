import type { UserWorkout } from '@/workout/types';
import type { CompetitionWorkoutEntry, CompetitionWorkoutGroup } from '../types';

/** A workout of a competition with what the planner knows of it. */
export const competitionRow = (userWorkout: UserWorkout): CompetitionWorkoutEntry => ({
  ...userWorkout.workout,
  completed: userWorkout.completed,
  is_competition_challenge_workout: userWorkout.is_competition_challenge_workout,
  competition_challenge_release_date: userWorkout.date,
  userWorkout,
});

/** Groups and their workouts stay in the order in which they come. */
export function groupCompetitionWorkouts(rows: CompetitionWorkoutEntry[]) {
  const groups: CompetitionWorkoutGroup[] = [];
  for (const row of rows) {
    const groupName = row.competition_challenge_workout_group?.name;
    const known = groups.find((group) => group.groupName === groupName);
    if (known) known.rowData.push(row);
    else groups.push({ id: groups.length + 1, groupName, rowData: [row] });
  }
  return groups;
}

/**
 * Which workout ends the competition, and how far its badge is filled: up to the place of the last workout that is
 * done. Optional ones don't count.
 */
export function competitionProgress(groups: CompetitionWorkoutGroup[]) {
  const counted = groups.flatMap(({ rowData }) => rowData).filter((row) => !row.is_optional);
  return {
    finalWorkoutId: counted.at(-1)?.id,
    fillStep: counted.findLastIndex(({ completed }) => completed) + 1,
  };
}

/** The part of a competition's badge animation that fills it so far. */
export const badgePart = (fillStep: number) => `Progress fill ${fillStep}`;
export const FULL_BADGE = badgePart(16);
