import type { ValueOf } from '../valueOf';

export const ONBOARDING_DOCUMENT_TYPE = {
  IntroSlide: 'onboarding-intro-slide',
  SurveyQuestion: 'onboarding-survey-question',
  SurveyQuestionAnswer: 'onboarding-survey-answer',
  Recommendations: 'onboarding-program-recommendations',
  RecommendedProgram: 'onboarding-recommended-program',
  ProgramCategory: 'onboarding-program-category',
} as const;
export type ONBOARDING_DOCUMENT_TYPE = ValueOf<typeof ONBOARDING_DOCUMENT_TYPE>;

export const ONBOARDING_SURVEY_DISPLAY_OPTION = {
  TitleAndIcon: 'TITLE_AND_ICON',
  TitleAndImage: 'TITLE_AND_IMAGE',
  TitleAndSubtitle: 'TITLE_AND_SUBTITLE',
} as const;
export type ONBOARDING_SURVEY_DISPLAY_OPTION = ValueOf<typeof ONBOARDING_SURVEY_DISPLAY_OPTION>;

/** A survey question without an answer is sent as this, a hyphen and its place: none-1, none-2. */
export const NOT_DEFINED_ANSWER_ID = 'none';
