import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { CloseVideoButton } from '@/components/small/CloseVideoButton';
import { useHardwareBack } from '@/components/small/useHardwareBack';
import { Errors } from '@/constants/texts';
import { emptyFunc } from '@/helpers/functions';
import { alert } from '@/platform/alert';
import { keepAwake } from '@/platform/keepAwake';
import { VideoPlayer } from '@/platform/VideoPlayer';
import type { FullScreenVideoParams } from './FullScreenVideo';
import { useCloseButton } from './useCloseButton';
import type { VideoWorkout } from './useVideoWorkout';

export type VideoWorkoutPlayerProps = {
  params: FullScreenVideoParams;
  video: VideoWorkout;
  isPaused: boolean;
};

/** The player of Android phones: a video with the system's own buttons. */
export function LegacyVideoPlayer({ params, video, isPaused }: VideoWorkoutPlayerProps) {
  const { uri, controls = false, blackBackground } = params;
  const closeButton = useCloseButton(controls);
  useEffect(keepAwake, []);
  useHardwareBack(video.leave);

  return (
    <>
      {/* Without `onPress` a browser tells nothing of a short click. */}
      <Pressable
        tabIndex={-1}
        onPressIn={closeButton.onVideoPressed}
        onPress={emptyFunc}
        style={styles.video}
      >
        <VideoPlayer
          uri={uri}
          controls={controls}
          paused={isPaused}
          onLoad={video.onLoad}
          onProgress={video.onProgress}
          onPlayingChange={closeButton.onPlayingChange}
          onEnd={video.end}
          onError={() => alert(Errors.ERROR, Errors.GENERIC)}
          style={styles.video}
        />
      </Pressable>
      <Animated.View style={[styles.over, closeButton.fading]}>
        <CloseVideoButton
          isLight={blackBackground}
          disabled={!closeButton.isShown}
          onPress={video.leave}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  video: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
