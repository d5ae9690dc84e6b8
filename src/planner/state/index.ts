/*
 * Puts the planner's reducer under `weeklyPlanner`, the key that selectors read.
 */
import { weeklyPlannerReducer } from './weeklyPlanner';

export const plannerSlices = {
  weeklyPlanner: weeklyPlannerReducer,
};
