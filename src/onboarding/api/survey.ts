import type { ONBOARDING_SURVEY_DISPLAY_OPTION } from '@/constants/contentModel';
import { present } from '@/helpers/lists';
import { askContent } from '@/services/api/askContent';

export type OnboardingSurveyAnswer = {
  id: string;
  displayType: ONBOARDING_SURVEY_DISPLAY_OPTION;
  /** The name of an icon. */
  icon: string | null;
  /** Address of a picture. */
  image: string | null;
  subtitle: string | null;
  title: string;
};

export type OnboardingSurveyQuestion = {
  id: string;
  questionText: string;
  /** Short, beside the question and in analytics. */
  tagLabel: string;
  /** The answer is the member's fitness level. */
  hasFitnessLevel: boolean;
  answers: OnboardingSurveyAnswer[];
  /** The question is left out when all answers so far are among these. */
  skipSurveyQuestionForAnswers: { id: string }[] | null;
};

/** No questions when the call fails. One that has no answers left is left out: she could not go on from it. */
export async function getSurveys() {
  const questions = await askContent<OnboardingSurveyQuestion[]>(
    'getOnboardingSurveys',
    GET_SURVEYS,
    'onboardingSurveys',
  );
  return present(questions)
    .map(({ answers, skipSurveyQuestionForAnswers: skip, ...question }) => ({
      ...question,
      answers: present(answers),
      skipSurveyQuestionForAnswers: skip && present(skip),
    }))
    .filter(({ answers }) => answers.length > 0);
}

const GET_SURVEYS = /* GraphQL */ `
  query getOnboardingSurveys {
    Content {
      onboardingSurveys {
        id
        questionText
        tagLabel
        hasFitnessLevel
        answers {
          id
          displayType
          icon
          image
          subtitle
          title
        }
        skipSurveyQuestionForAnswers {
          id
        }
      }
    }
  }
`;
