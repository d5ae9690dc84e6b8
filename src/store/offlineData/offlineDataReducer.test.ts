import type { UnknownAction } from '@reduxjs/toolkit';
import {
  ADD_WORKOUT_TO_FAVOURITE,
  LOGOUT,
  NOTIFICATION_READ,
  NOTIFICATION_RECEIVED,
  REMOVE_WORKOUT_FROM_FAVOURITE,
  WORKOUT_COMPLETE,
} from '../actionTypes';
import { clearOfflineExerciseNotesAndSets, saveOfflineNotesAndSets } from './exerciseLog';
import { setCalories } from './nutrition';
import { offlineDataReducer } from './offlineDataReducer';
import {
  completeOfflineSession,
  offlineWorkoutSynced,
  removeOfflineSession,
  storeSession,
} from './savedSessions';
import { addWorkoutSearchHistory } from './searchHistory';
import {
  addShoppingListItem,
  changeShoppingListItem,
  deleteShoppingListItem,
  storeShoppingListCheckedItems,
  toggleShoppingListItem,
} from './shoppingList';

const stateAfter = (...actions: UnknownAction[]) =>
  actions.reduce(offlineDataReducer, offlineDataReducer(undefined, { type: 'start' }));

describe('a workout on the device', () => {
  const saved = storeSession({
    day_id: 7,
    data: { id: 7, name: 'Legs', userWorkout: { id: 70 }, exercises: [[{ exercise: {} }]] },
  });
  const completed = completeOfflineSession({
    workoutId: 7,
    workoutName: 'Legs',
    userWorkoutId: 71,
    completedAt: '2025-03-01',
    skippedWarmup: true,
  });
  const synced = offlineWorkoutSynced(7);
  const unsent = {
    completed: true,
    completionSynced: false,
    completedAt: '2025-03-01',
    skippedWarmup: true,
    userWorkout: { id: 71 },
  };

  test.each<[string, UnknownAction[], object | undefined]>([
    ['completed for another day of the planner', [saved, completed], { ...unsent, name: 'Legs' }],
    ['completed, never saved', [completed], { ...unsent, name: 'Legs', isNotSavedByUser: true }],
    ['saved again before its completion was sent', [saved, completed, saved], unsent],
    ['saved after its completion waited alone', [completed, saved], unsent],
    ['completed and sent', [saved, completed, synced], { name: 'Legs', completionSynced: true }],
    ['completed and sent, never saved', [completed, synced], undefined],
    ['saved again after it was sent', [saved, completed, synced, saved], saved.data],
    ['removed', [saved, removeOfflineSession(7)], undefined],
    [
      'done exercise by exercise',
      [saved, { type: WORKOUT_COMPLETE, payload: { workoutId: 7 } }],
      { exercises: [[{ exercise: { completed: true } }]] },
    ],
  ])('%s', (_story, actions, expected) => {
    const session = stateAfter(...actions).savedSessions[7];
    if (expected) expect(session).toMatchObject(expected);
    else expect(session).toBeUndefined();
  });

  test('keeps its exercises when it is saved again, and is then the member’s to keep', () => {
    const session = stateAfter(completed, saved, synced).savedSessions[7];
    expect(session).toMatchObject({ exercises: [[{}]], completionSynced: true });
  });

  test('a second completion leaves nothing of the first', () => {
    const again = completeOfflineSession({ workoutId: 7, completedAt: '2025-03-04' });
    expect(stateAfter(completed, synced, saved, again).savedSessions[7]).toMatchObject({
      completedAt: '2025-03-04',
      skippedWarmup: undefined,
      userWorkout: { id: 70 },
    });
  });
});

test('only the exercise that was sent leaves the log, also where records name the workout otherwise', () => {
  const slot = { exerciseGroup: 'WARM_UP', exerciseType: 'SINGLE', workoutExerciseId: 4 };
  const squat = { ...slot, exerciseId: 1, workoutId: 7 };
  const lunge = { ...slot, exerciseId: 2, workoutId: 7 };
  const oldSquat = { ...slot, exerciseId: 1, workout_id: 7 };
  const otherSquat = { ...slot, exerciseId: 1, workoutId: 8 };
  const log = [squat, lunge, oldSquat, otherSquat].map(saveOfflineNotesAndSets);
  const { savedNotesAndSetsOffline } = stateAfter(...log, clearOfflineExerciseNotesAndSets(squat));
  expect(savedNotesAndSetsOffline).toEqual([lunge, otherSquat]);
});

test.each([
  ['a sixth text drops the oldest', 'f', ['f', 'e', 'd', 'c', 'b']],
  ['a repeated one moves to the front', 'c', ['c', 'e', 'd', 'b', 'a']],
])('searches: %s', (_rule, text, expected) => {
  const searches = ['a', 'b', 'c', 'd', 'e', text].map(addWorkoutSearchHistory);
  expect(stateAfter(...searches).exploreSearchData).toEqual(expected);
});

test('the unread count never falls below none, and a favourite is listed once', () => {
  const favourite = { payload: { workout: { id: 5 } } };
  const read = { type: NOTIFICATION_READ, payload: { id: 1 } };
  const { profileData } = stateAfter(
    { type: NOTIFICATION_RECEIVED },
    read,
    read,
    { type: ADD_WORKOUT_TO_FAVOURITE, ...favourite },
    { type: ADD_WORKOUT_TO_FAVOURITE, ...favourite },
  );
  expect(profileData).toEqual({ num_notifications: 0, favourite_workouts: [5] });
  const removed = { type: REMOVE_WORKOUT_FROM_FAVOURITE, ...favourite };
  expect(stateAfter(removed).profileData).toEqual({});
});

test('own items of a shopping list are found by week and id', () => {
  const [milk, tea] = [addShoppingListItem('2025-W9'), addShoppingListItem('2025-W9')];
  const { userShoppingList } = stateAfter(
    milk,
    tea,
    changeShoppingListItem({ ...milk.payload, text: 'Milk' }),
    toggleShoppingListItem(milk.payload),
    toggleShoppingListItem({ ...tea.payload, selectedWeek: '2025-W10' }),
    deleteShoppingListItem(tea.payload),
  );
  expect(userShoppingList).toEqual({
    '2025-W9': [{ id: milk.payload.id, text: 'Milk', completed: true }],
  });
});

test('a tick counts for the local day that its week starts on', () => {
  const weekStart = new Date(2025, 2, 3, 23, 30);
  const ticked = storeShoppingListCheckedItems({ weekStart, name: 'Oats', isChecked: true });
  expect(stateAfter(ticked).checkedShoppingListItems).toEqual({ '2025-03-03': { Oats: true } });
});

test('signing out leaves the calories and nothing else', () => {
  const defaults = stateAfter();
  const state = stateAfter(setCalories(1800), addWorkoutSearchHistory('a'), { type: LOGOUT });
  expect(state).toEqual({ ...defaults, calories: 1800 });
});
