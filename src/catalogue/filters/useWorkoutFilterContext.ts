/*
 * Loads the filters, records what is chosen and keeps the count of matching workouts up to date.
 * Filters, choice and count live in the shared context, while the loading flags and the guards
 * against late answers belong to the component that calls this.
 */
import { use, useRef, useState } from 'react';
import { present } from '@/helpers/lists';
import { WorkoutFilterContext } from '@/shell/contexts/WorkoutFilterContext';
import { fetchAllWorkoutFilters, getFilteredWorkoutCount } from '../api/workoutFilters';

/** The filters, what is chosen of them, and how many workouts that leaves. */
export function useWorkoutFilterContext() {
  const {
    workoutFilters,
    setWorkoutFilters,
    selectedFilterGroups,
    setSelectedFilterGroups,
    filteredWorkoutsCount,
    setFilteredWorkoutsCount,
  } = use(WorkoutFilterContext);
  // Starts as true so that the first render, before the effect has asked for anything, shows
  // loading and not an error.
  const [fetchingFilterData, setFetchingFilterData] = useState(true);
  const [isCounting, setCounting] = useState(false);
  // A count that comes for an earlier choice is dropped.
  const choices = useRef(0);
  const isOpen = useRef(false);

  async function checkToFetchFiltersOnLoad() {
    isOpen.current = true;
    if (!workoutFilters.length) {
      setFetchingFilterData(true);
      const [, response] = await fetchAllWorkoutFilters();
      // The screen was left during the request. Storing the answer now would refill the context
      // that forgetFilters has just emptied.
      if (!isOpen.current) return;
      const filters = present(response?.data.Settings?.appFilters).map((filter) => ({
        ...filter,
        options: present(filter.options),
      }));
      // A filter without options would be a heading with nothing to press.
      setWorkoutFilters(filters.filter(({ options }) => options.length));
    }
    setFetchingFilterData(false);
  }

  async function onFilterSelectedCallback(key: string, options: string[]) {
    // The other filters keep their choice. A filter whose last option is taken away stays in the
    // selection with an empty list.
    const selection = { ...selectedFilterGroups, [key]: options };
    const choice = ++choices.current;
    setSelectedFilterGroups(selection);
    setCounting(true);
    const [, response] = await getFilteredWorkoutCount(selection);
    // If choice 1 is answered after choice 2 was made, 1 differs from 2 and the answer is dropped.
    // The counting flag stays on, since the count for choice 2 clears it.
    if (choice !== choices.current) return;
    // A failed request has no count and leaves undefined, so the number of an earlier choice
    // doesn't linger.
    setFilteredWorkoutsCount(response?.data?.count);
    setCounting(false);
  }

  function clearFilters() {
    // Makes a count still under way outdated. As that one will then no longer switch the flag off,
    // it is done here.
    choices.current++;
    setCounting(false);
    setFilteredWorkoutsCount(undefined);
    setSelectedFilterGroups({});
  }

  return {
    workoutFilters,
    fetchingFilterData,
    checkToFetchFiltersOnLoad,
    selectedFilterGroups,
    onFilterSelectedCallback,
    fetchingWorkoutsForSelectedFilters: isCounting,
    filteredWorkoutsCount,
    setFilteredWorkoutsCount,
    clearFilters,
    /** As before the first opening: each one loads the filters again. */
    forgetFilters() {
      isOpen.current = false;
      clearFilters();
      setWorkoutFilters([]);
    },
  };
}
