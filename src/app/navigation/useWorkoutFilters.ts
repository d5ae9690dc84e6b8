import { useState } from 'react';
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
  return {
    workoutFilters,
    setWorkoutFilters,
    filteredWorkoutsCount,
    setFilteredWorkoutsCount,
    selectedFilterGroups,
    setSelectedFilterGroups,
  };
}
