import { loadedAlready } from '@/components/hooks/useLoaded';
import { flag } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { AllSignedUpParams } from './all-signed-up/AllSignedUp';
import type { SignupDOBParams } from './date-of-birth/SignupDOB';
import type { OnboardingProgramOverviewParams } from './first-program/OnboardingProgramOverview';
import { Landing, type LandingParams } from './landing/Landing';
import type { ConfirmPasswordResetParams } from './password/ConfirmPasswordReset';
import type { ForgotPasswordParams } from './password/ForgotPassword';
import type { RecommendationsSetupParams } from './recommendations/RecommendationsSetup';
import type { RecommendedProgramsParams } from './recommendations/RecommendedPrograms';
import type { ProgramSetUpParams } from './set-up/HealthKitSetup';
import type { SearchMode, SurveyParams } from './survey/Survey';

export interface OnboardingParamList {
  Landing: LandingParams;
  Signup: undefined;
  SignupDOB: SignupDOBParams;
  AllSignedUp: AllSignedUpParams;
  ForgotPassword: ForgotPasswordParams;
  ConfirmPasswordReset: ConfirmPasswordResetParams;
  Survey: SurveyParams;
  RecommendationsSetup: RecommendationsSetupParams;
  RecommendedPrograms: RecommendedProgramsParams;
  CategorisedPrograms: SearchMode | undefined;
  OnboardingProgramOverview: OnboardingProgramOverviewParams;
  HealthKitSetup: ProgramSetUpParams;
  CreatingProgram: ProgramSetUpParams;
  Tutorial: { fromProfile?: boolean } | undefined;
  ChooseTutorial: undefined;
}

export const onboardingScreens: ScreensOf<OnboardingParamList> = {
  Landing: { screen: loadedAlready(Landing) },
  Signup: { screen: async () => (await import('./sign-up/Signup')).Signup },
  SignupDOB: {
    screen: async () => (await import('./date-of-birth/SignupDOB')).SignupDOB,
    gestureEnabled: false,
  },
  AllSignedUp: {
    screen: async () => (await import('./all-signed-up/AllSignedUp')).AllSignedUp,
    gestureEnabled: false,
  },
  ForgotPassword: {
    screen: async () => (await import('./password/ForgotPassword')).ForgotPassword,
  },
  ConfirmPasswordReset: {
    screen: async () => (await import('./password/ConfirmPasswordReset')).ConfirmPasswordReset,
  },
  Survey: {
    screen: async () => (await import('./survey/Survey')).Survey,
    byLink: { explore: { optional: flag } },
  },
  RecommendationsSetup: {
    screen: async () =>
      (await import('./recommendations/RecommendationsSetup')).RecommendationsSetup,
    gestureEnabled: false,
  },
  RecommendedPrograms: {
    screen: async () => (await import('./recommendations/RecommendedPrograms')).RecommendedPrograms,
    gestureEnabled: false,
  },
  CategorisedPrograms: {
    screen: async () => (await import('./categories/CategorisedPrograms')).CategorisedPrograms,
    gestureEnabled: false,
    byLink: { explore: { optional: flag } },
  },
  OnboardingProgramOverview: {
    screen: async () =>
      (await import('./first-program/OnboardingProgramOverview')).OnboardingProgramOverview,
    record: 'program',
    gestureEnabled: false,
  },
  HealthKitSetup: {
    screen: async () => (await import('./set-up/HealthKitSetup')).HealthKitSetup,
    byLink: {},
  },
  CreatingProgram: {
    screen: async () => (await import('./set-up/CreatingProgram')).CreatingProgram,
    gestureEnabled: false,
    byLink: {},
  },
  Tutorial: {
    screen: async () => (await import('./tutorials/dashboard/Tutorial')).Tutorial,
    byLink: {},
  },
  ChooseTutorial: {
    screen: async () => (await import('./tutorials/ChooseTutorial')).ChooseTutorial,
    byLink: {},
  },
};
