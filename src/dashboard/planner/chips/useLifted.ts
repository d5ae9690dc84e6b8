import { useSyncExternalStore } from 'react';
import { makeMutable } from 'react-native-reanimated';
import type { UserWorkout } from '@/workout/types';

/** The workout that she drags, and where it lay in the window. */
export type Lifted = { entry: UserWorkout; left: number; top: number };

// There is one at a time. A layer over the tab bar draws it, since its row would cut it off.

/** How it is drawn there. Both ends of a drag write it without a render. */
export const motion = {
  x: makeMutable(0),
  y: makeMutable(0),
  scale: makeMutable(1),
  opacity: makeMutable(1),
};

let lifted: Lifted | null = null;
const listeners = new Set<() => void>();

export const getLifted = () => lifted;

export function setLifted(workout: Lifted | null) {
  lifted = workout;
  for (const listener of listeners) listener();
}

function onChange(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useLifted = () => useSyncExternalStore(onChange, getLifted);
