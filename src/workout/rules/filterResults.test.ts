import {
  getFilterWorkoutsButtonProps,
  getTextForTotalFilteredWorkoutsShown,
} from './filterResults';

const none = { trainers: [], types: [] };
const some = { trainers: [], types: ['CARDIO'] };

test.each([
  ['no filter', false, none, 0, 'Show all workouts', false],
  ['a filter', false, some, 12, '12 - Show Workouts', false],
  ['a filter that leaves nothing', false, some, 0, '0 - Show Workouts', true],
  ['a filter before its answer', true, some, undefined, 'Show Workouts', true],
])('with %s', (_what, isFetching, selected, count, label, disabled) => {
  expect(getFilterWorkoutsButtonProps(isFetching, selected, count)).toEqual({ label, disabled });
});

test.each([
  [10, 5, 'Showing 5 out of 10 workouts'],
  [1, 1, 'Showing 1 out of 1 workout'],
  [0, 0, 'Showing 0 workout'],
  [undefined, 0, ''],
])('%p found, %d shown', (total, shown, text) => {
  expect(getTextForTotalFilteredWorkoutsShown(total, shown)).toBe(text);
});
