import { createContext } from 'react';

export type WorkoutFilter = {
  key: string;
  name: string;
  options: string[];
  /** "checkbox" lets the member choose several options. */
  type: string;
};

/** The chosen options by the key of their filter. */
export type SelectedFilterGroups = Record<string, string[]>;

export type WorkoutFilterState = {
  workoutFilters: WorkoutFilter[];
  setWorkoutFilters: (filters: WorkoutFilter[]) => void;
  /** How many workouts match; missing until they are counted. */
  filteredWorkoutsCount?: number;
  setFilteredWorkoutsCount: (count: number | undefined) => void;
  selectedFilterGroups: SelectedFilterGroups;
  setSelectedFilterGroups: (selected: SelectedFilterGroups) => void;
};

const nothing = () => {};

export const WorkoutFilterContext = createContext<WorkoutFilterState>({
  workoutFilters: [],
  setWorkoutFilters: nothing,
  setFilteredWorkoutsCount: nothing,
  selectedFilterGroups: {},
  setSelectedFilterGroups: nothing,
});
