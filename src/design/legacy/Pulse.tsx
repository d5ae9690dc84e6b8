/*
 * Fades its children in and out on one animated opacity, in a loop that an effect starts on
 * mounting and stops on unmounting.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

const fadeTo = (opacity: Animated.Value, toValue: number) =>
  Animated.timing(opacity, {
    toValue,
    duration: 600,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: true,
    isInteraction: false,
  });

/** Comes and goes for as long as it is shown. */
export function Pulse({ style, children }: ViewProps) {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // 600 + 300 + 600 + 33 makes 1533 ms, the duration that Pulse.web.tsx sets too.
    const pulse = Animated.loop(
      Animated.sequence([
        fadeTo(opacity, 1),
        Animated.delay(300),
        fadeTo(opacity, 0),
        Animated.delay(33),
      ]),
    );
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
