import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Gradient } from '@/design/Gradient';
import { GraysColour, PrimaryColour } from '@/design/theme';

const { ActiveBlue } = PrimaryColour;
const DURATION = 1700;

type GradientProgressBarProps = {
  /** From 0 to 1. */
  progress: number;
  /** In points, or in percent of the room with `percentWidth`. */
  width: number;
  percentWidth?: boolean;
  height?: number;
  colors?: readonly [string, string];
  /** Before it moves, in milliseconds. */
  delay?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onProgressAnimationDone?: () => void;
};

/** A bar that fills slowly enough to be watched. */
export function GradientProgressBar({
  progress,
  width,
  percentWidth = false,
  height = 24,
  colors = [ActiveBlue, ActiveBlue],
  delay = 0,
  containerStyle,
  onProgressAnimationDone,
}: GradientProgressBarProps) {
  const filled = useSharedValue(0);
  const fill = useEffectEvent((share: number) => {
    const done = () => onProgressAnimationDone?.();
    const timing = { duration: DURATION, easing: Easing.linear };
    filled.set(
      withDelay(
        delay,
        withTiming(share, timing, (isFinished) => {
          if (isFinished) scheduleOnRN(done);
        }),
      ),
    );
  });
  useEffect(() => fill(progress), [progress]);
  const growing = useAnimatedStyle(() => ({ width: `${filled.get() * 100}%` }));

  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
      style={[styles.track, { width: percentWidth ? `${width}%` : width, height }, containerStyle]}
    >
      <Animated.View style={[styles.filled, growing]}>
        <Gradient direction="diagonal" colors={colors} style={{ height }} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    overflow: 'hidden',
    marginVertical: 5,
    borderRadius: 5,
    backgroundColor: GraysColour.OriginalGray,
  },
  filled: { overflow: 'hidden', borderRadius: 5 },
});
