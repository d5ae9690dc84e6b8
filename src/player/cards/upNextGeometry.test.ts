import { DeviceHeight } from '@/constants/appConstants';
import { CARD_HEIGHT, cardAt, ENTRANCE, type Slot } from './upNextGeometry';

const size = { height: DeviceHeight, top: 100, foot: 0 };
const inTheMiddle = { top: 100, height: CARD_HEIGHT };

test.each<[string, Slot, number]>([
  ['the strip has grown into', 'upNext', -DeviceHeight],
  ['the card before has come down to', 'previous', DeviceHeight],
])('after a drag %s the place of the card in the middle', (_what, slot, drag) => {
  // The next strip may have begun to rise.
  const { top, height } = cardAt(slot, drag, size, { entrance: ENTRANCE });
  expect(top).toBeCloseTo(inTheMiddle.top);
  expect(height).toBeCloseTo(inTheMiddle.height);
});

test('at rest only the strip is in view, and not even that if she has switched it off', () => {
  const { top, height } = cardAt('previous', 0, size);
  expect(top + height).toBeLessThan(0);
  expect(cardAt('upNext', 0, size).top).toBeCloseTo((DeviceHeight * 7) / 8);
  expect(cardAt('upNext', 0, { ...size, foot: 24 }).top).toBeCloseTo((DeviceHeight * 7) / 8 - 24);
  expect(cardAt('upNext', 0, size, { isShown: false }).top).toBeGreaterThanOrEqual(DeviceHeight);
});
