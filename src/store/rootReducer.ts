import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { competitionChallengeReducer } from '@/challenges/state/competitionChallenge';
import { commentsReducer } from '@/community/state/comments';
import { communityReducer } from '@/community/state/community';
import { notificationsReducer } from '@/community/state/notifications';
import { cyorReducer } from '@/nutrition/state/cyor';
import { mealPlanReducer } from '@/nutrition/state/mealPlan';
import { mealsReducer } from '@/nutrition/state/meals';
import { nutritionReducer } from '@/nutrition/state/nutrition';
import { userIngredientReducer } from '@/nutrition/state/userIngredient';
import { maintenanceModeReducer } from '@/onboarding/state/maintenanceMode';
import { weeklyPlannerReducer } from '@/planner/state/weeklyPlanner';
import { progressReducer } from '@/profile/state/progress';
import { guidesReducer } from '@/programs/state/guides';
import { peopleReducer } from '@/programs/state/people';
import { userGuideReducer } from '@/programs/state/userGuide';
import { sharedState } from '@/services/session/belongings';
import { challengesReducer } from '@/workout/state/challenges';
import { circuitInProgressReducer } from '@/workout/state/circuitInProgress';
import { exercisesReducer } from '@/workout/state/exercises';
import { fifteenMinWorkOutsReducer } from '@/workout/state/fifteenMinWorkOuts';
import { liveWorkoutsReducer } from '@/workout/state/liveWorkouts';
import { userWorkoutsReducer } from '@/workout/state/userWorkouts';
import { workoutInProgressReducer } from '@/workout/state/workoutInProgress';
import { workoutsReducer } from '@/workout/state/workouts';
import { LOGOUT, PURGE_OFFLINE_DATA } from './actionTypes';
import { generalReducer } from './general';
import { offlineDataReducer } from './offlineData/offlineDataReducer';

const slicesReducer = combineReducers({
  challenges: challengesReducer,
  exercises: exercisesReducer,
  general: generalReducer,
  guides: guidesReducer,
  meals: mealsReducer,
  mealPlan: mealPlanReducer,
  nutrition: nutritionReducer,
  workouts: workoutsReducer,
  progress: progressReducer,
  offlineData: offlineDataReducer,
  fifteenMinWorkOuts: fifteenMinWorkOutsReducer,
  weeklyPlanner: weeklyPlannerReducer,
  userWorkouts: userWorkoutsReducer,
  userGuide: userGuideReducer,
  workoutInProgress: workoutInProgressReducer,
  community: communityReducer,
  comments: commentsReducer,
  circuitInProgress: circuitInProgressReducer,
  notifications: notificationsReducer,
  cyor: cyorReducer,
  userIngredient: userIngredientReducer,
  people: peopleReducer,
  liveWorkouts: liveWorkoutsReducer,
  competitionChallenge: competitionChallengeReducer,
  maintenanceMode: maintenanceModeReducer,
});
export type RootState = ReturnType<typeof slicesReducer>;

const initialState = slicesReducer(undefined, { type: 'start' });

const RESTORE_SLICES = 'RESTORE_SLICES';
/** Puts what the last run of the app saved in the place of these slices. */
export const restoreSlices = (slices: Partial<RootState>) =>
  ({ type: RESTORE_SLICES, slices }) as const;

type Action = UnknownAction | ReturnType<typeof restoreSlices>;

export function rootReducer(state: RootState | undefined, action: Action): RootState {
  if (state && action.type === RESTORE_SLICES) {
    return { ...state, ...(action.slices as Partial<RootState>) };
  }
  if (state && action.type === PURGE_OFFLINE_DATA) return withoutMember(state);
  if (state && action.type === LOGOUT) {
    // What the server does not have yet waits there until she is back.
    const { offlineData, circuitInProgress } = state;
    return slicesReducer({ ...withoutMember(state), offlineData, circuitInProgress }, action);
  }
  return slicesReducer(state, action);
}

function withoutMember(state: RootState): RootState {
  const { general, ...shared } = sharedState(state);
  return { ...initialState, ...shared, general: { ...initialState.general, ...general } };
}
