import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { DashboardParams } from './useResumePrompt';

export interface DashboardParamList {
  Dashboard: DashboardParams | undefined;
}

export const dashboardScreens: ScreensOf<DashboardParamList> = {
  Dashboard: {
    screen: async () => (await import('./Dashboard')).Dashboard,
    byLink: {},
    isBusy: ({ isAsking }) => isAsking === true,
  },
};
