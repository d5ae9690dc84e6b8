import { useAppSelector } from '@/store/hooks';

/** All of the member's planner. What shows a part of it selects that part, and redraws less. */
export const useWeeklyPlanner = () => useAppSelector((state) => state.weeklyPlanner);
