/*
 * Clips its children in an animated box whose height runs from closed through open to zoomed as
 * the followed value goes from 0 to 2.
 */
import { Animated, StyleSheet } from 'react-native';
import { type FollowingProps, useFollowing } from './useFollowing';

type SlideUpProps = Omit<FollowingProps, 'delay'> & {
  /** The height at a `value` of 1. */
  height: number;
  /** The height at a `value` of 2. */
  zoomedHeight?: number;
};

/** Its height follows `value`. */
export function SlideUp({
  height,
  zoomedHeight = height,
  animatedProps = ['value'],
  style,
  children,
  ...following
}: SlideUpProps) {
  const openness = useFollowing(following);
  // With a height of 100 and a zoomed height of 150, a value of 0.5 gives 50 and 1.5 gives 125.
  const currentHeight = openness.interpolate({
    inputRange: [0, 1, 2],
    outputRange: [0, height, zoomedHeight],
  });
  const isFollowing = animatedProps.includes('value');
  return (
    <Animated.View style={[styles.clipped, isFollowing && { height: currentHeight }, style]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden', justifyContent: 'center' } });
