import type { StyleProp, ViewStyle } from 'react-native';

export type LoopingVideoProps = {
  /** An address, a file on the device, or a video of the app. */
  uri: string | number;
  fit?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
};
