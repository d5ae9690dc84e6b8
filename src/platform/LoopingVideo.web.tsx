import { View } from 'react-native';
import type { LoopingVideoProps } from './LoopingVideoProps';

/** A silent video that repeats for as long as it is shown. */
export const LoopingVideo = ({ uri, fit = 'contain', style }: LoopingVideoProps) => (
  <View style={style}>
    <video
      src={String(uri)}
      autoPlay
      loop
      muted
      playsInline
      style={{ width: '100%', height: '100%', objectFit: fit }}
    />
  </View>
);
