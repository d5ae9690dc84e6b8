import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import { later, type ToCome } from '@/shell/screen/PlaceholderScreen';
import type { CommunityParams } from './forum/CommunityScreen';

export interface CommunityParamList {
  Community: CommunityParams;
  CommunityThreadDetail: ToCome;
  CommunityCreateThread: ToCome;
  NotificationCentre: undefined;
}

export const communityScreens: ScreensOf<CommunityParamList> = {
  Community: {
    screen: async () => (await import('./forum/CommunityScreen')).CommunityScreen,
    byLink: {},
  },
  CommunityThreadDetail: { screen: later },
  CommunityCreateThread: { screen: later },
  NotificationCentre: {
    screen: async () => (await import('./notifications/NotificationCentre')).NotificationCentre,
    byLink: {},
  },
};
