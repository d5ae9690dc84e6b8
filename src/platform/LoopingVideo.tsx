import { VideoPlayer } from './VideoPlayer';
import type { VideoPlayerProps } from './VideoPlayerProps';

type LoopingVideoProps = Pick<VideoPlayerProps, 'ref' | 'uri' | 'poster' | 'fit' | 'style'>;

/** A silent video that repeats for as long as it is shown. Music of other apps plays on. */
export const LoopingVideo = (props: LoopingVideoProps) => <VideoPlayer {...props} loop muted />;
