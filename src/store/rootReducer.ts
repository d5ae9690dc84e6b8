import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { catalogueSlices } from '@/catalogue/state';
import { challengesSlices } from '@/challenges/state';
import { communitySlices } from '@/community/state';
import { joinLists } from '@/helpers/joinLists';
import { nutritionSlices } from '@/nutrition/state';
import { onboardingSlices } from '@/onboarding/state';
import { plannerSlices } from '@/planner/state';
import { profileSlices } from '@/profile/state';
import { programsSlices } from '@/programs/state';
import { sharedState } from '@/services/session/belongings';
import { workoutSlices } from '@/workout/state';
import { LOGOUT, PURGE_OFFLINE_DATA } from './actionTypes';
import { generalReducer } from './general';
import { offlineDataReducer } from './offlineData/offlineDataReducer';

/** Each feature lists its own. */
const slicesReducer = combineReducers(
  joinLists(
    { general: generalReducer, offlineData: offlineDataReducer },
    catalogueSlices,
    challengesSlices,
    communitySlices,
    nutritionSlices,
    onboardingSlices,
    plannerSlices,
    profileSlices,
    programsSlices,
    workoutSlices,
  ),
);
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
