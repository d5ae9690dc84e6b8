/*
 * Shows a picture that is dragged, pinched or scaled by wheel. Each event reads the current place,
 * puts it through `moved` or `zoomed` with the rule, and writes the result back, and the animated
 * style turns it into a transform. The place is a shared value, the caller's or its own, so a
 * movement needs no React render.
 */
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Image } from '@/design/Image';
import type { Size } from '@/platform/photos';
import { byWheel } from '@/platform/zoomByWheel';
import { IN_THE_MIDDLE, moved, type PanZoomRule, type PicturePlace, zoomed } from './panZoom';

type PanZoomPictureProps = {
  address: string;
  rule: PanZoomRule;
  /** Where fingers can move it, around the window. By default the window itself, which then cuts the picture off. */
  touchArea?: Size;
  /** Tells others where the picture lies. */
  place?: SharedValue<PicturePlace>;
  /** After a second on the same spot. */
  onLongPress?: () => void;
};

const LONG_PRESS = 1000;

/** A picture that one finger moves and two scale. It stays where it is left. */
export function PanZoomPicture({
  address,
  rule,
  touchArea,
  place: outerPlace,
  onLongPress,
}: PanZoomPictureProps) {
  // Made even when the caller brings a place, because hooks must run in the same order at each
  // render.
  const ownPlace = useSharedValue(IN_THE_MIDDLE);
  const place = outerPlace ?? ownPlace;
  const size = touchArea ?? rule.window;

  const pan = Gesture.Pan()
    .averageTouches(true)
    .onChange(({ changeX, changeY }) => {
      'worklet';
      // `changeX` and `changeY` count from the previous event, not from the start of the drag, so
      // they are added to the latest place.
      place.set(moved(place.get(), changeX, changeY, rule));
    });
  const pinch = Gesture.Pinch().onChange(({ scaleChange, focalX, focalY }) => {
    'worklet';
    // The gesture counts from the upper left corner of the touch area, `zoomed` from the middle.
    // In an area 400 wide, a focus at 300 becomes 100.
    const focus = { x: focalX - size.width / 2, y: focalY - size.height / 2 };
    place.set(zoomed(place.get(), scaleChange, focus, rule));
  });
  const longPress = Gesture.LongPress()
    .enabled(Boolean(onLongPress))
    .minDuration(LONG_PRESS)
    .onStart(() => {
      'worklet';
      // The gesture runs on the UI thread, while the callback belongs to the JavaScript thread.
      if (onLongPress) scheduleOnRN(onLongPress);
    });

  const look = useAnimatedStyle(() => {
    const { x, y, scale } = place.get();
    // The shift comes before the scale, so `x` and `y` stay in points of the screen. The other way
    // round, a shift of 10 at scale 2 would move the picture by 20.
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  // The gestures run side by side, so two fingers can move the picture while they scale it.
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pan, pinch, longPress)}>
      <View
        collapsable={false}
        style={[styles.area, size, !touchArea && styles.cutOff]}
        {...byWheel((factor, focus) => place.set(zoomed(place.get(), factor, focus, rule)))}
      >
        <Animated.View style={[rule.picture, look]}>
          <Image source={{ uri: address }} contentFit="fill" style={StyleSheet.absoluteFill} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  cutOff: { overflow: 'hidden' },
});
