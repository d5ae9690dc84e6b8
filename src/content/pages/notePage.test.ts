import type { GuideNote } from '../api/guideNote';
import { nextHowTo, notePage } from './notePage';

const note: GuideNote = {
  title: 'Slow down',
  content: '<p>Three seconds</p>',
  imageUrl: '/note.png',
  howTos: [
    { title: 'Brace', subtitle: 'Make a wall', content: '<p>Hands</p>' },
    { title: 'Breathe', videoUrl: '/breathe.mp4' },
  ],
};
const opened = { headerImage: '/workout.png', title: 'Lower Body', weekNumber: 4 };

test('each page has its own texts, and the picture of the workout where it has none', () => {
  expect(notePage(note, opened)).toEqual({
    header: { image: '/note.png', title: 'Slow down', videoUrl: undefined },
    body: { html: '<p>Three seconds</p>', title: 'Lower Body', subtitle: 'Week 4' },
  });
  expect(notePage(note, { ...opened, orderPosition: 0 })).toEqual({
    header: { image: '/workout.png', title: 'Brace', videoUrl: undefined },
    body: { html: '<p>Hands</p>', title: 'Make a wall', subtitle: undefined },
  });
  expect(notePage(undefined, opened).header).toMatchObject({
    image: '/workout.png',
    title: 'Training notes',
  });
});

test('the pages follow each other until the last one', () => {
  expect([undefined, 0, 1].map((place) => nextHowTo(note, place))).toEqual([0, 1, null]);
  expect(nextHowTo({ ...note, howTos: [] })).toBeUndefined();
});
