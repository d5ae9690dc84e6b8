import { useVideoPlayer, VideoView } from 'expo-video';
import type { ComponentProps } from 'react';
import type { LoopingVideoProps } from './LoopingVideoProps';

/** A silent video that repeats for as long as it is shown. Music of other apps plays on. */
export function LoopingVideo({ uri, fit = 'contain', style }: LoopingVideoProps) {
  const player = useVideoPlayer(uri, (video) => {
    video.loop = true;
    video.muted = true;
    video.audioMixingMode = 'mixWithOthers';
    video.allowsExternalPlayback = false;
    video.play();
  });
  return (
    <VideoView
      // The library's types for browsers want more of it.
      player={player as ComponentProps<typeof VideoView>['player']}
      nativeControls={false}
      contentFit={fit}
      style={style}
    />
  );
}
