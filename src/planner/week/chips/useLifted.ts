import { useSyncExternalStore } from 'react';
import { Easing, makeMutable, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { observed } from '@/helpers/observed';
import type { UserWorkout } from '@/workout/types';
import { CHIP_HEIGHT } from './PlannerChip';

/** The workout that she drags, and where it lay in the window. There is one at a time. */
export type Lifted = { entry: UserWorkout; left: number; top: number; width: number };

const lifted = observed<Lifted | null>(null);

export const { get: getLifted, set: setLifted } = lifted;
export const useLifted = () => useSyncExternalStore(lifted.subscribe, lifted.get);

/** How far it is from where it lay, and how it looks. */
export const flown = {
  x: makeMutable(0),
  y: makeMutable(0),
  scale: makeMutable(1),
  opacity: makeMutable(1),
};

const after = (then: () => void) => () => {
  'worklet';
  scheduleOnRN(then);
};

/** What it does by itself. */
export const flight = {
  begin() {
    flown.scale.set(1);
    flown.opacity.set(1);
  },
  resize: (to: number) => flown.scale.set(withSpring(to)),
  back(then: () => void) {
    flown.scale.set(withSpring(1));
    flown.x.set(withSpring(0));
    flown.y.set(withSpring(0, undefined, after(then)));
  },
  vanish: (then: () => void) => flown.scale.set(withTiming(0.001, { duration: 200 }, after(then))),
  /** Its middle flies to a point of the window. There it gets small and fades. */
  into({ left, top, width }: Lifted, point: { x: number; y: number }) {
    flown.x.set(withSpring(point.x - left - width / 2));
    flown.y.set(withSpring(point.y - top - CHIP_HEIGHT / 2));
    flown.scale.set(withSpring(0.05));
    flown.opacity.set(withTiming(0, { duration: 120, easing: Easing.inOut(Easing.cubic) }));
  },
};
