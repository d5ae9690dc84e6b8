import { createReducer } from '@reduxjs/toolkit';
import { LOGOUT, PURGE_OFFLINE_DATA } from '@/store/actionTypes';

export type Guides = {
  guides: object[];
  /** By the program's id. */
  guideTutorialVideosWatched: Record<string, boolean>;
  guide: object | null;
  guideEquipment: object[] | null;
  guidePhases: Record<string, object[]>;
  guideWorkouts: Record<string, object[]>;
  plannedChallenges: object[];
  userGuideChallenge: object | null;
  /** Null when they have to be fetched. */
  userGuideChallengeWorkouts: object[] | null;
  guideChallengeWorkouts: Record<string, object[]>;
};

const initialState: Guides = {
  guides: [],
  guideTutorialVideosWatched: {},
  guide: null,
  guideEquipment: null,
  guidePhases: {},
  guideWorkouts: {},
  plannedChallenges: [],
  userGuideChallenge: null,
  userGuideChallengeWorkouts: null,
  guideChallengeWorkouts: {},
};

export const guidesReducer = createReducer(initialState, (builder) => {
  builder
    // The programs are the same for the next member, the rest was hers.
    .addCase(PURGE_OFFLINE_DATA, (state) => ({
      ...state,
      guideTutorialVideosWatched: {},
      userGuideChallenge: null,
      userGuideChallengeWorkouts: null,
    }))
    .addCase(LOGOUT, () => initialState);
});
