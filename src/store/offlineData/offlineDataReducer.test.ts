import type { UnknownAction } from '@reduxjs/toolkit';
import { addWorkoutSearchHistory } from '@/catalogue/state/searchHistory';
import { setCalories } from '@/nutrition/state/nutritionSettings';
import {
  addShoppingListItem,
  changeShoppingListItem,
  deleteShoppingListItem,
  storeShoppingListCheckedItems,
  toggleShoppingListItem,
} from '@/nutrition/state/shoppingList';
import { storeWeeklyPlanner } from '@/planner/state/weeklyPlanner';
import type { UserProfile } from '@/services/profile/UserProfile';
import { storeUserWorkouts } from '@/workout/state/userWorkouts';
import { aSlot } from '@/workout/testing/aSlot';
import type { UserWorkout } from '@/workout/types';
import {
  ADD_WORKOUT_TO_FAVOURITE,
  LOGOUT,
  NOTIFICATION_READ,
  NOTIFICATION_RECEIVED,
  REMOVE_WORKOUT_FROM_FAVOURITE,
  USER_WORKOUT_RESTARTED,
  WORKOUT_COMPLETE,
} from '../actionTypes';
import {
  clearOfflineExerciseNotesAndSets,
  type ExerciseLogRecord,
  saveOfflineNotesAndSets,
} from './exerciseLog';
import { offlineDataReducer } from './offlineDataReducer';
import { ownerOfDevice } from './owner';
import { storeProfileData } from './profileData';
import {
  completeOfflineSession,
  offlineWorkoutSynced,
  removeSession,
  restartOfflineSession,
  savedCopyOf,
  storeSession,
  unsentCompletions,
} from './savedSessions';

const stateAfter = (...actions: UnknownAction[]) =>
  actions.reduce(offlineDataReducer, offlineDataReducer(undefined, { type: 'start' }));

describe('a workout on the device', () => {
  const saved = storeSession({
    day_id: 7,
    data: { id: 7, name: 'Legs', userWorkout: { id: 70 }, exercises: [[aSlot()]] },
  });
  const completed = completeOfflineSession({
    workoutId: 7,
    workoutName: 'Legs',
    userWorkoutId: 70,
    completedAt: '2025-03-01',
    skippedWarmup: true,
  });
  const onAnotherDay = completeOfflineSession({ workoutId: 7, userWorkoutId: 71 });
  const synced = offlineWorkoutSynced(completed.payload);
  const unsent = {
    completed: true,
    completionSynced: false,
    completedAt: '2025-03-01',
    skippedWarmup: true,
    userWorkout: { id: 70 },
  };

  test.each<[string, UnknownAction[], object | undefined]>([
    ['completed', [saved, completed], { ...unsent, name: 'Legs' }],
    ['completed for another day of the planner', [saved, onAnotherDay], saved.data],
    ['completed, never saved', [completed], { ...unsent, name: 'Legs', isNotSavedByUser: true }],
    ['saved again before its completion was sent', [saved, completed, saved], saved.data],
    ['completed and sent', [saved, completed, synced], { name: 'Legs', completionSynced: true }],
    ['completed and sent, never saved', [completed, synced], undefined],
    ['saved again after it was sent', [saved, completed, synced, saved], saved.data],
    ['removed', [saved, removeSession(7)], undefined],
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
    expect(stateAfter(completed, saved, synced).savedSessions).toEqual({ 7: saved.data });
  });

  test('a second completion leaves nothing of the first', () => {
    const again = completeOfflineSession({ workoutId: 7, completedAt: '2025-03-04' });
    expect(stateAfter(saved, completed, synced, again).savedSessions[7]).toMatchObject({
      completedAt: '2025-03-04',
      skippedWarmup: undefined,
      userWorkout: undefined,
    });
  });

  const onAnotherPhone = { id: 70, completed: true } as UserWorkout;
  const startedAnew = { type: USER_WORKOUT_RESTARTED, payload: { id: 70 } };
  test.each<[string, UnknownAction[], object | undefined]>([
    ['until it is done', [saved, completed], undefined],
    ['also on another phone', [saved, storeUserWorkouts([onAnotherPhone])], undefined],
    [
      'as her planner tells',
      [saved, storeWeeklyPlanner('', '', [onAnotherPhone], false)],
      undefined,
    ],
    ['and again when she starts it anew', [saved, completed, synced, startedAnew], { id: 70 }],
  ])('belongs to the day that it was saved for %s', (_story, actions, expected) => {
    expect(savedCopyOf(stateAfter(...actions).savedSessions, 7)?.userWorkout).toEqual(expected);
  });

  describe('a completion that was not sent', () => {
    const again = completeOfflineSession({ workoutId: 7, endDate: '2025-03-04T10:00:00Z' });
    const waiting = (...actions: UnknownAction[]) =>
      unsentCompletions(stateAfter(...actions).savedSessions).map(
        ({ completionId }) => completionId,
      );
    const [first, second] = [completed.payload.completionId, again.payload.completionId];

    test.each<[string, UnknownAction[], string[]]>([
      ['waits beside a later one', [saved, completed, again], [first, second]],
      ['also when the workout was never saved', [completed, again], [first, second]],
      ['outlives its workout', [saved, completed, removeSession(7)], [first]],
      ['and a new start of it', [saved, completed, restartOfflineSession(7)], [first]],
      ['leaves alone', [saved, completed, again, synced], [second]],
      ['the later one too', [completed, again, offlineWorkoutSynced(again.payload)], [first]],
    ])('%s', (_story, actions, expected) => {
      expect(waiting(...actions)).toEqual(expected);
    });

    test('leaves nothing behind when all are sent', () => {
      const sent = [synced, offlineWorkoutSynced(again.payload)];
      expect(stateAfter(completed, again, ...sent).savedSessions).toEqual({});
      const { savedSessions } = stateAfter(saved, completed, again, ...sent);
      expect(savedSessions).toEqual({ 7: expect.objectContaining({ completionSynced: true }) });
    });
  });
});

