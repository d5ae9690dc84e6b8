/*
 * Draws the dragged chip a second time, in a layer that takes the place of the hidden one in its
 * row. Which workout it shows comes through useLifted and renders the layer, while its movement
 * comes from the shared values in flown, which the gesture writes without a render.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { PlannerChip } from './chips/PlannerChip';
import { flown, useLifted } from './chips/useLifted';
import { DeleteTarget } from './DeleteTarget';

/** Lies over the whole window: the workout that she drags, above the place where it can be thrown away. */
export function DragLayer() {
  const lifted = useLifted();
  const { x, y, scale, opacity } = flown;
  // left and top stay where the chip was lifted and the translation adds the finger's travel, so a
  // chip lifted at top 300 and dragged 80 down is drawn at 380.
  const look = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    <View style={styles.layer}>
      <DeleteTarget />
      {lifted && (
        <Animated.View style={[styles.chip, { left: lifted.left, top: lifted.top }, look]}>
          <PlannerChip entry={lifted.entry} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  chip: { position: 'absolute' },
});
