import { openExternal } from '@/platform/openExternal';
import type { Trainer } from '@/programs/types';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import type { BackendItemData, ClickAction } from '../types';
import { openContentItem } from './openContentItem';
import { setupClickAction } from './setupClickAction';

jest.mock('@/platform/openExternal');

const navigate = jest.fn();
const push = jest.fn();
const navigation = { navigate, push } as unknown as Navigation;
const lina = { id: 3, first_name: 'Lina', last_name: 'Corvel' } as Trainer;
afterEach(() => jest.clearAllMocks());

const press = (action: ClickAction) =>
  setupClickAction(action, navigation, [lina], { fromSearchScreen: true, title: 'Legs' })();

test('a content page opens above the one that is open, each time, and knows where she came from', () => {
  press({ type: 'workout-tab-v2-content-screen', contentScreenId: 'legs' });
  press({ type: 'workout-tab-v2-content-screen', contentScreenId: 'legs' });
  expect(push.mock.calls).toEqual(
    Array(2).fill(['ContentScreen', { pageId: 'legs', fromSearchScreen: true, title: 'Legs' }]),
  );
});

test.each<[ClickAction, string, object | undefined]>([
  [{ type: 'actions-programs-view' }, 'CategorisedPrograms', { explore: true }],
  [
    { type: 'actions-open-program-screen', programId: 7 },
    'ChooseProgram',
    { guide: { id: 7 }, explore: true, changePlan: false },
  ],
  [
    { type: 'actions-open-trainer-screen', trainerId: 3 },
    'TrainerOverviewScreen',
    { trainer: lina, explore: true, title: 'Lina Corvel' },
  ],
  [
    { type: 'actions-open-meals-by-diet-type-and-time-slot', timeSlot: 'lunch', dietTypeId: null },
    'SearchMeals',
    { timeSlot: 'lunch', dietTypeId: undefined },
  ],
])('%j opens %s', (action, route, params) => {
  press(action);
  expect(navigate.mock.calls).toEqual([[route, params]]);
});

test.each<ClickAction>([
  {},
  { type: 'workout-tab-v2-content-screen' },
  { type: 'actions-open-program-screen', programId: null },
  { type: 'actions-open-trainer-screen', trainerId: 4 },
  { type: 'actions-open-meals-by-diet-type-and-time-slot' },
  { type: 'actions-external-link' },
  { type: 'actions-open-meal-screen' },
  { type: 'of-a-later-version' as 'actions-open-meal-screen' },
])('%j does nothing', (action) => {
  press(action);
  expect([...navigate.mock.calls, ...push.mock.calls]).toEqual([]);
  expect(openExternal).not.toHaveBeenCalled();
});

const child = { id: 2, is_home_workout: true };
test.each<[string, Partial<BackendItemData>, string, object]>([
  ['a workout', { type_of_workout: 'standard' }, 'WorkoutOverview', {}],
  ['a class', { type_of_workout: 'guide_challenge' }, 'OnDemandOverview', {}],
  ['a group', { children: [child] }, 'WorkoutGroup', { workoutGroupName: 'Legs' }],
  [
    'a group of groups',
    { children: [{ id: 5, children: [child, { id: 3 }] }, null as never, child] },
    'TabbedWorkoutGroup',
    { totalWorkouts: 2, totalHomeOnlyWorkouts: 1 },
  ],
])('%s opens on its own screen', (_what, data, route, params) => {
  const itemData = { id: 1, name: 'Legs', ...data };
  openContentItem({ itemType: 'StandardWorkout', itemData }, navigation);
  expect(navigate.mock.calls).toEqual([[route, expect.objectContaining(params)]]);
});

test('a challenge comes whole from the server, and not with the little that a page tells of it', () => {
  const itemData = { id: 1, name: 'Legs', children: [child] };
  openContentItem({ itemType: 'MultiDayChallenge', itemData }, navigation);
  expect(navigate.mock.calls).toEqual([['WorkoutChallengeOverview', { workout: { id: 1 } }]]);
});
