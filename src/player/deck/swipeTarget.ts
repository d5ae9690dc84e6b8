import { DeviceHeight } from '@/constants/appConstants';
import { SNAP_TOLERANCE } from '@/constants/playerConstants';

/** So many seconds after it is let go, the deck is taken to be where it would have flown. */
const FLIGHT = 0.05;

/** Who takes a drag back quickly may come so far beyond its start, and doesn't mean the other way. */
const START = DeviceHeight / 20;

/** Where a swipe leads to, in points and points a second. */
export function swipeTarget(translation: number, velocity: number) {
  const end = translation + FLIGHT * velocity;
  if (translation < -START && end < -DeviceHeight / SNAP_TOLERANCE) return 'forward';
  return translation > START && end > DeviceHeight / SNAP_TOLERANCE ? 'back' : 'stay';
}
