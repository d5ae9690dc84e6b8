import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

/** Moves a sheet between its snap points, by itself or under the member's finger. */
export function useSheetMotion(snapPoints: readonly number[], initialSnap: number) {
  /** The snap point where the sheet stands; 0.5 is halfway between the first two. */
  const place = useSharedValue(initialSnap);
  const heights = [...snapPoints];
  const places = heights.map((_, index) => index);
  const lastPlace = heights.length - 1;
  const fullHeight = heights[lastPlace] ?? 0;

  const heightAt = (somePlace: number) => {
    'worklet';
    return interpolate(somePlace, places, heights, Extrapolation.CLAMP);
  };
  const placeAt = (height: number) => {
    'worklet';
    return interpolate(height, heights, places, Extrapolation.CLAMP);
  };
  const snapTo = (index: number) => {
    'worklet';
    // A first frame may count as earlier than the start. With this easing the sheet then stays where it is.
    place.set(withTiming(index, { duration: 300, easing: Easing.out(Easing.cubic) }));
  };

  /** What a finger does to the sheet: it holds it, and draws it along if it `drags`. */
  const touch = (drags: boolean) =>
    Gesture.Pan()
      .onBegin(() => {
        'worklet';
        cancelAnimation(place);
      })
      .onChange(({ changeY }) => {
        'worklet';
        if (drags) place.set(placeAt(heightAt(place.get()) - changeY));
      })
      .onFinalize(({ velocityY }) => {
        'worklet';
        // Thrown, it stops at the point nearest to where it would be a fifth of a second later.
        snapTo(Math.round(placeAt(heightAt(place.get()) - (drags ? velocityY / 5 : 0))));
      });

  const rising = useAnimatedStyle(() => ({
    transform: [{ translateY: fullHeight - heightAt(place.get()) }],
  }));
  const dimming = useAnimatedStyle(() => ({ opacity: place.get() / lastPlace }));

  return { place, lastPlace, fullHeight, snapTo, touch, rising, dimming };
}
