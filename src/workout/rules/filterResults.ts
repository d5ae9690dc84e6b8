import { ExploreWorkoutsText } from '@/constants/texts';

const { SHOW_ALL_WORKOUTS, SHOW_WORKOUTS } = ExploreWorkoutsText;

/** Undefined while nothing has been counted. */
type Count = number | null | undefined;

const isNumber = (count: Count): count is number => typeof count === 'number';

export function getShowWorkoutTextFilteredCount(isFiltered: boolean, count?: Count) {
  if (!isFiltered) return SHOW_ALL_WORKOUTS;
  return isNumber(count) ? `${count} - ${SHOW_WORKOUTS}` : SHOW_WORKOUTS;
}

export const shouldDisableShowFilteredWorkoutsBtn = (
  isFiltered: boolean,
  isFetching: boolean,
  count?: Count,
) => isFetching || (isFiltered && isNumber(count) && count < 1);

/** The button under the filters, which leads to the workouts that they leave. */
export function getFilterWorkoutsButtonProps(
  isFetching: boolean,
  selected: Record<string, readonly unknown[] | undefined>,
  count?: Count,
) {
  const isFiltered = Object.values(selected).some((values) => values?.length);
  return {
    disabled: shouldDisableShowFilteredWorkoutsBtn(isFiltered, isFetching, count),
    label: getShowWorkoutTextFilteredCount(isFiltered, count),
  };
}

/** "Showing 5 out of 10 workouts" */
export function getTextForTotalFilteredWorkoutsShown(total: Count, shown: number) {
  if (!isNumber(total)) return '';
  return `Showing ${shown} ${total ? `out of ${total} ` : ''}workout${total > 1 ? 's' : ''}`;
}
