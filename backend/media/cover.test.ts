/*
 * Checks that a cover's path can be read back into the same cover, that paths with unknown parts
 * are refused, and that no figure lacks its drawing.
 */
import { type Cover, cover, readCover } from './cover';
import { readDrawing } from './drawings';
import { figures } from './figures';

test.each<Cover>([
  {
    shape: 'tall',
    gradient: 'ocean',
    figure: 'woman-lifting-weights-medium-dark',
    beside: [],
    shade: true,
  },
  {
    shape: 'square',
    gradient: 'sand',
    figure: 'green-salad',
    beside: ['avocado', 'lemon'],
    shade: false,
  },
])('a path gives the cover it was made for: $figure', (asked) => {
  expect(readCover(cover(asked))).toEqual(asked);
});

// Plain objects inherit constructor and toString, so these two cases catch a lookup that accepts
// more than an object's own keys.
test.each([
  ['an unknown figure', '/media/covers/tall/ocean/nobody.png'],
  ['an unknown gradient', '/media/covers/tall/constructor/avocado.png'],
  ['an unknown shape', '/media/covers/toString/ocean/avocado.png'],
  ['markup', '/media/covers/tall/ocean/avocado"><script>.png'],
  ['a drawing too many', '/media/covers/portrait/ocean/woman-dark_avocado.png'],
])('refuses %s', (_what, path) => {
  expect(readCover(path)).toBeUndefined();
});

test('every figure has its drawing', () => {
  // Comparing with an empty list makes a failure name the figures concerned.
  expect(figures.filter((name) => !readDrawing(name))).toEqual([]);
});
