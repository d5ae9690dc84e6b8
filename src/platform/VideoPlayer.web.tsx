import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { VideoPlayerProps } from './VideoPlayerProps';

/** Plays a video as soon as it can. */
export function VideoPlayer({
  ref,
  uri,
  poster,
  controls = false,
  paused = false,
  loop = false,
  muted = false,
  fit = 'contain',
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
  const video = useRef<HTMLVideoElement>(null);
  const [isRefused, setRefused] = useState(false);
  const [isFullscreen, setFullscreen] = useState(false);

  useEffect(() => {
    if (!paused) return;
    video.current?.pause();
    return () => {
      video.current?.play().catch(() => setRefused(true));
    };
  }, [paused]);

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (video.current) video.current.currentTime = seconds;
    },
    enterFullscreen: () => {
      video.current?.requestFullscreen().catch(() => onFullscreenExit?.());
    },
  }));

  const onFullscreenChange = useEffectEvent(() => {
    setFullscreen(document.fullscreenElement !== null);
    if (!document.fullscreenElement) onFullscreenExit?.();
  });
  useEffect(() => {
    const element = video.current;
    const listener = () => onFullscreenChange();
    element?.addEventListener('fullscreenchange', listener);
    return () => element?.removeEventListener('fullscreenchange', listener);
  }, []);

  return (
    <View style={style}>
      <video
        ref={video}
        src={String(uri)}
        poster={poster}
        autoPlay={!paused}
        controls={controls || isRefused || isFullscreen}
        loop={loop}
        muted={muted}
        playsInline
        disableRemotePlayback
        onLoadStart={() => onLoadingChange?.(true)}
        onWaiting={() => onLoadingChange?.(true)}
        onCanPlay={() => onLoadingChange?.(false)}
        // A page that was not touched yet may not make a sound. Then she has to start it herself. A silent video
        // begins as soon as it is in sight.
        onCanPlayThrough={({ currentTarget: { paused: stands, played } }) => {
          if (!paused && !muted && stands && played.length === 0) setRefused(true);
        }}
        onLoadedMetadata={({ currentTarget }) => onLoad?.({ duration: currentTarget.duration })}
        onLoadedData={() => onFirstFrame?.()}
        onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
        onPlay={() => onPlayingChange?.(true)}
        onPause={() => onPlayingChange?.(false)}
        onEnded={() => onEnd?.()}
        onError={({ currentTarget }) => onError?.(currentTarget.error?.message ?? '')}
        style={{ width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  );
}
