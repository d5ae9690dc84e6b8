import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import { later, type ToCome } from '@/shell/screen/PlaceholderScreen';

export interface CommunityParamList {
  Community: ToCome;
  CommunityThreadDetail: ToCome;
  CommunityCreateThread: ToCome;
  NotificationCentre: ToCome;
}

export const communityScreens: ScreensOf<CommunityParamList> = {
  Community: { screen: later, byLink: {} },
  CommunityThreadDetail: { screen: later },
  CommunityCreateThread: { screen: later },
  NotificationCentre: { screen: later },
};
