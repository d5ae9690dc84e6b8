import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoPlayerHandle = {
  /** Goes to a moment of the video, in seconds. */
  seek: (seconds: number) => void;
  /** Shows the video on the whole screen, with buttons. Call it while a press is handled. */
  enterFullscreen: () => void;
};

export type VideoPlayerProps = {
  ref?: Ref<VideoPlayerHandle>;
  /** An address, a file on the device, or a video of the app. */
  uri: string | number;
  /** The address of a picture that is shown until the first frame is there. */
  poster?: string;
  /** Shows buttons and a time line. */
  controls?: boolean;
  paused?: boolean;
  loop?: boolean;
  muted?: boolean;
  /** Lets music of other apps play on. A muted video always does. */
  mixWithOthers?: boolean;
  fit?: 'contain' | 'cover' | 'fill';
  /** False lets an iPhone begin with the first data, at the risk of a stop. Others decide for themselves. */
  waitsForData?: boolean;
  onFirstFrame?: () => void;
  /** Gets its length in seconds. */
  onLoad?: (video: { duration: number }) => void;
  /** Gets the moment that is shown, in seconds, four times a second. */
  onProgress?: (seconds: number) => void;
  onPlayingChange?: (isPlaying: boolean) => void;
  /** True while it has to load before it can go on. */
  onLoadingChange?: (isLoading: boolean) => void;
  onEnd?: () => void;
  /** She has closed the view on the whole screen. */
  onFullscreenExit?: () => void;
  onError?: (message: string) => void;
  style?: StyleProp<ViewStyle>;
};
