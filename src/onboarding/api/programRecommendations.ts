import { present } from '@/helpers/lists';
import type { Guide } from '@/programs/types';
import { askContent } from '@/services/api/askContent';
import { listFrom } from '@/services/api/listFrom';
import { sendGraphql } from '@/services/api/sendGraphql';

export type ProgramRecommendation = { id: string; isPopular: boolean; data: Guide };

/** Editors can recommend a program that has gone since. */
export const stillThere = (recommendations: ProgramRecommendation[] | null | undefined) =>
  present(recommendations).filter(({ data }) => data);

/** The programs that suit the answers to the survey; null when the call fails. */
export async function getProgramRecommendations(answerIds: string[]) {
  const [, response] = await sendGraphql<{
    Content?: { programRecommendations?: ProgramRecommendation[] | null } | null;
  }>('getProgramRecommendations', GET_RECOMMENDATIONS, { answerIds });
  const found = listFrom(response, ({ Content }) => Content?.programRecommendations);
  return found ? stillThere(found) : null;
}

/** Whether there are any. */
export const checkIfProgramRecommendationsExist = async (answerIds: string[]): Promise<boolean> =>
  (await askContent(
    'getProgramRecommendationsCheck',
    CHECK_RECOMMENDATIONS,
    'programRecommendationsCheck',
    { answerIds },
  )) ?? false;

/** All that the screens of the road show of a program. */
export const RECOMMENDATION = `
    id
    isPopular
    data {
      id
      name
      description
      image
      video_preview_url
      video_tutorial
      time_per_workout
      rest_day_image
      program_duration
      program_frequency
      is_multiple_frequency
      difficulty_mapping {
        ALL_LEVELS
        OPEN_LEVEL
        BEGINNER
        INTERMEDIATE
        ADVANCED
        EXPERT
        BEGINNER_INTERMEDIATE
        ADVANCED_EXPERT
      }
      is_pre_natal
      is_post_natal
      trimester_mapping {
        TRIMESTER_1
        TRIMESTER_2
        TRIMESTER_3
      }
      trainer {
        id
        first_name
        last_name
        image_profile
        image_onboarding
      }
      secondary_trainer {
        id
        first_name
        last_name
      }
    }
`;

const GET_RECOMMENDATIONS = /* GraphQL */ `
  query getProgramRecommendations($answerIds: [String]) {
    Content {
      programRecommendations(answerIds: $answerIds) {
        ${RECOMMENDATION}
      }
    }
  }
`;

const CHECK_RECOMMENDATIONS = /* GraphQL */ `
  query getProgramRecommendationsCheck($answerIds: [String]) {
    Content {
      programRecommendationsCheck(answerIds: $answerIds)
    }
  }
`;
