import type { Animated } from 'react-native';
import { Styles } from '@/design/styles/Styles';

const { height } = Styles.workoutOverviewHeaderHeight;

/** The picture over a workout grows when it is pulled down, and fades as it leaves. */
export function getOverviewHeroScrollStyles(scrollY: Animated.Value) {
  const scale = scrollY.interpolate({
    inputRange: [-height, 0],
    outputRange: [2, 1],
    extrapolate: 'clamp',
  });
  const translateY = scrollY.interpolate({
    inputRange: [0, height],
    outputRange: [0, -height],
    extrapolate: 'clamp',
  });
  const opacity = scrollY.interpolate({
    inputRange: [0, height],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return [{ transform: [{ scale }, { translateY }] }, { opacity }];
}
