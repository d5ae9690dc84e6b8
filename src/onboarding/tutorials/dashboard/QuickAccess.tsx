import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { pallette, Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';
import { degsToRadians } from '@/helpers/numbers';
import type { Navigation } from '@/shell/navigation/screenNavigation';

type QuickAccessProps = {
  show: boolean;
  dismiss: () => void;
  animationComplete: () => void;
  /** There is only something to look at. */
  disableAll?: boolean;
  navigation?: Navigation;
};

const BUTTONS = [
  { id: 'createForumPost', icon: ICON_TYPE.Edit, route: 'CommunityCreateThread' },
  { id: 'myProgress', icon: ICON_TYPE.TakePicture, route: 'MyProgressPhotos' },
  { id: 'waterTracker', icon: ICON_TYPE.Water, route: 'WaterTracker' },
] as const;

const RADIUS = 95;
const BUTTON = 22;

/** The place of a button on the disc, from its lower left corner. */
function placeOf(index: number) {
  const angle = degsToRadians(90 + 60 * (index - 1));
  const edge = RADIUS - BUTTON / 2;
  return { left: 65 * Math.cos(angle) + edge, bottom: 65 * Math.sin(angle) + edge };
}

/** A wheel of short cuts that turns up from the foot of the screen. */
export function QuickAccess({
  show,
  dismiss,
  animationComplete,
  disableAll = false,
  navigation,
}: QuickAccessProps) {
  const [isVisible, setVisible] = useState(false);
  const [openness] = useState(() => new Animated.Value(0));
  const onEnd = useEffectEvent(() => {
    if (!show) setVisible(false);
    animationComplete();
  });

  useEffect(() => {
    if (!show && !isVisible) return;
    setVisible(true);
    const movement = Animated.timing(openness, {
      toValue: show ? 1 : 0,
      duration: 500,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start(({ finished }) => finished && onEnd());
    return () => movement.stop();
  }, [show, isVisible, openness]);

  if (!isVisible) return null;
  const rotate = openness.interpolate({ inputRange: [0, 1], outputRange: ['-90deg', '0deg'] });
  return (
    <Animated.View style={[styles.layer, { opacity: openness }]}>
      <Pressable disabled={disableAll} onPress={dismiss} style={styles.backdrop} />
      <Animated.View style={[Styles.shadowBlackDark, styles.disc, { transform: [{ rotate }] }]}>
        {BUTTONS.map(({ id, icon, route }, index) => (
          <Touchable
            key={id}
            testID={id}
            aria-label={id}
            disabled={disableAll}
            onPress={() => {
              dismiss();
              navigation?.navigate(route);
            }}
            style={[styles.button, placeOf(index)]}
          >
            <SvgIcons type={icon} width={BUTTON} height={BUTTON} fill={PrimaryColour.Midnight} />
          </Touchable>
        ))}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: pallette.brandNavyOpacityMedium },
  disc: {
    width: 2 * RADIUS,
    height: 2 * RADIUS,
    marginBottom: -25,
    borderRadius: RADIUS,
    backgroundColor: PrimaryColour.White,
  },
  button: { position: 'absolute', width: BUTTON, height: BUTTON },
});
