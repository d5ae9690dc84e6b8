import { useEffect, useState } from 'react';
import { tokenStore } from '@/services/api/tokenStore';
import type {
  SelectedFilterGroups,
  WorkoutFilter,
  WorkoutFilterState,
} from '@/shell/contexts/WorkoutFilterContext';

/** Holds what the filter screens of the catalogue share. */
export function useWorkoutFilters(): WorkoutFilterState {
  const [workoutFilters, setWorkoutFilters] = useState<WorkoutFilter[]>([]);
  const [filteredWorkoutsCount, setFilteredWorkoutsCount] = useState<number>();
  const [selectedFilterGroups, setSelectedFilterGroups] = useState<SelectedFilterGroups>({});

  // Whoever signs in next has chosen none.
  useEffect(
    () =>
      tokenStore.onSessionEnd(() => {
        setWorkoutFilters([]);
        setFilteredWorkoutsCount(undefined);
        setSelectedFilterGroups({});
      }),
    [],
  );

  return {
    workoutFilters,
    setWorkoutFilters,
    filteredWorkoutsCount,
    setFilteredWorkoutsCount,
    selectedFilterGroups,
    setSelectedFilterGroups,
  };
}
