import { Hono } from 'hono';
import type { Env, Feature } from '../feature';
import { appSettings } from './appSettings';
import { categories } from './categories';
import { introSlides } from './introSlides';
import { pages } from './pages';
import { recommendations } from './recommendations';
import { surveys } from './surveys';

type Answers = { answerIds?: string[] };

const fitness = new Hono<Env>();

/** What the app shows and asks before a member trains. */
export const onboarding: Feature = {
  fitness,
  media: pages,
  types: `
    extend type Query {
      Content: Content!
    }
    extend type Content {
      programCategories: [ProgramCategory!]!
      programCategory(categoryId: String): ProgramCategory
      onboardingIntroSlides: [IntroSlide!]!
      onboardingSurveys: [SurveyQuestion!]!
      programRecommendations(answerIds: [String]): [ProgramRecommendation!]!
      programRecommendationsCheck(answerIds: [String]): Boolean!
    }
    type IntroSlide {
      id: ID!
      title: String!
      subtitle: String!
      description: String!
      image: String!
    }

    type SurveyQuestion {
      id: ID!
      questionText: String!
      tagLabel: String!
      hasFitnessLevel: Boolean!
      answers: [SurveyAnswer!]!
      skipSurveyQuestionForAnswers: [SurveyAnswerId!]!
    }
    type SurveyAnswer {
      id: ID!
      displayType: String!
      icon: String
      image: String
      subtitle: String
      title: String!
    }
    type SurveyAnswerId {
      id: ID!
    }

    type ProgramCategory {
      id: ID!
      name: String!
      isDefault: Boolean!
      programs: [ProgramRecommendation!]!
    }
    type ProgramRecommendation {
      id: ID!
      isPopular: Boolean!
      data: Program!
    }
  `,
  resolvers: {
    Content: {
      programCategories: () => categories,
      programCategory: ({ categoryId }: { categoryId?: string }) =>
        categories.find(({ id }) => id === categoryId),
      onboardingIntroSlides: () => introSlides,
      onboardingSurveys: () => surveys,
      programRecommendations: ({ answerIds }: Answers) => recommendations(answerIds),
      programRecommendationsCheck: ({ answerIds }: Answers) =>
        recommendations(answerIds).length > 0,
    },
  },
};

fitness.get('/app-settings', (c) => c.json(appSettings));

fitness.get('/onboarding/slides', (c) => {
  const withMaintenance = c.req.query('maintenanceMode') === 'true';
  return c.json({ slides: introSlides, ...(withMaintenance && { maintenanceMode }) });
});

const maintenanceMode = {
  isEnabled: false,
  message: null,
  showOfflineWorkoutsBtn: true,
  isAppleSsoEnabled: true,
  isGoogleSsoEnabled: true,
};
