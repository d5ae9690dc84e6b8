import { savedLabel } from './savedLabel';
import { savedPath } from './saveMedia';

test.each([
  ['https://example.com/squat.mp4?Signature=a/b#1', /^\/7_\w+_squat\.mp4$/],
  ['https://example.com/..%2F..%2Froot', /^\/7_\w+_\.\._2F\.\._2Froot$/],
])('%s is kept at a path like %s', (address, path) => {
  expect(savedPath(7, address)).toMatch(path);
});

test('files of the same name are kept apart, and a new signature replaces the file', () => {
  const own = savedPath(7, 'https://example.com/squat/video.mp4?Signature=a');
  expect(savedPath(7, 'https://example.com/lunge/video.mp4')).not.toBe(own);
  expect(savedPath(7, 'https://example.com/squat/video.mp4?Signature=b')).toBe(own);
});

test.each([
  ['Week 10', 'Week 10 - W10 '],
  ['Week', 'Week'],
  ['Day 2', 'Day 2'],
  [undefined, ''],
])('a workout of %s is labelled "%s"', (group, label) => {
  expect(savedLabel(group)).toBe(label);
});
