import { savedLabel } from './savedLabel';
import { savedPath } from './saveMedia';

test.each([
  ['https://example.com/moves/squat.mp4', '/7_squat.mp4'],
  ['https://example.com/squat.mp4?Signature=a/b#1', '/7_squat.mp4'],
  ['https://example.com/..%2F..%2Froot', '/7_.._2F.._2Froot'],
])('%s is kept at %s', (address, path) => {
  expect(savedPath(7, address)).toBe(path);
});

test.each([
  ['Week 10', 'Week 10 - W10 '],
  ['Week', 'Week'],
  ['Day 2', 'Day 2'],
  [undefined, ''],
])('a workout of %s is labelled "%s"', (group, label) => {
  expect(savedLabel(group)).toBe(label);
});
