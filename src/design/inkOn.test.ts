import { inkOn } from './inkOn';
import { PrimaryColour } from './theme';

const { Midnight, White, IceBlue, FireOrange } = PrimaryColour;

test.each([
  [Midnight, White],
  ['#00506E', White],
  [IceBlue, Midnight],
  [FireOrange, Midnight],
  ['', Midnight],
  [null, Midnight],
])('on %s a text is %s', (ground, ink) => {
  expect(inkOn(ground)).toBe(ink);
});
