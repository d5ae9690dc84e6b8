import { categoryAndDifficulty, inStartCase } from './workoutTexts';

test('a difficulty in words', () => {
  expect(inStartCase('BEGINNER_INTERMEDIATE')).toBe('Beginner Intermediate');
  expect(inStartCase(null)).toBe('');
});

test.each([
  [{ category: { name: 'Yoga' }, difficulty: 'BEGINNER' }, 'Yoga | Beginner'],
  [{ category: { name: 'Yoga' } }, 'Yoga'],
  [{ category: null, difficulty: null }, ''],
])('a class %j is classified as "%s"', (workout, text) => {
  expect(categoryAndDifficulty(workout)).toBe(text);
});
