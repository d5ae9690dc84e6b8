import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { DeviceHeight } from '@/constants/appConstants';
import { BUTTON_SIZE, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { PrimaryColour } from '@/design/theme';
import { useAppSelector } from '@/store/hooks';

const BEHIND_BAR = 30;
const ABOVE_BAR = -0.054 * DeviceHeight;

/** Rises above the bar while a planned workout is dragged, and grows when the workout is near. */
export function DeleteTarget() {
  const isDragging = useAppSelector(({ weeklyPlanner }) => weeklyPlanner.trashMode);
  const isNear = useAppSelector(({ weeklyPlanner }) => weeklyPlanner.closeEnoughToTrash);
  const [offset] = useState(() => new Animated.Value(BEHIND_BAR));
  const [nearness] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.spring(offset, {
      toValue: isDragging ? ABOVE_BAR : BEHIND_BAR,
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

  return (
    <Animated.View
      style={[
        styles.target,
        { zIndex: isDragging ? 100 : 0, transform: [{ translateY: offset }, { scale }] },
      ]}
      // Out of sight it is nothing to a screen reader.
      aria-hidden={!isDragging}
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

const styles = StyleSheet.create({
  target: { position: 'absolute', bottom: 60, alignSelf: 'center', pointerEvents: 'none' },
});
