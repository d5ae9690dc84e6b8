import { DeviceHeight } from '@/constants/appConstants';
import { swipeTarget } from './swipeTarget';

// It counts from a fifth of the height on.
test.each([
  ['a short drag', 0.1, 0, 'stay'],
  ['a short drag with a push', 0.1, 3, 'forward'],
  ['a long drag', 0.25, 0, 'forward'],
  ['a long drag that she takes back', 0.25, -2, 'stay'],
  ['a drag that she takes back quickly, and a little further', -0.03, -6, 'stay'],
  ['a long drag down', -0.25, 0, 'back'],
])('%s', (_what, up, speed, target) => {
  expect(swipeTarget(-up * DeviceHeight, -speed * DeviceHeight)).toBe(target);
});
