import { DeviceHeight } from '@/constants/appConstants';
import { SNAP_TOLERANCE } from '@/constants/playerConstants';

/** So many seconds after it is let go, the deck is taken to be where it would have flown. */
const FLIGHT = 0.05;

/** Where a swipe leads to, in points and points a second. One that she takes back leads nowhere, however quick. */
export function swipeTarget(translation: number, velocity: number) {
  const end = translation + FLIGHT * velocity;
  if (translation < 0 && end < -DeviceHeight / SNAP_TOLERANCE) return 'forward';
  return translation > 0 && end > DeviceHeight / SNAP_TOLERANCE ? 'back' : 'stay';
}
