/*
 * Fetches what surrounds the video and ties the player's events to the workout and to analytics.
 * The view is mounted only once the metadata is there; the Apple Music token comes on its own and
 * may still be null then. A spinner covers the screen until the player is ready, and before the
 * metadata arrives a close button of this component gives the way out. Errors end in an alert and
 * in leaving, except for a missing token.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseVideoButton } from '@/components/small/CloseVideoButton';
import { Errors, VideoText } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { PrimaryColour } from '@/design/theme';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import { MPARTICLE_EVENT } from '@/services/customerData/names';
import type { VideoWorkoutPlayerProps } from './LegacyVideoPlayer';
import { OnDemandVideoPlayerView } from './OnDemandVideoPlayerView';
import { ErrorCodes, ErrorMessages } from './playerErrors';
import {
  fetchAppleMusicToken,
  getVideoWorkoutMetadata,
  type VideoWorkoutMetadata,
} from './videoMetadata';

const labels = { changeMusicSource: VideoText.CHANGE_MUSIC_SOURCE };

/** The player of iPhones: it knows the parts of a class, and lets her choose the music. */
export function OnDemandVideoPlayer({ params, video, isPaused }: VideoWorkoutPlayerProps) {
  // Null rather than undefined, as `VideoConfig` wants it. Without this second address the choice
  // of music is not offered.
  const { uri, withoutMusicUri = null, onDemandWorkout } = params;
  // With no workout the id stays undefined, and the metadata is asked for all the same.
  const metadata = useVideoWorkoutMetadata(onDemandWorkout && String(onDemandWorkout.id));
  const appleMusicToken = useAppleMusicToken();
  // Goes back to false whenever the player reports loading, so the spinner can return in the
  // middle of a class.
  const [isReady, setReady] = useState(false);

  // Called while rendering, it returns the handler for the press. Each press is told twice: to
  // analytics by event, and to the workout by type if it tracks at all.
  const tellControl = (event: string, type: string) => () => {
    Analytics.track(event);
    video.trackVideo?.(MPARTICLE_EVENT.VideoControlSelected, { video_interaction_type: type });
  };
  const onError = (errorCode: ErrorCodes) => {
    // She hears the music in the service's own app.
    if (errorCode === ErrorCodes.APPLE_MUSIC_TOKEN_MISSING) return;
    // A video that fails to play reads "video failed to play (ERR_5)".
    alert(Errors.ERROR, `${ErrorMessages[errorCode]} (ERR_${errorCode})`);
    video.leaveBroken();
  };

  return (
    <View style={styles.screen}>
      {metadata && (
        <OnDemandVideoPlayerView
          config={{
            videoURL: uri,
            videoWithoutMusicURL: withoutMusicUri,
            groups: metadata.videoConfig,
          }}
          allowExternalMusicSource={!!uri && !!withoutMusicUri}
          labels={labels}
          playlists={metadata.playlists}
          appleMusicToken={appleMusicToken}
          isPaused={isPaused}
          onLoad={video.onLoad}
          onProgress={video.onProgress}
          onVideoPlayerCloseButtonPressed={video.leave}
          onVideoPlayerVideoDidEnd={video.end}
          onVideoPlayerDidError={onError}
          onVideoPlayerLoadingVideo={() => setReady(false)}
          onVideoPlayerReadyToPlay={() => setReady(true)}
          onVideoPlayerMusicSourceChanged={(formerMusicSource, musicSource) =>
            Analytics.track(analyticsEvent.VIDEO_PLAYER_CHOOSE_MUSIC_SOURCE, {
              [analyticsProps.VIDEO_PLAYER_FORMER_MUSIC_SOURCE]: formerMusicSource,
              [analyticsProps.VIDEO_PLAYER_MUSIC_SOURCE]: musicSource,
            })
          }
          onVideoPlayerDidRewind={tellControl(analyticsEvent.VIDEO_PLAYER_DID_REWIND, 'Rewind')}
          onVideoPlayerDidFastForward={tellControl(
            analyticsEvent.VIDEO_PLAYER_DID_FAST_FORWARD,
            'Fast Forward',
          )}
          onVideoPlayerDidPause={tellControl(analyticsEvent.VIDEO_PLAYER_DID_PAUSE, 'Pause')}
          onVideoPlayerDidPlay={tellControl(analyticsEvent.VIDEO_PLAYER_DID_PLAY, 'Play')}
        />
      )}
      {!isReady && (
        <View style={styles.loading}>
          <LoadingSpinner r={1} g={1} b={1} />
        </View>
      )}
      {!metadata && <CloseVideoButton isLight onPress={video.leave} />}
    </View>
  );
}

/** Undefined until it is there. */
function useVideoWorkoutMetadata(workoutId?: string) {
  const [metadata, setMetadata] = useState<VideoWorkoutMetadata>();
  useEffect(() => {
    // A new id fetches again, and the former metadata stays until the answer comes.
    getVideoWorkoutMetadata(workoutId).then(setMetadata);
  }, [workoutId]);
  return metadata;
}

function useAppleMusicToken() {
  // Null both while the request runs and when it yields no token; the player view treats the two
  // alike.
  const [token, setToken] = useState<string | null>(null);
  useEffect(() => {
    // Asked for once on mount, since it does not depend on the workout.
    fetchAppleMusicToken().then(setToken);
  }, []);
  return token;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: PrimaryColour.Midnight },
  // The way out stays in reach.
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: 'rgba(0, 33, 53, 0.6)',
  },
});
