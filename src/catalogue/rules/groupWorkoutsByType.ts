/*
 * Turns a flat list of workouts into titled, coloured sections, without repeats.
 */
import { GuideText } from '@/constants/texts';
import { getColorForType } from '@/design/workoutTypeColours';
import { groupInOrder, uniqBy } from '@/helpers/lists';
import { feUnitTypeFormat } from '@/helpers/units';

/** The catalogue's sections. Workouts of a program have no type and share a section. */
export const groupWorkoutsByType = <
  Workout extends { id: string | number; workout_colour?: string | null },
>(
  workouts?: readonly Workout[] | null,
) => {
  // For equal ids the first workout stays, and its type decides the section.
  const distinct = uniqBy(workouts ?? [], (workout) => workout.id);
  // An absent type becomes null, so undefined and null don't open two sections.
  return [...groupInOrder(distinct, (workout) => workout.workout_colour || null)].map(
    ([type, data]) => ({
      title: type === null ? GuideText.PROGRAM_WORKOUT : feUnitTypeFormat(type),
      data,
      workoutColor: getColorForType(type),
    }),
  );
};
