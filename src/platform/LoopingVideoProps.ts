import type { StyleProp, ViewStyle } from 'react-native';

export type LoopingVideoProps = {
  /** Of a server, or a file on the device. */
  uri: string;
  style?: StyleProp<ViewStyle>;
};
