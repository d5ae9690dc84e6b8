import { createStore, persistConfig } from '../store';

/** What an earlier release of the app left on a phone, as it stands there. */
const offlineData = {
  savedSessions: {
    7: {
      id: 7,
      name: 'Leg Day',
      exercises: [],
      downloadTime: '2026-12-01T08:00:00',
      ttl: { hours: 240 },
      completionId: '263ba8e6-9959-4d1f-ab9d-30a7c9b365ab',
      place: 1,
      completed: true,
      completionSynced: false,
      completedAt: '2026-12-02',
      userWorkout: { id: 70 },
    },
  },
  diet: null,
  profileData: { id: 5, email: 'member@example.com' },
  calories: 1900,
  savedNotesAndSetsOffline: [
    {
      exerciseId: 1,
      exerciseGroup: 'resistance',
      exerciseType: null,
      workoutExerciseId: 11,
      workoutId: 7,
      sets: [{ reps: 8, weight: 20 }],
      notes: '',
      recordId: 'd521adb0-83ed-4bfb-8109-787265174891',
    },
  ],
  checkedShoppingListItems: { '2026-11-30': { Oats: true } },
  circuitGuideCompletedOffline: [
    { workoutId: 9, uniqueId: 'c1', completedAt: '2026-12-02T10:00:00Z', exerciseData: {} },
  ],
  measurementUnits: ['GRAMS', 'ML', 'Bunch'],
  userShoppingList: { '2026-11-30': [{ id: 'dba83a4f', text: 'Candles', completed: false }] },
  exploreSearchData: ['legs'],
  nutritionSettings: {
    dietType: { id: 'vegan', name: 'Vegan' },
    calorieRange: null,
    isLoading: false,
    availableDietTypes: [],
    availableCalorieRanges: [],
    initialFetched: true,
  },
};

test('a phone finds all that an earlier release kept on it', async () => {
  const save = {
    number: 1,
    base: { copy: 0, length: 0 },
    changes: [{ path: ['offlineData'], value: offlineData }],
  };
  const rows = new Map([['root.1', JSON.stringify(save)]]);
  const { store, persistor } = createStore({
    ...persistConfig,
    storage: {
      getItem: async (key) => rows.get(key) ?? null,
      setItem: async () => {},
      multiRemove: async () => {},
    },
  });
  await persistor.restored;

  expect(store.getState().offlineData).toMatchObject(offlineData);
});
