import { workoutActions } from './workoutActions';

const planned = { isPlannedWorkout: true, canShowMoreAction: true, displayFavouriteIcon: true };

test.each([
  ['a workout of the plan', {}, ['favourite', 'planner', 'more']],
  ['one that is not planned', { isPlannedWorkout: false }, ['favourite', 'planner']],
  ['one with a fixed day', { hideCalendarIcon: true }, ['favourite', 'more']],
  ['one of a competition', { workoutColor: 'COMPETITION_CHALLENGE' }, ['favourite']],
  ['one on the device', { offline: true }, ['favourite']],
])('%s offers what can be done with it', (_name, workout, actions) => {
  const offered = Object.entries(workoutActions({ ...planned, ...workout }));
  expect(offered.flatMap(([action, isOffered]) => (isOffered ? action : []))).toEqual(actions);
});
