import { View } from 'react-native';
import type { LoopingVideoProps } from './LoopingVideoProps';

/** A silent video that repeats for as long as it is shown. */
export const LoopingVideo = ({ uri, style }: LoopingVideoProps) => (
  <View style={style}>
    <video
      src={uri}
      autoPlay
      loop
      muted
      playsInline
      style={{ width: '100%', height: '100%', objectFit: 'contain' }}
    />
  </View>
);
