import { cardOffset } from './steps';

test.each([
  ['under the planner', { y: 60, height: 200 }, 1, 280],
  ['above the menu', { y: 500, height: 180 }, 3, 320],
  ['clear of the open wheel', { y: 700, height: 80 }, 4, 400],
])('the card stands %s', (_where, frame, step, offset) => {
  expect(cardOffset(frame, 160, step)).toBe(offset);
});
