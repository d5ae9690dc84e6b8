import { createReducer } from '@reduxjs/toolkit';

export type WeeklyPlanner = {
  /** By "<first day>#<last day>". */
  weeks: Record<string, object[]>;
  weekDates: Record<string, { startDate: string; endDate: string }>;
  trashMode: boolean;
  closeEnoughToTrash: boolean;
  didTrash: boolean;
  unlockedChallengeWeek?: string;
  workoutsForToday: object[] | null;
  isLoading: boolean;
  currentWeek: string | null;
};

const initialState: WeeklyPlanner = {
  weeks: {},
  weekDates: {},
  trashMode: false,
  closeEnoughToTrash: false,
  didTrash: false,
  workoutsForToday: null,
  isLoading: false,
  currentWeek: null,
};

export const weeklyPlannerReducer = createReducer(initialState, () => {});
