import { loadedAlready } from '@/components/small/useLoaded';
import { Landing } from '@/onboarding/landing/Landing';
import { later } from '../PlaceholderScreen';
import type { Routes } from './registry';
import { guideChallengeRoutes } from './sharedRoutes';

/** Before and during sign-up. */
export const onboardingRoutes: Routes = {
  Landing: {
    screen: loadedAlready(Landing),
    byLink: true,
  },
  Signup: { screen: later, byLink: true },
  Survey: { screen: later, byLink: true },
  RecommendationsSetup: { screen: later, byLink: true },
  RecommendedPrograms: { screen: later, byLink: true },
  CategorisedPrograms: { screen: later, byLink: true },
  OnboardingProgramOverview: { screen: later, byLink: true },
  SignupDOB: { screen: later, byLink: false, options: { gestureEnabled: false } },
  AllSignedUp: { screen: later, byLink: false, options: { gestureEnabled: false } },
  ...guideChallengeRoutes,
  ChooseProgram: { screen: later, byLink: true },
  CustomiseGuide: { screen: later, byLink: true },
  ChooseFrequency: { screen: later, byLink: true },
  GuideOverview: { screen: later, byLink: true },
  ForgotPassword: { screen: later, byLink: true },
  ConfirmPasswordReset: { screen: later, byLink: false },
  GuideVideoTutorial: { screen: later, byLink: true },
};

/** After the first program is chosen. */
export const programSetupRoutes: Routes = {
  HealthKitSetup: { screen: later, byLink: true },
  CreatingProgram: { screen: later, byLink: true },
};
