import { workoutTypeDisplayNames } from '@/constants/workoutTypes';
import { groupInOrder, present, uniqBy } from '@/helpers/lists';
import { feUnitTypeFormat } from '@/helpers/units';
import { getAliasedSectionHeader } from '@/helpers/workoutTypes';
import type { Workout } from '@/workout/types';

/** More than she looks through. */
const MOST = 200;

export type FoundSection = { title: string; data: Workout[] };

const distinct = (workouts: readonly Workout[]) => uniqBy(workouts, ({ id }) => id);
const toPlan = (workout: Workout) =>
  workout.children?.length ? present(workout.children) : workout;
const sectionsBy = (workouts: readonly Workout[], titleOf: (workout: Workout) => string) =>
  [...groupInOrder(workouts, titleOf)].map(([title, data]) => ({
    title: getAliasedSectionHeader(title),
    data,
  }));

/**
 * What can be planned, under its headings. A group gives its workouts: within the type that she has chosen as a section
 * of their own, else among the others.
 */
export function foundSections(
  found: readonly Workout[],
  type?: keyof typeof workoutTypeDisplayNames | null,
): FoundSection[] {
  const workouts = distinct(found.slice(0, MOST));
  const hasGroups = workouts.some(({ children }) => children?.length);
  if (type && hasGroups) {
    const rest = workoutTypeDisplayNames[type];
    return sectionsBy(workouts, ({ name, children }) => (children?.length && name) || rest).map(
      ({ title, data }) => ({
        title,
        data: distinct(data.flatMap(toPlan)),
      }),
    );
  }
  return sectionsBy(
    distinct(workouts.flatMap(toPlan)),
    ({ workout_colour }) => feUnitTypeFormat(workout_colour) || 'Other',
  );
}
