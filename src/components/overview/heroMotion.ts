import type { Animated } from 'react-native';
import { styleVariables } from '@/design/styles';

/**
 * How the picture over a list makes way for it: it moves, and what stands on it grows or sinks. At the end of its way
 * the picture leaves as much of itself as the bar over it is high.
 */
export function heroMotion(scrollY: Animated.Value, height: number) {
  const between = (inputRange: [number, number], outputRange: [number, number]) =>
    scrollY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

  const opacity = between([0, height], [1, 0]);
  return {
    moving: {
      transform: [{ translateY: between([0, height], [0, styleVariables.baseNavHeight - height]) }],
    },
    growing: { opacity, transform: [{ scale: between([-height, 0], [2, 1]) }] },
    sinking: { opacity, transform: [{ translateY: between([-height, 0], [height, 0]) }] },
  };
}
