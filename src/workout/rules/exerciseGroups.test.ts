import {
  getCircuitIndex,
  isRoundButNotFirstRound,
  shouldDisplayGroupPreview,
} from './exerciseGroups';
import { getAlternativeExercise } from './getAlternativeExercise';

test('groups by their keys', () => {
  expect(['CIRCUIT_TWO', 'CIRCUIT_FOUR', 'WARM_UP'].map(getCircuitIndex)).toEqual([1, 3, -1]);
  expect(['ROUND_1', 'ROUND_2', 'WARM_UP'].map(isRoundButNotFirstRound)).toEqual([
    false,
    true,
    false,
  ]);
});

test.each([
  [{ grouping_type: 'EMOM' }, true],
  [{ grouping_type: 'ROUNDS' }, false],
  [{ grouping_type: 'ROUNDS', optional: true }, true],
  [undefined, false],
])('the player introduces %j: %s', (workout_group, introduced) => {
  expect(shouldDisplayGroupPreview({ workout_group })).toBe(introduced);
});

test('a swap holds for its place in its workout alone', () => {
  const lunge = { id: 9, name: 'Lunge' };
  const swaps = {
    1: {
      workoutExercises: {
        20: { ABS: { alternativeExercises: { 5: 9 }, customExercises: { 9: lunge } } },
      },
    },
  };
  const planned = { exercise: { id: 5 } };
  expect(getAlternativeExercise(planned, swaps, 1, 20, 'ABS')).toBe(lunge);
  expect(getAlternativeExercise(planned, swaps, 1, 20, 'FINISHER')).toBeUndefined();
  expect(getAlternativeExercise({ exercise: { id: 6 } }, swaps, 1, 20, 'ABS')).toBeUndefined();
  expect(getAlternativeExercise(planned, undefined, 1, 20, 'ABS')).toBeUndefined();
});
