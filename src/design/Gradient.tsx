import { LinearGradient } from 'expo-linear-gradient';
import type { StyleProp, ViewStyle } from 'react-native';
import { pallette } from './styles';

const ends = {
  vertical: { x: 0, y: 1 },
  horizontal: { x: 1, y: 0 },
  diagonal: { x: 1, y: 1 },
};

export type GradientProps = {
  direction: keyof typeof ends;
  /** The brand's blue when absent. */
  colors?: readonly [string, string];
  style?: StyleProp<ViewStyle>;
  children?: React.ReactNode;
};

export const Gradient = ({
  direction,
  colors = [pallette.brandBlue, pallette.brandBlueLight],
  ...props
}: GradientProps) => (
  <LinearGradient {...props} colors={colors} start={{ x: 0, y: 0 }} end={ends[direction]} />
);
