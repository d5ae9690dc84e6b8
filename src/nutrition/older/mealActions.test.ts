/*
 * Compares the actions that a row offers with an expected list of names.
 */
import { mealActions } from './mealActions';

/**
 * An undefined action counts like a false one. Names keep the order in which `mealActions` returns
 * its keys.
 */
const offered = (row: Parameters<typeof mealActions>[0]) =>
  Object.entries(mealActions(row)).flatMap(([action, isOffered]) => (isOffered ? action : []));

test.each([
  ['a planned meal', { mealPlanMeal: true }, ['swapAndDelete']],
  ['a planned meal that was eaten', { mealPlanMeal: true, isEaten: true }, ['favourite']],
  ['a free time of the plan', { mealPlanMeal: true, Empty: true }, []],
  ['a search result', { searchResult: true }, ['favourite']],
  ['a search result for the plan', { searchResult: true, showAddButton: true }, ['add']],
])('%s offers what fits it', (_name, row, actions) => {
  expect(offered(row)).toEqual(actions);
});
