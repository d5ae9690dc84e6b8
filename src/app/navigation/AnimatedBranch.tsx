import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, FadeIn, SlideOutDown } from 'react-native-reanimated';

const entering = FadeIn.duration(500);
const exiting = SlideOutDown.duration(400).easing(Easing.in(Easing.ease));

/** On an iPhone a branch slides away while the next one fades in. */
export const AnimatedBranch = ({ children }: { children: ReactNode }) => (
  <Animated.View style={StyleSheet.absoluteFill} entering={entering} exiting={exiting}>
    {children}
  </Animated.View>
);
