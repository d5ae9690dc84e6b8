import { differenceBy, uniqBy } from '@/helpers/lists';
import type { Exercise } from '@/workout/types';

type Named = { name: string };
const nameOf = ({ name }: Named) => name;
const named = (muscles: (Named | null | undefined)[]) =>
  uniqBy(muscles.filter((muscle) => !!muscle?.name) as Named[], nameOf);

/** What the exercises of a workout ask for, each thing and each muscle once. */
export function workoutNeeds(exercises: readonly Exercise[]) {
  const primary = named(exercises.flatMap(({ primary_muscles }) => primary_muscles ?? []));
  const secondary = named(exercises.flatMap(({ secondary_muscles }) => secondary_muscles ?? []));
  return {
    equipment: uniqBy(
      exercises.flatMap(({ equipment_needed }) => equipment_needed ?? []),
      nameOf,
    ),
    primaryMuscles: primary.map(nameOf),
    secondaryMuscles: differenceBy(secondary, primary, nameOf).map(nameOf),
  };
}
