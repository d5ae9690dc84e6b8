import { record } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { CommunityCreateThreadParams } from './editor/CommunityCreateThread';
import type { CommunityParams } from './forum/CommunityScreen';
import type { CommunityThreadParams } from './thread/CommunityThreadDetail';

export interface CommunityParamList {
  Community: CommunityParams;
  CommunityThreadDetail: CommunityThreadParams;
  CommunityCreateThread: CommunityCreateThreadParams;
  NotificationCentre: undefined;
}

export const communityScreens: ScreensOf<CommunityParamList> = {
  Community: {
    screen: async () => (await import('./forum/CommunityScreen')).CommunityScreen,
    byLink: {},
  },
  CommunityThreadDetail: {
    screen: async () => (await import('./thread/CommunityThreadDetail')).CommunityThreadDetail,
    record: 'item',
    byLink: { item: record },
  },
  CommunityCreateThread: {
    screen: async () => (await import('./editor/CommunityCreateThread')).CommunityCreateThread,
    record: 'post',
    byLink: {},
  },
  NotificationCentre: {
    screen: async () => (await import('./notifications/NotificationCentre')).NotificationCentre,
    byLink: {},
  },
};
