/*
 * Follows one workout through being added to the favourites and taken back, with haptics and
 * analytics replaced by mocks. The calls of both steps pile up in the same mocks, so the order of
 * the steps matters to the counts and lists checked.
 */
import { mediumHapticFeedback } from '@/platform/haptics';
import { Analytics } from '@/services/analytics/Analytics';
import { getToggleFavouriteHelper } from './getToggleFavouriteHelper';

jest.mock('@/platform/haptics', () => ({ mediumHapticFeedback: jest.fn() }));

test('a favourite is added with a touch and taken back without one', () => {
  const track = jest.spyOn(Analytics, 'track').mockImplementation();
  const increment = jest.spyOn(Analytics, 'increment').mockImplementation();
  const [add, remove] = [jest.fn(), jest.fn()];
  const workout = {
    id: 7,
    name: 'Abs',
    trainer: { id: 1, first_name: 'Coria', last_name: 'Arlen' },
  };

  getToggleFavouriteHelper([], add, remove)(workout, true);
  expect(add).toHaveBeenCalledWith({ workout });
  expect(mediumHapticFeedback).toHaveBeenCalledTimes(1);

  getToggleFavouriteHelper([7], add, remove)(workout, false);
  expect(remove).toHaveBeenCalledWith({ workout });
  // Still one: the count includes the touch from adding, so taking back has made none.
  expect(mediumHapticFeedback).toHaveBeenCalledTimes(1);

  const props = {
    'Workout Name': 'Abs',
    'Is New': false,
    'Guide Workout': false,
    'Trainer Name': 'Coria Arlen',
  };
  // `Favourited` tells the state before the tap, hence No when adding and Yes when taking back.
  expect(track.mock.calls).toEqual([
    ['Workouts Favourited', { ...props, Favourited: 'No' }],
    ['Workouts Unfavourited', { ...props, Favourited: 'Yes' }],
  ]);
  expect(increment.mock.calls.map(([, by]) => by)).toEqual([1, -1]);
});
