/*
 * Draws a faint full circle with a brighter arc on top and rotates both together. An effect runs
 * the rotation in a loop from mounting until unmounting, one turn every 900 ms.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Platform,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Circle, Svg } from '@/platform/drawing';

type Channels = [red: number, green: number, blue: number, opacity: number];

type LoaderProps = {
  /** Channels from 0 to 1. */
  colour?: Channels;
  containerStyle?: StyleProp<ViewStyle>;
};

const blue: Channels = [50 / 255, 140 / 255, 1, 1];

/** A small ring that turns for as long as something loads. */
export function Loader({ colour = blue, containerStyle }: LoaderProps) {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The even speed hides the seam between two turns. An endless animation that counted as an
    // interaction would hold back work that waits for interactions to end.
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 900,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
        isInteraction: false,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);

  const [red, green, blueChannel, opacity] = colour;
  // The array joins itself with commas inside the template: the default colour gives
  // rgb(50,140,255).
  const stroke = `rgb(${[red, green, blueChannel].map((channel) => Math.round(channel * 255))})`;
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  // The circumference is 2π × 9, about 56.5. A dash of 16 therefore covers a little over a
  // quarter, and a gap of 60 leaves no room for a second dash.
  const ring = { cx: 12, cy: 12, r: 9, fill: 'none', stroke, strokeWidth: 3 };

  return (
    <Animated.View role="progressbar" aria-label="Loading" style={[styles.box, containerStyle]}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Svg width={30} height={30} viewBox="0 0 24 24" opacity={opacity}>
          <Circle {...ring} strokeOpacity={0.2} />
          <Circle {...ring} strokeDasharray="16 60" strokeLinecap="round" />
        </Svg>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { width: 50, height: 37.5, alignItems: 'center', justifyContent: 'center', opacity: 0.75 },
});
