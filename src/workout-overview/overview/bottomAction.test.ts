import { bottomAction, type OverviewState } from './bottomAction';

const planned: OverviewState = {
  isLoaded: true,
  hasExercises: true,
  isPlayerShown: false,
  workoutStarted: false,
  workoutCompleted: false,
  plannedFor: '2025-03-05',
  introPages: [],
  canAddToPlanner: false,
};
const inProgram = { isUserGuide: true };
const missed = { isUserGuide: true, hideWorkout: true };
const start = { kind: 'start', label: 'Start Workout', canRecover: false };

test.each<[string, Partial<OverviewState>, object]>([
  ['a workout', {}, start],
  ['one that begins with pages', { introPages: [{}] }, { ...start, label: 'Next' }],
  ['one that may begin with pages', { introPages: undefined }, { ...start, label: null }],
  ['one whose pages did not come', { introPages: null }, start],
  ['one that is on its way', { isLoaded: false, hasExercises: false }, { kind: 'loading' }],
  ['one without exercises', { hasExercises: false }, { kind: 'notAvailable' }],
  ['one that runs, under its player', { isPlayerShown: true }, { kind: 'none' }],
  ['one that runs', { workoutStarted: true }, { kind: 'none' }],
  ['one that is done', { workoutCompleted: true }, { kind: 'none' }],
  ['one to plan', { canAddToPlanner: true }, { kind: 'addToPlanner', disabled: false }],
  ['one of another week of her program', inProgram, { kind: 'scheduled', date: '2025-03-05' }],
  ['one of this week', { ...inProgram, isThisWeekWorkout: true }, start],
  [
    'one of her program that is done',
    { ...inProgram, workoutCompleted: true, completedAt: '2025-03-06' },
    { kind: 'completed', date: '2025-03-06' },
  ],
  ['one that she missed', missed, { ...start, canRecover: true }],
  ['the same from the dashboard', { ...missed, cameFromNextUpOrToday: true }, start],
  ['the same from its saved copy', { ...missed, offline: true }, start],
])('%s', (_what, change, action) => {
  expect(bottomAction({ ...planned, ...change })).toEqual(action);
});
