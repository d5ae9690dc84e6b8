import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { LOGOUT, REHYDRATE_COMPLETE } from '../actionTypes';
import { completedCircuitsReducer } from './completedCircuits';
import { exerciseLogReducer } from './exerciseLog';
import { notificationSettingsReducer } from './notificationSettings';
import { caloriesReducer, measurementUnitsReducer, nutritionSettingsReducer } from './nutrition';
import { profileDataReducer } from './profileData';
import { savedSessionsReducer } from './savedSessions';
import { searchHistoryReducer } from './searchHistory';
import { checkedShoppingListItemsReducer, userShoppingListReducer } from './shoppingList';
import {
  competitionChallengeTrackingInfoReducer,
  currentGuideWeekReducer,
  shareScreenImageReducer,
  workoutGroupDescriptionsReducer,
} from './training';
import { workoutInProgressSettingsReducer } from './workoutInProgressSettings';

const fieldsReducer = combineReducers({
  savedSessions: savedSessionsReducer,
  // Nothing sets it any more; a stored one is still read.
  diet: (diet: string | null = null) => diet,
  profileData: profileDataReducer,
  calories: caloriesReducer,
  savedNotesAndSetsOffline: exerciseLogReducer,
  checkedShoppingListItems: checkedShoppingListItemsReducer,
  circuitGuideCompletedOffline: completedCircuitsReducer,
  notificationSettings: notificationSettingsReducer,
  measurementUnits: measurementUnitsReducer,
  userShoppingList: userShoppingListReducer,
  currentGuideWeek: currentGuideWeekReducer,
  workoutInProgressSettings: workoutInProgressSettingsReducer,
  exploreSearchData: searchHistoryReducer,
  workoutGroupDescriptions: workoutGroupDescriptionsReducer,
  shareScreenImage: shareScreenImageReducer,
  competitionChallengeTrackingInfo: competitionChallengeTrackingInfoReducer,
  nutritionSettings: nutritionSettingsReducer,
});
export type OfflineData = ReturnType<typeof fieldsReducer>;

const initialState = fieldsReducer(undefined, { type: 'start' });

/** What a member needs without a connection, and what the server does not know yet. It outlives a restart. */
export function offlineDataReducer(data = initialState, action: UnknownAction): OfflineData {
  switch (action.type) {
    case REHYDRATE_COMPLETE:
      return fieldsReducer({ ...initialState, ...data }, action);
    case LOGOUT:
      return { ...initialState, diet: data.diet, calories: data.calories };
    default:
      return fieldsReducer(data, action);
  }
}
