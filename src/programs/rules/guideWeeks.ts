import { groupInOrder } from '@/helpers/lists';
import type { GuideWeek, GuideWorkout } from '../types';

/** A week of a program, with its workouts. */
export type WeekWithWorkouts = GuideWeek & { children: GuideWorkout[] };

/** A program's workouts by week: phase after phase as they come, each with its weeks in their order. */
export function weeksOfWorkouts(workouts: readonly GuideWorkout[]): WeekWithWorkouts[] {
  const weeks = [...groupInOrder(workouts, ({ parent }) => parent.id).values()].flatMap(
    (children) => (children[0] ? [{ ...children[0].parent, children }] : []),
  );
  return [...groupInOrder(weeks, ({ phaseId }) => phaseId).values()].flatMap((phase) =>
    phase.sort((one, other) => one.order - other.order),
  );
}
