import { createReducer } from '@reduxjs/toolkit';
import {
  GET_GUIDE_CHALLENGE_WORKOUTS,
  QUIT_USER_GUIDE_CHALLENGE,
  SET_GUIDE_TUTORIAL_VIDEO_WATCHED,
  STORE_GUIDE,
  STORE_GUIDE_EQUIPMENT,
  STORE_GUIDE_PHASES,
  STORE_GUIDE_TUTORIAL_VIDEOS_WATCHED,
  STORE_GUIDE_WORKOUTS,
  STORE_GUIDES,
  STORE_PLANNED_CHALLENGES,
  STORE_USER_GUIDE_CHALLENGE,
  STORE_USER_GUIDE_CHALLENGE_WORKOUTS,
  UPDATE_COMPLETED_WORKOUT,
} from '@/store/actionTypes';
import { upsertById } from '@/workout/state/upsertById';
import type { updateCompletedWorkout } from '@/workout/state/userWorkouts';
import type { UserWorkout } from '@/workout/types';
import type {
  Equipment,
  Guide,
  GuideChallenge,
  GuideChallengeRegistration,
  GuideChallengeWorkoutGroup,
  GuidePhase,
  GuideWorkout,
} from '../types';

export type Guides = {
  guides: Guide[];
  /** By the program's id. */
  guideTutorialVideosWatched: Record<string, boolean>;
  guide: Guide | null;
  guideEquipment: Equipment[] | null;
  /** By the program's id. */
  guidePhases: Record<string, GuidePhase[]>;
  /** By the id of the first phase that was asked for. */
  guideWorkouts: Record<string, GuideWorkout[]>;
  plannedChallenges: GuideChallenge[];
  /** Null when she takes part in none, missing until that is known. */
  userGuideChallenge?: GuideChallengeRegistration | null;
  /** Null when they have to be fetched. */
  userGuideChallengeWorkouts: GuideChallengeWorkoutGroup<UserWorkout>[] | null;
  /** By the challenge's id. */
  guideChallengeWorkouts: Record<string, GuideChallengeWorkoutGroup[]>;
};

export const storeGuides = (guides: Guide[]) => ({ type: STORE_GUIDES, payload: guides }) as const;
export const storeGuide = (guide: Guide) => ({ type: STORE_GUIDE, payload: guide }) as const;
export const storeGuideEquipment = (equipment: Equipment[]) =>
  ({ type: STORE_GUIDE_EQUIPMENT, payload: equipment }) as const;
export const storeGuidePhases = (id: number, phases: GuidePhase[]) =>
  ({ type: STORE_GUIDE_PHASES, payload: { id, phases } }) as const;
export const storeGuideWorkouts = (id: number, workouts: GuideWorkout[]) =>
  ({ type: STORE_GUIDE_WORKOUTS, payload: { id, workouts } }) as const;

export const storeGuideTutorialVideosWatched = (watched: Record<string, boolean>) =>
  ({ type: STORE_GUIDE_TUTORIAL_VIDEOS_WATCHED, payload: watched }) as const;
export const setGuideTutorialVideoWatched = (guideId: number) =>
  ({ type: SET_GUIDE_TUTORIAL_VIDEO_WATCHED, payload: guideId }) as const;

export const storePlannedChallenges = (challenges: GuideChallenge[]) =>
  ({ type: STORE_PLANNED_CHALLENGES, payload: challenges }) as const;
export const storeGuideChallengeWorkouts = (
  guide_challenge: number,
  workouts: GuideChallengeWorkoutGroup[],
) => ({ type: GET_GUIDE_CHALLENGE_WORKOUTS, payload: { guide_challenge, workouts } }) as const;
export const storeUserGuideChallenge = (registration: GuideChallengeRegistration | null) =>
  ({ type: STORE_USER_GUIDE_CHALLENGE, payload: registration }) as const;
export const storeUserGuideChallengeWorkouts = (
  groups: GuideChallengeWorkoutGroup<UserWorkout>[],
) => ({ type: STORE_USER_GUIDE_CHALLENGE_WORKOUTS, payload: groups }) as const;
export const userGuideChallengeQuit = () => ({ type: QUIT_USER_GUIDE_CHALLENGE }) as const;

const initialState: Guides = {
  guides: [],
  guideTutorialVideosWatched: {},
  guide: null,
  guideEquipment: null,
  guidePhases: {},
  guideWorkouts: {},
  plannedChallenges: [],
  userGuideChallengeWorkouts: null,
  guideChallengeWorkouts: {},
};

export const guidesReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(STORE_GUIDES, ({ guides }, { payload }: ReturnType<typeof storeGuides>) => {
      for (const guide of payload) upsertById(guides, guide);
    })
    .addCase(STORE_GUIDE, (state, { payload }: ReturnType<typeof storeGuide>) => {
      state.guide = payload;
    })
    .addCase(
      STORE_GUIDE_EQUIPMENT,
      (state, { payload }: ReturnType<typeof storeGuideEquipment>) => {
        state.guideEquipment = payload;
      },
    )
    .addCase(
      STORE_GUIDE_PHASES,
      ({ guidePhases }, { payload }: ReturnType<typeof storeGuidePhases>) => {
        guidePhases[payload.id] = payload.phases;
      },
    )
    .addCase(
      STORE_GUIDE_WORKOUTS,
      ({ guideWorkouts }, { payload }: ReturnType<typeof storeGuideWorkouts>) => {
        guideWorkouts[payload.id] = payload.workouts;
      },
    )
    .addCase(
      STORE_GUIDE_TUTORIAL_VIDEOS_WATCHED,
      (state, { payload }: ReturnType<typeof storeGuideTutorialVideosWatched>) => {
        state.guideTutorialVideosWatched = payload;
      },
    )
    .addCase(
      SET_GUIDE_TUTORIAL_VIDEO_WATCHED,
      (state, { payload }: ReturnType<typeof setGuideTutorialVideoWatched>) => {
        state.guideTutorialVideosWatched[payload] = true;
      },
    )
    .addCase(
      STORE_PLANNED_CHALLENGES,
      (state, { payload }: ReturnType<typeof storePlannedChallenges>) => {
        state.plannedChallenges = payload;
      },
    )
    .addCase(
      GET_GUIDE_CHALLENGE_WORKOUTS,
      (state, { payload }: ReturnType<typeof storeGuideChallengeWorkouts>) => {
        state.guideChallengeWorkouts[payload.guide_challenge] = payload.workouts;
      },
    )
    .addCase(
      STORE_USER_GUIDE_CHALLENGE,
      (state, { payload }: ReturnType<typeof storeUserGuideChallenge>) => {
        state.userGuideChallenge = payload;
        state.userGuideChallengeWorkouts = null;
      },
    )
    .addCase(
      STORE_USER_GUIDE_CHALLENGE_WORKOUTS,
      (state, { payload }: ReturnType<typeof storeUserGuideChallengeWorkouts>) => {
        state.userGuideChallengeWorkouts = payload;
      },
    )
    .addCase(QUIT_USER_GUIDE_CHALLENGE, (state) => {
      state.userGuideChallenge = null;
      state.userGuideChallengeWorkouts = null;
    })
    .addCase(
      UPDATE_COMPLETED_WORKOUT,
      (state, { payload }: ReturnType<typeof updateCompletedWorkout>) => {
        const planned = state.userGuideChallengeWorkouts?.flatMap(({ data }) => data);
        const done = planned?.find(({ id }) => id === payload.id);
        if (done) done.completed = true;
      },
    );
});
