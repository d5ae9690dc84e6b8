import { type AnimationFile, framesOf } from './animationFile';

const badge: AnimationFile = {
  ...{ v: '5.7.0', fr: 60, ip: 0, op: 240, w: 100, h: 100, assets: [], layers: [] },
  markers: [
    { cm: 'Progress fill 1', tm: 0, dr: 60 },
    { cm: 'Progress fill 16', tm: 60, dr: 180 },
  ],
};

test.each([
  ['the whole', undefined, [0, 239]],
  ['a named part, without the first frame of the next', 'Progress fill 1', [0, 59]],
  ['its last part', 'Progress fill 16', [60, 239]],
  ['some of its frames', [10, 20] as [number, number], [10, 20]],
  ['a part that it lacks', 'Progress fill 17', undefined],
])('%s', (_what, part, frames) => {
  expect(framesOf(badge, part)).toEqual(frames);
});
