import { RIVAZURU_CONTENT } from '@/constants/contentModel';
import type { RootState } from '@/store/rootReducer';
import type { UserWorkout } from '../types';

type ProgramFlags = Pick<
  UserWorkout,
  'is_competition_challenge_workout' | 'is_guide_challenge_workout' | 'is_guide_workout'
>;

/** The kind of program that a workout belongs to; empty for a workout of its own. */
export function getTypeOfProgramForWorkout(workout?: ProgramFlags | null) {
  if (workout?.is_competition_challenge_workout) return RIVAZURU_CONTENT.CompetitionChallenge;
  if (workout?.is_guide_challenge_workout) return RIVAZURU_CONTENT.GuideChallenge;
  return workout?.is_guide_workout ? RIVAZURU_CONTENT.TrainerGuide : '';
}

/** The member's registration for her program of that kind. */
export function getProgramIdForUserWorkout(kind: string, { guides, userGuide }: RootState) {
  switch (kind) {
    case RIVAZURU_CONTENT.GuideChallenge:
      return guides.userGuideChallenge?.id;
    case RIVAZURU_CONTENT.TrainerGuide:
      return userGuide.userGuide?.id;
    case RIVAZURU_CONTENT.CompetitionChallenge:
      return undefined; // The store keeps no registration for a competition.
    default:
      return null;
  }
}
