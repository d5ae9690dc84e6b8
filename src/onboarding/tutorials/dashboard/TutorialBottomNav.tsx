/*
 * Draws an imitation of the app's bottom bar whose plus button turns into a cross while the quick
 * access wheel opens. The wheel opens when activateQuickAccess becomes true, since the button
 * itself has no press handler, and closes when QuickAccess calls dismiss. Both ways go through one
 * function, which ignores calls while a movement is running.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { DeviceHeight } from '@/constants/appConstants';
import { Gradient } from '@/design/Gradient';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { GraysColour, PrimaryColour } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { QuickAccess } from './QuickAccess';

type TutorialBottomNavProps = { activateQuickAccess: boolean; navigation?: Navigation };

/**
 * Tutorial gives its foot section the same height, so the measured frame fits the bar.
 */
export const BAR_HEIGHT = 80;

/** A sample of a bar with short cuts, which open when they are explained. */
export function TutorialBottomNav({ activateQuickAccess, navigation }: TutorialBottomNavProps) {
  const [isOpen, setOpen] = useState(false);
  const [turn] = useState(() => new Animated.Value(0));
  // A ref, because the lock must hold at once and needs no render.
  const isMoving = useRef(false);

  // The lock set here is released by animationComplete of QuickAccess, not by the end of the 300
  // ms turn.
  const open = (opens: boolean) => {
    if (isMoving.current) return;
    isMoving.current = true;
    Animated.timing(turn, {
      toValue: opens ? 1 : 0,
      duration: 300,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
    setOpen(opens);
  };
  // Reads the current isOpen without making it a dependency; otherwise closing the wheel would run
  // the effect again and reopen it. When the prop turns false, nothing happens.
  const toggle = useEffectEvent(() => open(!isOpen));
  useEffect(() => {
    if (activateQuickAccess) toggle();
  }, [activateQuickAccess]);

  // At 45 degrees the plus looks like a cross.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '45deg'] });
  const icon = (type: ICON_TYPE, fill: string = GraysColour.OriginalGray) => (
    <SvgIcons type={type} size={ICON_SIZE.M} fill={fill} />
  );
  return (
    <View style={styles.place}>
      <View style={styles.wheel}>
        <QuickAccess
          show={isOpen}
          dismiss={() => open(false)}
          animationComplete={() => {
            isMoving.current = false;
          }}
          disableAll
          navigation={navigation}
        />
      </View>
      <View style={styles.bar}>
        {icon(ICON_TYPE.Home, PrimaryColour.ActiveBlue)}
        {icon(ICON_TYPE.Workout)}
        <Gradient direction="diagonal" style={styles.plus}>
          <Animated.View style={{ transform: [{ rotate }] }}>
            <View style={styles.stroke} />
            <View style={[styles.stroke, styles.upright]} />
          </Animated.View>
        </Gradient>
        {icon(ICON_TYPE.Nutrition)}
        {icon(ICON_TYPE.Communities)}
      </View>
    </View>
  );
}

/**
 * The negative margin leaves 28 of the button's 56 to be centred in the bar of 80. That part
 * starts at 26, so the circle starts at -2, just over the bar's edge.
 */
const styles = StyleSheet.create({
  place: { height: BAR_HEIGHT },
  // All that is above the bar, behind which the wheel comes up.
  wheel: { position: 'absolute', bottom: BAR_HEIGHT / 2, width: '100%', height: DeviceHeight },
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    backgroundColor: PrimaryColour.White,
  },
  plus: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    marginTop: -28,
    borderRadius: 28,
  },
  stroke: { width: 24, height: 3, borderRadius: 2, backgroundColor: PrimaryColour.White },
  upright: { position: 'absolute', transform: [{ rotate: '90deg' }] },
});
