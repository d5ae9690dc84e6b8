/*
 * Registers the planner's screen, whose module is imported when `screen` is called; a link may
 * carry a date, read by `day`.
 */
import { day } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { PlannerParams } from './week/PlannerScreen';

export interface PlannerParamList {
  Planner: PlannerParams;
}

export const plannerScreens: ScreensOf<PlannerParamList> = {
  Planner: {
    screen: async () => (await import('./week/PlannerScreen')).PlannerScreen,
    byLink: { date: { optional: day } },
  },
};
