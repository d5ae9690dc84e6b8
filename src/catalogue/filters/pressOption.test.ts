/*
 * Checks that a checkbox adds to the choice, any other type replaces it, and a second press takes
 * the option away again.
 */
import { pressOption } from './pressOption';

test.each([
  ['checkbox', [], 'Mat', ['Mat']],
  ['checkbox', ['Mat', 'Ball'], 'Bench', ['Mat', 'Ball', 'Bench']],
  ['checkbox', ['Mat', 'Ball'], 'Mat', ['Ball']],
  ['radio', ['Mat'], 'Ball', ['Ball']],
  ['radio', ['Mat'], 'Mat', []],
  ['slider', ['Mat'], 'Ball', ['Ball']],
])('of a %s with %j, a press on %s leaves %j', (type, chosen, option, left) => {
  expect(pressOption({ type }, chosen, option)).toEqual(left);
});
