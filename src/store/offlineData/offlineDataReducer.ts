import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { searchHistoryReducer } from '@/catalogue/state/searchHistory';
import { finishedChallengesReducer } from '@/challenges/state/finishedChallenges';
import {
  caloriesReducer,
  measurementUnitsReducer,
  nutritionSettingsReducer,
} from '@/nutrition/state/nutritionSettings';
import {
  checkedShoppingListItemsReducer,
  userShoppingListReducer,
} from '@/nutrition/state/shoppingList';
import { unfinishedPhotosReducer } from '@/profile/state/unfinishedPhotos';
import { hasFinishedProgramReducer } from '@/programs/state/finishedProgram';
import { LOGOUT, REHYDRATE_COMPLETE } from '../actionTypes';
import { actionsQueueReducer } from './actionsQueue';
import { completedCircuitsReducer } from './completedCircuits';
import { downloadsReducer } from './downloads';
import { exerciseLogReducer } from './exerciseLog';
import { notificationSettingsReducer } from './notificationSettings';
import { ownerOfDevice } from './owner';
import { profileDataReducer } from './profileData';
import { onlyUnsent, savedSessionsReducer } from './savedSessions';
import {
  competitionChallengeTrackingInfoReducer,
  currentGuideWeekReducer,
  shareScreenImageReducer,
  workoutGroupDescriptionsReducer,
} from './training';
import { workoutInProgressSettingsReducer } from './workoutInProgressSettings';
import { workoutSessionReducer } from './workoutSession';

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
  actionsQueue: actionsQueueReducer,
  workoutSession: workoutSessionReducer,
  finishedChallenges: finishedChallengesReducer,
  hasFinishedProgram: hasFinishedProgramReducer,
  downloads: downloadsReducer,
  unfinishedPhotos: unfinishedPhotosReducer,
  // Who has signed out last: what she trained may still wait here.
  leftBy: (member: number | null = null) => member,
});
export type OfflineData = ReturnType<typeof fieldsReducer>;

const initialState = fieldsReducer(undefined, { type: 'start' });

/** What a member needs without a connection, and what the server does not know yet. It outlives a restart. */
export function offlineDataReducer(data = initialState, action: UnknownAction): OfflineData {
  switch (action.type) {
    case REHYDRATE_COMPLETE:
      return fieldsReducer({ ...initialState, ...data }, action);
    case LOGOUT:
      return {
        ...initialState,
        diet: data.diet,
        calories: data.calories,
        // What the server lacks goes out when she is back. Another member's sign-in clears it.
        savedSessions: onlyUnsent(data.savedSessions),
        savedNotesAndSetsOffline: data.savedNotesAndSetsOffline,
        circuitGuideCompletedOffline: data.circuitGuideCompletedOffline,
        workoutSession: data.workoutSession,
        finishedChallenges: data.finishedChallenges,
        hasFinishedProgram: data.hasFinishedProgram,
        unfinishedPhotos: data.unfinishedPhotos,
        leftBy: ownerOfDevice(data) ?? null,
      };
    default:
      return fieldsReducer(data, action);
  }
}
