import type { StyleProp, ViewStyle } from 'react-native';
import type { AnimationFile } from './animationFile';

export type VectorAnimationProps = {
  /** An animation of the app, imported from `@/assets/animations`, or the address of one. */
  source: AnimationFile | string;
  /** What is played of it: a part that the file names, or the frames from one to another. */
  part?: string | [first: number, last: number];
  /** While false, it rests on its first frame. Once played, it rests on its last. */
  playing?: boolean;
  loop?: boolean;
  /** 2 is twice as fast. */
  speed?: number;
  fit?: 'contain' | 'cover';
  /** It has come to its end, or can't be shown. Never called while it loops. */
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
};
