import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';

/** The middle of the raised delete target, in the window. */
export const TRASH = { x: DeviceWidth / 2, y: 0.9 * DeviceHeight };

/** Whether a chip is near enough to go. A little further out it stays, so that it does not flutter at the edge. */
export function isInTrash(wasIn: boolean, distance: number) {
  'worklet';
  return distance < 90 || (wasIn && distance <= 100);
}
