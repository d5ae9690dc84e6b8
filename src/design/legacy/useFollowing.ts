import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type EasingFunction,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

type Followed = number | string | boolean | null | undefined;

export type FollowingProps = {
  value?: Followed;
  /** The properties that are followed. Without "value" among them the look stays as it is. */
  animatedProps?: readonly string[];
  /** Plays from nothing to `value` as soon as it is there. */
  autostart?: boolean;
  /** Milliseconds before that. */
  delay?: number;
  animation?: typeof Animated.timing | typeof Animated.spring;
  duration?: number;
  friction?: number;
  tension?: number;
  easing?: EasingFunction;
  /** The easing towards nothing. */
  easingOut?: EasingFunction;
  style?: StyleProp<ViewStyle>;
  children?: React.ReactNode;
};

function targetOf(value: Followed, resting: number) {
  const target = value === undefined ? Number.NaN : Number(value);
  if (!Number.isNaN(target)) return target;
  return value ? 1 : resting;
}

/** A number that moves to `value` whenever that changes. */
export function useFollowing(
  {
    value,
    autostart = false,
    delay = 0,
    animation = Animated.timing,
    duration = 300,
    friction = 5,
    tension = 20,
    easing = Easing.inOut(Easing.ease),
    easingOut = Easing.ease,
  }: FollowingProps,
  resting = 0,
) {
  const [followed] = useState(() => new Animated.Value(value && !autostart ? 1 : resting));
  const isNew = useRef(true);

  const follow = useEffectEvent((next: Followed) => {
    const isFirst = isNew.current;
    isNew.current = false;
    if (isFirst && !autostart) return;

    const curve = next ? easing : easingOut;
    animation(followed, {
      toValue: targetOf(next, isFirst ? 0 : resting),
      duration,
      friction,
      tension,
      delay: isFirst ? delay : 0,
      easing: isFirst ? undefined : curve,
      useNativeDriver: false,
    }).start();
  });
  useEffect(() => follow(value), [value]);

  return followed;
}
