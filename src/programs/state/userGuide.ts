import { createReducer } from '@reduxjs/toolkit';
import type {
  guideWorkoutHidden,
  guideWorkoutRecovered,
  updateWeeklyPlannerWorkout,
} from '@/planner/state/weeklyPlanner';
import {
  COMPLETED_LAST_GUIDE_WORKOUT,
  FETCHING_GUIDE,
  HIDE_GUIDE_WORKOUT,
  RECOVER_GUIDE_WORKOUT,
  SET_SELECTED_FITNESS_LEVEL,
  STORE_USER_GUIDE,
  UPDATE_WEEKLY_PLANNER_WORKOUT,
  USER_WORKOUT_COMPLETED,
  USER_WORKOUT_RESTARTED,
} from '@/store/actionTypes';
import type { userWorkoutCompleted, userWorkoutRestarted } from '@/workout/state/userWorkouts';
import type { UserWorkout } from '@/workout/types';
import type { NextGuideData, UserGuide } from '../types';

export type UserGuideState = {
  nextGuideData: Partial<NextGuideData>;
  /** Null when the member has no program, missing until that is known. */
  userGuide?: UserGuide | null;
  /** From the onboarding survey, in capitals. */
  selectedFitnessLevel?: string;
  isFetching: boolean;
};

export const isFetchingUserGuide = (isFetching: boolean) =>
  ({ type: FETCHING_GUIDE, payload: isFetching }) as const;
/** `storeUserGuide` of the calls tells the outside services too. */
export const userGuideLoaded = (userGuide: UserGuide | null | undefined) =>
  ({ type: STORE_USER_GUIDE, data: userGuide }) as const;
/** After the last workout of her program: the dashboard then celebrates its end. */
export const updateOnLastGuideCompleted = (data: NextGuideData | undefined) =>
  ({ type: COMPLETED_LAST_GUIDE_WORKOUT, payload: { data } }) as const;
export const setSelectedFitnessLevel = (level: string) =>
  ({ type: SET_SELECTED_FITNESS_LEVEL, payload: level }) as const;

const initialState: UserGuideState = { nextGuideData: {}, isFetching: true };

/** Changes a planned workout of her program, if it is one. */
function change({ userGuide }: UserGuideState, wanted: number, changes: Partial<UserWorkout>) {
  const planned = userGuide?.user_workouts?.find(({ id }) => id === wanted);
  if (planned) Object.assign(planned, changes);
}

export const userGuideReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(FETCHING_GUIDE, (state, { payload }: ReturnType<typeof isFetchingUserGuide>) => {
      state.isFetching = payload;
    })
    .addCase(STORE_USER_GUIDE, (state, { data }: ReturnType<typeof userGuideLoaded>) => {
      state.userGuide = data;
      state.isFetching = false;
    })
    .addCase(
      COMPLETED_LAST_GUIDE_WORKOUT,
      (state, { payload }: ReturnType<typeof updateOnLastGuideCompleted>) => {
        state.nextGuideData = payload.data ?? {};
      },
    )
    .addCase(
      SET_SELECTED_FITNESS_LEVEL,
      (state, { payload }: ReturnType<typeof setSelectedFitnessLevel>) => {
        state.selectedFitnessLevel = payload;
      },
    )
    .addCase(
      USER_WORKOUT_COMPLETED,
      (state, { payload }: ReturnType<typeof userWorkoutCompleted>) => {
        const { id, completionDate: date } = payload;
        change(state, id, { completed: true, completed_at: date, date });
      },
    )
    .addCase(
      USER_WORKOUT_RESTARTED,
      (state, { payload }: ReturnType<typeof userWorkoutRestarted>) =>
        change(state, payload.id, { completed: false, completed_at: null }),
    )
    .addCase(HIDE_GUIDE_WORKOUT, (state, { payload }: ReturnType<typeof guideWorkoutHidden>) =>
      change(state, payload.id, { hide_workout: true }),
    )
    .addCase(
      RECOVER_GUIDE_WORKOUT,
      (state, { payload }: ReturnType<typeof guideWorkoutRecovered>) => {
        const { id, date } = payload.userWorkout;
        change(state, id, { hide_workout: false, date });
      },
    )
    .addCase(
      UPDATE_WEEKLY_PLANNER_WORKOUT,
      (state, { data }: ReturnType<typeof updateWeeklyPlannerWorkout>) =>
        change(state, data.id, { date: data.date }),
    );
});
