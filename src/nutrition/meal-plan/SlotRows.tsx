/*
 * Lets rows of equal height be dragged into another order after a long press. The parent owns two
 * shared values, the running order and the slot now lifted; the rows read and write both in
 * worklets, so neighbours make way without a React render. When the gesture ends, the row clears
 * the lifted slot and hands over to the React Native side, where the parent compares the running
 * order with its `slots` and reports a real change.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  makeMutable,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { NUTRITION_EATING_TIME } from '@/constants/contentModel';
import { Styles } from '@/design/styles';
import { PrimaryColour } from '@/design/theme';
import { selectionHapticFeedback } from '@/platform/haptics';
import { holdScroll } from '@/platform/holdScroll';
import { swallowPress } from '@/platform/swallowPress';

type Slot = NUTRITION_EATING_TIME;

type SlotRowsProps = {
  slots: readonly Slot[];
  /** Called with the new order, and the slot that was dragged there. */
  onReorder: (slots: Slot[], moved: Slot) => void;
  renderSlot: (slot: Slot) => ReactNode;
};

/**
 * Places are reckoned from this height and not measured: the row at index 2 rests at 184.
 */
const ROW_HEIGHT = 92;
/** Before a finger has lain so long it scrolls or presses. In milliseconds. */
const LONG_PRESS = 400;

/** Rows of one height, which the member can drag into another order. */
export function SlotRows({ slots, onReorder, renderSlot }: SlotRowsProps) {
  // Seeded from `slots` at the first render only; afterwards the drags alone write `order`.
  const [drag] = useState(() => ({
    order: makeMutable(slots),
    lifted: makeMutable<Slot | null>(null),
  }));
  useEffect(() => holdScroll(() => drag.lifted.get() !== null), [drag]);

  const drop = (moved: Slot) => {
    // A browser would also take it for a press.
    swallowPress();
    const order = [...drag.order.get()];
    // Taking one slot out and putting it back at the same index leaves the others as they were, so
    // comparing this one index is enough.
    if (order.indexOf(moved) !== slots.indexOf(moved)) onReorder(order, moved);
  };

  return (
    <View style={{ height: slots.length * ROW_HEIGHT }}>
      {slots.map((slot) => (
        <SlotRow key={slot} slot={slot} {...drag} onDrop={drop}>
          {renderSlot(slot)}
        </SlotRow>
      ))}
    </View>
  );
}

type SlotRowProps = {
  slot: Slot;
  /** As the rows lie now: they make way for the one that is dragged. */
  order: SharedValue<readonly Slot[]>;
  lifted: SharedValue<Slot | null>;
  onDrop: (slot: Slot) => void;
  children: ReactNode;
};

function SlotRow({ slot, order, lifted, onDrop, children }: SlotRowProps) {
  const start = useSharedValue(0);
  const top = useSharedValue(0);
  const [isLifted, setLifted] = useState(false);

  const pickUp = () => {
    setLifted(true);
    selectionHapticFeedback();
  };
  const putDown = () => {
    setLifted(false);
    onDrop(slot);
  };

  const gesture = Gesture.Pan()
    .activateAfterLongPress(LONG_PRESS)
    .onStart(() => {
      'worklet';
      start.set(order.get().indexOf(slot) * ROW_HEIGHT);
      top.set(start.get());
      lifted.set(slot);
      scheduleOnRN(pickUp);
    })
    .onUpdate(({ translationY }) => {
      'worklet';
      // With four rows `last` is 276. The row from index 1 starts at 92; dragged down by 100 it
      // lies at 192, and 192 / 92 rounds to place 2.
      const others = order.get().filter((other) => other !== slot);
      const last = others.length * ROW_HEIGHT;
      top.set(Math.min(last, Math.max(0, start.get() + translationY)));
      const place = Math.round(top.get() / ROW_HEIGHT);
      // `order` is written only when the row reaches a new place, not at each movement of the
      // finger.
      if (order.get()[place] !== slot) order.set(others.toSpliced(place, 0, slot));
    })
    .onFinalize(() => {
      'worklet';
      // Finalize also comes for a touch that never became a drag, which must not drop anything.
      if (lifted.get() !== slot) return;
      lifted.set(null);
      scheduleOnRN(putDown);
    });

  const place = useAnimatedStyle(() => {
    const rest = order.get().indexOf(slot) * ROW_HEIGHT;
    const isHeld = lifted.get() === slot;
    // The held row follows the finger directly; the others, and this one once released, glide to
    // their place.
    return { transform: [{ translateY: isHeld ? top.get() : withTiming(rest) }] };
  });

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View style={[styles.row, place, isLifted && styles.lifted]}>
        {children}
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: ROW_HEIGHT,
    justifyContent: 'center',
    backgroundColor: PrimaryColour.White,
  },
  lifted: { ...Styles.shadowBlackDark, zIndex: 1 },
});
