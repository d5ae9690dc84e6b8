type Id = number | string;

// What the first weight tracker told the store about notes and weights. `loggedNotes` and `loggedSets` took its place.

export const addNote = (exercise_id: Id, data: unknown) =>
  ({ type: 'ADD_WEIGHT_NOTE', exercise_id, data }) as const;
export const updateNote = (exercise_id: Id, index: number, data: unknown) =>
  ({ type: 'UPDATE_WEIGHT_NOTE', exercise_id, index, data }) as const;
export const deleteNote = (exercise_id: Id, date: string, text: string) =>
  ({ type: 'DELETE_WEIGHT_NOTE', exercise_id, date, text }) as const;
export const setNoteToHistoric = (data: { exercise_id: Id }) =>
  ({ type: 'SET_NOTE_TO_HISTORIC', data }) as const;
export const storeWeights = (exercise_id: Id, data: unknown) =>
  ({ type: 'ADD_WEIGHTS_DATA', exercise_id, data }) as const;
export const storeSessionsExerciseWeights = (session_exercise_id: Id, data: unknown) =>
  ({ type: 'ADD_SESSION_EXERCISE_WEIGHTS', session_exercise_id, data }) as const;
export const addTempWorkoutSession = (
  day_id: Id,
  session_exercise_id: Id,
  exercise_id: Id,
  data: unknown,
) =>
  ({ type: 'ADD_TEMP_WORKOUT_SESSION', day_id, session_exercise_id, exercise_id, data }) as const;
