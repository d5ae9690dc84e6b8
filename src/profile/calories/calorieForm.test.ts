/*
 * Checks the pure rules behind the calorie form: when it is complete, what may be typed as a
 * weight, how age is counted and which stored records can be used again.
 */
import type { MacrosRecord } from '@/helpers/nutritionRecords';
import { ageOf, answersOf, type CalorieForm, calculatorInput, isWeight } from './calorieForm';

/**
 * Has no weightUnit on purpose of the first test, which expects 'kg' in its place.
 */
const form: CalorieForm = {
  weight: '60',
  feet: [5],
  inches: [0],
  goal: ['Maintain Weight'],
  activityLevel: ['2-3x per week exercise.'],
};

test('a full form gives the calculator its numbers, kilograms unless she chose', () => {
  // Zero inches and the goal's value 0 must pass as answers, so a check for truthiness would fail
  // here.
  expect(calculatorInput(form, '30')).toEqual({
    weight: '60',
    weightUnit: 'kg',
    feet: 5,
    inches: 0,
    age: '30',
    goal: 0,
    activityLevel: 1.3,
  });
});

test.each<[string, CalorieForm, string]>([
  ['her date of birth', form, ''],
  ['the weight', { ...form, weight: '' }, '30'],
  ['the inches', { ...form, inches: undefined }, '30'],
  ['the goal', { ...form, goal: undefined }, '30'],
])('nothing is reckoned without %s', (_missing, answers, age) => {
  expect(calculatorInput(answers, age)).toBeUndefined();
});

// Judged at each keystroke, so '70.' must pass on the way to '70.5'. '.5' fails because a digit
// has to come first.
test.each([
  ['', true],
  ['70', true],
  ['70.', true],
  ['70.5', true],
  ['70.5.', false],
  ['.5', false],
  ['7o', false],
])('"%s" as a weight: %s', (text, isTaken) => {
  expect(isWeight(text)).toBe(isTaken);
});

test('her age changes on her birthday', () => {
  // Noon in local time, a day before the birthday and on it: 29 full years, then 30.
  const ageOn = (day: string) => ageOf('1994-05-08', new Date(`${day}T12:00`));
  expect([ageOn('2024-05-07'), ageOn('2024-05-08')]).toEqual(['29', '30']);
  expect(ageOf(undefined, new Date())).toBe('');
});

test('the form opens with her last answers, but not with those of another form', () => {
  // isSaving is no answer and must not come through.
  const record = { profile: { ...form, isSaving: true } } as unknown as MacrosRecord;
  expect(answersOf(record)).toEqual(form);
  // Here the goal is plain text instead of a list.
  const early = { profile: { ...form, goal: 'Maintain Weight' } } as unknown as MacrosRecord;
  expect(answersOf(early)).toBeUndefined();
});
