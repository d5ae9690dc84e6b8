/*
 * Describes the video screen to the navigation; its code is imported on demand.
 */
import { webAddress } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { FullScreenVideoParams } from './FullScreenVideo';

export interface VideoParamList {
  FullScreenVideo: FullScreenVideoParams;
}

export const videoScreens: ScreensOf<VideoParamList> = {
  FullScreenVideo: {
    screen: async () => (await import('./FullScreenVideo')).FullScreenVideo,
    record: 'uri',
    gestureEnabled: false,
    byLink: { uri: webAddress },
    // Only an on-demand workout that is not over counts as busy; other videos do not.
    isBusy: ({ onDemandWorkout, isOver }) => !!onDemandWorkout && !isOver,
    orientation: ({ orientation }) => orientation,
  },
};
