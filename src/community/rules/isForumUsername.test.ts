import { isForumUsername } from './isForumUsername';

test.each([
  ['é', true],
  ['-maya_1.2', true],
  ['', false],
  [' maya', false],
  ['my-name', false],
  ['maya lifts', false],
])('as a name in the forum "%s" is taken: %s', (text, isTaken) => {
  expect(isForumUsername(text)).toBe(isTaken);
});
