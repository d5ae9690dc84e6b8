import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { REHYDRATE_COMPLETE } from '@/store/actionTypes';
import { benchmarkHistoryReducer } from './benchmarkHistory';
import { exerciseHistoryReducer } from './exerciseHistory';
import { workoutLogsReducer } from './workoutLogs';

const fieldsReducer = combineReducers({
  exercises: workoutLogsReducer,
  history: exerciseHistoryReducer,
  benchmarkHistory: benchmarkHistoryReducer,
});
export type Exercises = ReturnType<typeof fieldsReducer>;

const initialState = fieldsReducer(undefined, { type: 'start' });

/** What the member has logged, and what the server tells of earlier times. It outlives a restart. */
export function exercisesReducer(exercises = initialState, action: UnknownAction): Exercises {
  const isRestored = action.type === REHYDRATE_COMPLETE;
  return fieldsReducer(isRestored ? { ...initialState, ...exercises } : exercises, action);
}
