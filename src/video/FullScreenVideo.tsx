import { useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { WorkoutsText } from '@/constants/texts';
import { isAndroid } from '@/platform/os';
import { GroupCompleteOverlay } from '@/player/overlays/GroupCompleteOverlay';
import type { EventProps } from '@/services/analytics/Analytics';
import type { HandedOver } from '@/shell/navigation/handOver';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { WorkoutCompletionFlow } from '@/workout/enums';
import type { LiveWorkout, UserWorkout, Workout } from '@/workout/types';
import { LegacyVideoPlayer } from './LegacyVideoPlayer';
import { OnDemandVideoPlayer } from './OnDemandVideoPlayer';
import { useVideoWorkout } from './useVideoWorkout';

export type TrackEvent = (event: string, props?: EventProps) => void;

export type FullScreenVideoParams = {
  /** With music, where there are two versions. */
  uri: string;
  withoutMusicUri?: string | null;
  /** Turns an Android phone on its side. An iPhone lies as she holds it. */
  fullscreen?: boolean;
  blackBackground?: boolean;
  /** The video has buttons of its own, and the close button comes and goes with them. */
  controls?: boolean;
  /** The workout that she does by it, and its planner entry. Without one it is just a video. */
  onDemandWorkout?: LiveWorkout | Workout;
  userWorkout?: UserWorkout | null;
  /** These tell product analytics and customer data, with the facts of the workout. */
  trackWorkoutEvents?: HandedOver<TrackEvent>;
  trackFullScreenVideoEvents?: HandedOver<TrackEvent>;
  routeOrigin?: string;
  /** Written by the screen itself. */
  orientation?: 'landscape' | 'default';
  isOver?: boolean;
};

/** Plays a video over the whole screen. With a workout, that is the whole workout. */
export function FullScreenVideo({ navigation, route: { params } }: ScreenProps<'FullScreenVideo'>) {
  const isOnTop = useScreenFocus();
  const video = useVideoWorkout(navigation, params);
  const isPlaying = video.stage === 'playing';
  const turned = isPlaying ? lying(params) : undefined;
  const isTurned = params.orientation === turned;

  // The phone turns once the screen is there.
  useEffect(() => {
    if (isTurned) return;
    const turn = () => navigation.setParams({ orientation: turned });
    const timer = setTimeout(turn, turned ? 500 : 0);
    return () => clearTimeout(timer);
  }, [navigation, turned, isTurned]);

  // Links wait for the end of a workout, and for the screen that follows it.
  const isLeft = video.stage === 'over' && !isOnTop;
  useEffect(() => {
    if (isLeft) navigation.setParams({ isOver: true });
  }, [navigation, isLeft]);

  const Player = isAndroid ? LegacyVideoPlayer : OnDemandVideoPlayer;
  return (
    <View testID="fullScreenVideoScreen" style={styles.screen}>
      {isOnTop && <StatusBar hidden />}
      <Player params={params} video={video} isPaused={!isOnTop || !isPlaying} />
      <GroupCompleteOverlay
        isVisible={video.isCelebrated}
        overlayGroupTitle={WorkoutsText.WORKOUT_COMPLETE}
        completionFlow={WorkoutCompletionFlow.COMPETITION_CHALLENGE}
        onOverlayAnimationCompleted={video.returnToChallenge}
      />
    </View>
  );
}

/** How the phone may lie while the video plays. */
function lying({ fullscreen }: FullScreenVideoParams) {
  if (!isAndroid) return 'default';
  return fullscreen ? 'landscape' : undefined;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'black' } });
