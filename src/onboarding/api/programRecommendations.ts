import { askContent } from '@/services/api/askContent';

type Trainer = {
  id: number;
  first_name: string;
  last_name: string;
  image_profile: string | null;
  image_onboarding: string | null;
};
/** A list where the program is offered at the level, else null. */
type Offers<Level extends string> = Record<Level, string[] | null>;

export type RecommendedProgram = {
  id: number;
  name: string;
  description: string;
  image: string;
  video_preview_url: string | null;
  video_tutorial: string | null;
  /** In minutes. */
  time_per_workout: number;
  rest_day_image: string | null;
  /** In weeks. */
  program_duration: number;
  program_frequency: string;
  is_multiple_frequency: boolean;
  difficulty_mapping: Offers<
    | 'ALL_LEVELS'
    | 'OPEN_LEVEL'
    | 'BEGINNER'
    | 'INTERMEDIATE'
    | 'ADVANCED'
    | 'EXPERT'
    | 'BEGINNER_INTERMEDIATE'
    | 'ADVANCED_EXPERT'
  > | null;
  is_pre_natal: boolean;
  is_post_natal: boolean;
  trimester_mapping: Offers<'TRIMESTER_1' | 'TRIMESTER_2' | 'TRIMESTER_3'> | null;
  trainer: Trainer;
  secondary_trainer: Pick<Trainer, 'id' | 'first_name' | 'last_name'> | null;
};

export type ProgramRecommendation = { id: string; isPopular: boolean; data: RecommendedProgram };

/** The programs that suit the answers to the survey; none when the call fails. */
export const getProgramRecommendations = async (
  answerIds: string[],
): Promise<ProgramRecommendation[]> =>
  (await askContent('getProgramRecommendations', GET_RECOMMENDATIONS, 'programRecommendations', {
    answerIds,
  })) ?? [];

/** Whether there are any. */
export const checkIfProgramRecommendationsExist = async (answerIds: string[]): Promise<boolean> =>
  (await askContent(
    'getProgramRecommendationsCheck',
    CHECK_RECOMMENDATIONS,
    'programRecommendationsCheck',
    { answerIds },
  )) ?? false;

const GET_RECOMMENDATIONS = /* GraphQL */ `
  query getProgramRecommendations($answerIds: [String]) {
    Content {
      programRecommendations(answerIds: $answerIds) {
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
