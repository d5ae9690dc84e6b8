/** How far an exercise's row opens to show its buttons. */
export const getExerciseListItemSliderOffset = (
  showsFirst: boolean,
  showsSecond: boolean,
  buttonWidth: number,
) => (Number(showsFirst) + Number(showsSecond)) * -buttonWidth;

export const getOffsetToCenterUpNextWorkoutCard = (scale: number, size: number) =>
  (size - 25) * scale;
