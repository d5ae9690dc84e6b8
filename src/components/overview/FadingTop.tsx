import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import {
  OVERVIEW_SCROLL_MAX_THRESHOLD,
  OVERVIEW_SCROLL_MIN_THRESHOLD,
} from '@/constants/appConstants';
import { Styles } from '@/design/styles';

type FadingTopProps = {
  /** Of the list of the overview. */
  scrollY: Animated.Value;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const { height } = Styles.workoutOverviewHeaderHeight;

/** What stands under the picture of an overview, and makes way for the bar. */
export const FadingTop = ({ scrollY, style, children }: FadingTopProps) => {
  const opacity = scrollY.interpolate({
    inputRange: [OVERVIEW_SCROLL_MIN_THRESHOLD * height, OVERVIEW_SCROLL_MAX_THRESHOLD * height],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
};