describe('the log of what was done offline', () => {
  const squat: ExerciseLogRecord = {
    exerciseId: 1,
    exerciseGroup: 'WARM_UP',
    exerciseType: 'SINGLE',
    workoutExerciseId: 4,
    workoutId: 7,
  };

  test('only what was sent leaves it', () => {
    const { workoutId: _, ...slot } = squat;
    const sent = [squat, { ...slot, workout_id: 7 }].map(saveOfflineNotesAndSets);
    const kept = [
      { ...squat, exerciseId: 2 },
      { ...squat, exerciseGroup: 'ROUND_1' },
      { ...squat, exerciseType: 'SUPERSET' },
      { ...squat, workoutExerciseId: 5 },
      { ...squat, workoutId: 8 },
      // Logged while the others were on their way.
      squat,
    ].map(saveOfflineNotesAndSets);
    const recordIds = sent.map(({ payload }) => payload.recordId);
    const state = stateAfter(
      ...sent,
      ...kept,
      clearOfflineExerciseNotesAndSets({ ...slot, workoutId: 7, recordIds }),
    );
    expect(state.savedNotesAndSetsOffline).toEqual(kept.map(({ payload }) => payload));
  });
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

test('signing out leaves the calories, and what its owner has trained and the server lacks', () => {
  const squat = {
    exerciseId: 1,
    exerciseGroup: 'WARM_UP',
    exerciseType: null,
    workoutExerciseId: 4,
  };
  const done = completeOfflineSession({
    workoutId: 7,
    workoutName: 'Legs',
    completedAt: '2025-03-01',
  });
  const logged = saveOfflineNotesAndSets({ ...squat, workoutId: 7 });
  const data = stateAfter(
    storeProfileData({ id: 5, email: 'a@example.com' } as UserProfile),
    setCalories(1800),
    addWorkoutSearchHistory('a'),
    storeSession({ day_id: 7, data: { id: 7, exercises: [[aSlot()]] } }),
    storeSession({ day_id: 8, data: { id: 8 } }),
    done,
    logged,
    { type: LOGOUT },
  );
  const { savedSessions, ...others } = data;
  expect(unsentCompletions(savedSessions)).toMatchObject([{ id: 7, completedAt: '2025-03-01' }]);
  expect(JSON.stringify(savedSessions)).not.toContain('exercise_group');
  const { savedSessions: _, ...defaults } = stateAfter();
  const savedNotesAndSetsOffline = [logged.payload];
  expect(others).toEqual({ ...defaults, calories: 1800, savedNotesAndSetsOffline, leftBy: 5 });
  expect(ownerOfDevice(data)).toBe(5);
});
