/*
 * Shows one video full screen with a close button and, for an on-demand workout, a cast button
 * laid over it. Playback events go to `video`, while presses and play changes go to
 * `useCloseButton`, whose fading layer holds both buttons, so they come and go together. While
 * casting, the video here is held paused, its own controls are off and its progress is not passed
 * on.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { CloseVideoButton } from '@/components/small/CloseVideoButton';
import { Errors } from '@/constants/texts';
import { PrimaryColour } from '@/design/theme';
import { emptyFunc } from '@/helpers/functions';
import { alert } from '@/platform/alert';
import { CastButton } from '@/platform/googleCast';
import { keepAwake } from '@/platform/keepAwake';
import { VideoPlayer } from '@/platform/VideoPlayer';
import type { VideoPlayerHandle } from '@/platform/VideoPlayerProps';
import type { FullScreenVideoParams } from './FullScreenVideo';
import { useCloseButton } from './useCloseButton';
import { useGoogleCast } from './useGoogleCast';
import type { VideoWorkout } from './useVideoWorkout';

export type VideoWorkoutPlayerProps = {
  params: FullScreenVideoParams;
  video: VideoWorkout;
  /**
   * The pause asked for from outside. Casting pauses the player here as well, so it runs only when
   * neither holds.
   */
  isPaused: boolean;
};

/** The player of Android phones: a video with the system's own buttons. */
export function LegacyVideoPlayer({ params, video, isPaused }: VideoWorkoutPlayerProps) {
  const { uri, controls = false, blackBackground, onDemandWorkout } = params;
  const player = useRef<VideoPlayerHandle>(null);
  // Shares the player's ref, so it has to come after `player` and before `hasControls`, which
  // needs its answer.
  const isCasting = useGoogleCast(params, video, player, isPaused);
  // On another device the video is steered by the cast button.
  const hasControls = controls && !isCasting;
  // With false the hook reports the button as shown at full opacity, so it stays for a video
  // without controls, and comes back at once when casting begins.
  const closeButton = useCloseButton(hasControls);
  // Runs once on mount. What `keepAwake` returns is taken by React as the cleanup for unmount.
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
          ref={player}
          uri={uri}
          controls={hasControls}
          paused={isPaused || isCasting}
          onLoad={video.onLoad}
          onProgress={isCasting ? undefined : video.onProgress}
          onPlayingChange={closeButton.onPlayingChange}
          onEnd={video.end}
          onError={() => alert(Errors.ERROR, Errors.GENERIC)}
          style={styles.video}
        />
      </Pressable>
      {/* Among animated styles a browser would ignore `pointerEvents`. */}
      <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, closeButton.fading]}>
        <CloseVideoButton
          isLight={blackBackground}
          disabled={!closeButton.isShown}
          onPress={video.leave}
        />
        {onDemandWorkout && CastButton && (
          <View style={[styles.cast, !closeButton.isShown && styles.asleep]}>
            <CastButton tintColor={PrimaryColour.White} style={styles.castIcon} />
          </View>
        )}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  video: { flex: 1 },
  // Below the close button, and left of it.
  cast: { position: 'absolute', top: 70, right: 40 },
  asleep: { pointerEvents: 'none' },
  castIcon: { width: 24, height: 24 },
});
