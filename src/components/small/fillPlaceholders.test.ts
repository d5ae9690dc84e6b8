import { fillPlaceholders } from './fillPlaceholders';

test.each([
  ['each value in its place', '[count] / [goal]', { count: 3, goal: 12 }, '3 / 12'],
  ['only the first of two', '[name], [name]', { name: 'Ana' }, 'Ana, [name]'],
  ['no value', 'Hi [name]', {}, 'Hi [name]'],
  ['a value that names a later one', '[a]', { a: '[b]!', b: 'yes' }, 'yes!'],
  ['a value with dollar signs', 'Hi [name]', { name: 'Mon$& $$' }, 'Hi Mon$& $$'],
])('%s', (_what, text, data, filled) => {
  expect(fillPlaceholders(text, data)).toBe(filled);
});
