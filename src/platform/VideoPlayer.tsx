import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useEffect, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { VideoPlayerProps } from './VideoPlayerProps';

const POSTER_FIT = { contain: 'contain', cover: 'cover', fill: 'stretch' } as const;

/** Plays a video as soon as it can. */
export function VideoPlayer({
  ref,
  uri,
  poster,
  controls = false,
  paused = false,
  loop = false,
  muted = false,
  mixWithOthers = muted,
  fit = 'contain',
  onFirstFrame,
  onLoad,
  onProgress,
  onPlayingChange,
  onLoadingChange,
  onEnd,
  onError,
  style,
}: VideoPlayerProps) {
  const [shown, setShown] = useState<string | number>();
  const player = useVideoPlayer(uri, (video) => {
    video.allowsExternalPlayback = false;
  });

  const reportsProgress = onProgress !== undefined;
  useEffect(() => {
    Object.assign(player, {
      loop,
      muted,
      audioMixingMode: mixWithOthers ? 'mixWithOthers' : 'auto',
      timeUpdateEventInterval: reportsProgress ? 0.25 : 0,
    });
  }, [player, loop, muted, mixWithOthers, reportsProgress]);
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.({ duration }));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime));
  useEventListener(player, 'playingChange', ({ isPlaying }) => onPlayingChange?.(isPlaying));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status, error }) => {
    onLoadingChange?.(status === 'loading');
    if (status === 'error') onError?.(error?.message ?? '');
  });

  useImperativeHandle(
    ref,
    () => ({
      seek: (seconds) => {
        player.currentTime = seconds;
      },
    }),
    [player],
  );

  // Another track of the same video reports a first frame too.
  const showFirstFrame = () => {
    if (shown === uri) return;
    setShown(uri);
    onFirstFrame?.();
  };

  return (
    <View style={style}>
      <VideoView
        // The library's types for browsers want more of it.
        player={player as ComponentProps<typeof VideoView>['player']}
        nativeControls={controls}
        contentFit={fit}
        // The other kind ignores round corners, and what lies over it.
        surfaceType="textureView"
        onFirstFrameRender={showFirstFrame}
        style={StyleSheet.absoluteFill}
      />
      {poster && shown !== uri && (
        <Image
          source={{ uri: poster }}
          resizeMode={POSTER_FIT[fit]}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
