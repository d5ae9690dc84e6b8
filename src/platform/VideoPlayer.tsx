import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import {
  type ComponentProps,
  type ComponentPropsWithRef,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { AppState, Image, StyleSheet, View } from 'react-native';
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
  waitsForData = true,
  onFirstFrame,
  onLoad,
  onProgress,
  onPlayingChange,
  onLoadingChange,
  onEnd,
  onFullscreenExit,
  onError,
  style,
}: VideoPlayerProps) {
  const view = useRef<{ enterFullscreen: () => Promise<void> }>(null);
  const [isFullscreen, setFullscreen] = useState(false);
  const [shown, setShown] = useState<string | number>();
  const player = useVideoPlayer(uri, (video) => {
    video.allowsExternalPlayback = false;
    if (!waitsForData) video.bufferOptions = { waitsToMinimizeStalling: false };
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

  // The phone stops it with the app, and starts nothing again. Where it shows buttons, she does that herself.
  const goOn = () => {
    if (!paused && !controls) player.play();
  };
  const comeBack = useEffectEvent(() => {
    if (!isFullscreen) goOn();
  });
  useEffect(() => {
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active') comeBack();
    });
    return () => appState.remove();
  }, []);

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.({ duration }));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime));
  useEventListener(player, 'playingChange', ({ isPlaying }) => onPlayingChange?.(isPlaying));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status, error }) => {
    onLoadingChange?.(status === 'loading');
    if (status === 'error') onError?.(error?.message ?? '');
  });

  const leaveFullscreen = () => {
    setFullscreen(false);
    goOn();
    onFullscreenExit?.();
  };

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      player.currentTime = seconds;
    },
    enterFullscreen: () => {
      setFullscreen(true);
      view.current?.enterFullscreen().catch(leaveFullscreen);
    },
  }));

  // Another track of the same video reports a first frame too.
  const showFirstFrame = () => {
    if (shown === uri) return;
    setShown(uri);
    onFirstFrame?.();
  };

  return (
    <View style={style}>
      <VideoView
        ref={view as ComponentPropsWithRef<typeof VideoView>['ref']}
        // The library's types for browsers want more of it.
        player={player as ComponentProps<typeof VideoView>['player']}
        nativeControls={controls || isFullscreen}
        contentFit={fit}
        // The other kind ignores round corners, and what lies over it.
        surfaceType="textureView"
        onFirstFrameRender={showFirstFrame}
        onFullscreenExit={leaveFullscreen}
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
