import { Animated } from 'react-native';
import { BaseText } from './BaseText';

/** In a file of its own, since the animations are heavy and few texts need them. */
export const AnimatedText = Animated.createAnimatedComponent(BaseText);
