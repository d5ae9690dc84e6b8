/*
 * Draws the trash that a dragged workout can be dropped on. Two flags of the planner's state drive
 * it: `trashMode` springs it up or down, and `closeEnoughToTrash` springs its size. Opacity
 * follows from the offset, so it needs no animation of its own.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { DeviceHeight } from '@/constants/appConstants';
import { BUTTON_SIZE, ButtonIconCircle } from '@/design/buttons';
import { covered } from '@/design/covered';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { PrimaryColour } from '@/design/theme';
import { useAppSelector } from '@/store/hooks';
import { TRASH } from './chips/trash';

const SIZE = 44;
const RISE = 0.054 * DeviceHeight;
/**
 * The last 30 points below `RISE` are the stretch in which the target fades.
 */
const BELOW = RISE + 30;

/** Rises from the foot of the screen while a planned workout is dragged, and grows when the workout is near. */
export function DeleteTarget() {
  const isDragging = useAppSelector(({ weeklyPlanner }) => weeklyPlanner.trashMode);
  const isNear = useAppSelector(({ weeklyPlanner }) => weeklyPlanner.closeEnoughToTrash);
  // The state initialiser keeps one animated value through all renders; it starts at `BELOW`, so
  // the target is invisible at first.
  const [offset] = useState(() => new Animated.Value(BELOW));
  const [nearness] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.spring(offset, {
      toValue: isDragging ? 0 : BELOW,
      velocity: 3,
      tension: 2,
      friction: 8,
      useNativeDriver: false,
    }).start();
  }, [isDragging, offset]);

  useEffect(() => {
    Animated.spring(nearness, { toValue: isNear ? 1 : 0, useNativeDriver: false }).start();
  }, [isNear, nearness]);

  const scale = nearness.interpolate({ inputRange: [0, 1], outputRange: [1, 1.3] });
  // With a height of 800, `RISE` is 43.2 and `BELOW` 73.2, so an offset of 58.2 gives half
  // opacity. The clamp holds it at 1 for the rest of the way up to 0.
  const opacity = offset.interpolate({
    inputRange: [RISE, BELOW],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

  return (
    <Animated.View
      testID="deleteTarget"
      style={[styles.target, { opacity, transform: [{ translateY: offset }, { scale }] }]}
      {...covered(!isDragging)}
    >
      <ButtonIconCircle
        icon={ICON_TYPE.Delete}
        iconSize={ICON_SIZE.S}
        size={BUTTON_SIZE.Large}
        iconColor={PrimaryColour.White}
        backgroundColor={PrimaryColour.FireOrange}
      />
    </Animated.View>
  );
}

/**
 * `TRASH` is the centre of the target, hence half of `SIZE` is taken off.
 */
const styles = StyleSheet.create({
  target: {
    position: 'absolute',
    left: TRASH.x - SIZE / 2,
    top: TRASH.y - SIZE / 2,
    width: SIZE,
    height: SIZE,
  },
});
