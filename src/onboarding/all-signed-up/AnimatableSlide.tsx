import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, type ViewStyle } from 'react-native';

type SlideProps = {
  style?: StyleProp<ViewStyle>;
  /** In milliseconds. */
  delay?: number;
  children?: ReactNode;
};

type Motion = Pick<Animated.TimingAnimationConfig, 'easing' | 'useNativeDriver'> & {
  /** Where it begins, from its place downward. */
  start: number;
};

const DOWN: Motion = {
  start: -40,
  easing: Easing.linear,
  useNativeDriver: Platform.OS !== 'web',
};
const UP: Motion = { start: 40, useNativeDriver: false };

/** Its children fade in while they come down into their place. */
export const AnimatableSlideDown = (props: SlideProps) => <Slide {...props} motion={DOWN} />;

/** Its children fade in while they come up into their place. */
export const AnimatableSlideUp = (props: SlideProps) => <Slide {...props} motion={UP} />;

function Slide({ style, delay = 0, children, motion }: SlideProps & { motion: Motion }) {
  const { start, easing, useNativeDriver } = motion;
  const [arrival] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const how = { toValue: 1, duration: 350, delay, easing, useNativeDriver };
    const movement = Animated.timing(arrival, how);
    movement.start();
    return () => movement.stop();
  }, [arrival, delay, easing, useNativeDriver]);

  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });
  return (
    <Animated.View style={[style, { opacity: arrival, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}
