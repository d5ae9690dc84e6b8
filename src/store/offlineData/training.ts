import { createReducer } from '@reduxjs/toolkit';
import {
  GET_CURRENT_GUIDE_WEEK,
  SET_TRACKING_INFO,
  SHARE_SCREEN_IMAGE,
  STORE_WORKOUT_GROUP_DESCRIPTIONS,
} from '../actionTypes';

export type WorkoutGroupDescription = { workout_grouping: string; description: string };

/** What analytics events tell about the competition challenge that the member has joined. */
export type CompetitionChallengeTrackingInfo = {
  'Competition Challenge Name'?: string;
  'Competition Challenge Trainer Name'?: string;
  'Competition Challenge Difficulty'?: string;
  'Competition Challenge Optional Workout'?: string;
  'Competition Challenge Goal'?: string | null;
};

export const storeCurrentGuideWeek = (weekNumber: number | undefined) =>
  ({ type: GET_CURRENT_GUIDE_WEEK, payload: { weekNumber } }) as const;
export const storeWorkoutGroupDescriptions = (data: WorkoutGroupDescription[]) =>
  ({ type: STORE_WORKOUT_GROUP_DESCRIPTIONS, data }) as const;
export const updateShareScreenImage = (shareScreenImage: string | null) =>
  ({ type: SHARE_SCREEN_IMAGE, data: { shareScreenImage } }) as const;
export const setTrackingInfo = (info: CompetitionChallengeTrackingInfo | null) =>
  ({ type: SET_TRACKING_INFO, payload: info }) as const;

/** The week of the member's program; null when she has none. */
export const currentGuideWeekReducer = createReducer(0 as number | null, (builder) => {
  builder.addCase(
    GET_CURRENT_GUIDE_WEEK,
    (_, { payload }: ReturnType<typeof storeCurrentGuideWeek>) => payload.weekNumber ?? null,
  );
});

const noDescriptions: WorkoutGroupDescription[] = [];

export const workoutGroupDescriptionsReducer = createReducer(noDescriptions, (builder) => {
  builder.addCase(
    STORE_WORKOUT_GROUP_DESCRIPTIONS,
    (_, { data }: ReturnType<typeof storeWorkoutGroupDescriptions>) => data,
  );
});

/** The file of the picture that is about to be shared. */
export const shareScreenImageReducer = createReducer(null as string | null, (builder) => {
  builder.addCase(
    SHARE_SCREEN_IMAGE,
    (_, { data }: ReturnType<typeof updateShareScreenImage>) => data.shareScreenImage,
  );
});

export const competitionChallengeTrackingInfoReducer = createReducer(
  null as CompetitionChallengeTrackingInfo | null,
  (builder) => {
    builder.addCase(
      SET_TRACKING_INFO,
      (_, { payload }: ReturnType<typeof setTrackingInfo>) => payload,
    );
  },
);
