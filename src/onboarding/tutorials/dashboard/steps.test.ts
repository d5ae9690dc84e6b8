/*
 * Checks where placeCard puts a card 160 high.
 */
import { placeCard } from './steps';

// The second case shows the limit: 330 + 190 + 20 + 160 is 700, more than 640, so the card goes
// above.
test.each([
  ['under the planner', { y: 60, height: 200 }, 1, 800, { isAbove: false, offset: 280 }],
  [
    'above the next workout on a low phone',
    { y: 330, height: 190 },
    2,
    640,
    { isAbove: true, offset: 150 },
  ],
  ['above the menu', { y: 500, height: 180 }, 3, 800, { isAbove: true, offset: 320 }],
  ['clear of the open wheel', { y: 700, height: 80 }, 4, 800, { isAbove: true, offset: 400 }],
])('the card stands %s', (_where, frame, step, room, place) => {
  expect(placeCard(frame, { cardHeight: 160, room, step })).toEqual(place);
});
