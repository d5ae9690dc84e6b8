import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { PlannerChip } from './PlannerChip';
import { type ChipDrag, useChipDrag } from './useChipDrag';

type DraggablePlannerWorkoutProps = ChipDrag & { onPress: () => void };

/** A workout that is still to do, on an iPhone. */
export function DraggablePlannerWorkout({ onPress, ...drag }: DraggablePlannerWorkoutProps) {
  const { gesture, look, onLayout, isAway } = useChipDrag(drag);
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View onLayout={onLayout} style={look}>
        {/* A browser also reports the end of a drag as a press. */}
        <PlannerChip entry={drag.entry} onPress={() => isAway() || onPress()} />
      </Animated.View>
    </GestureDetector>
  );
}
