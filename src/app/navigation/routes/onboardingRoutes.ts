import { pick } from './screens';
import { guideChallengeRoutes, workoutRoutes } from './sharedRoutes';

/** Before and during sign-up. Who looks at a workout of her first program stays here. */
export const onboardingRoutes = {
  ...pick(
    'Landing',
    'Signup',
    'Survey',
    'RecommendationsSetup',
    'RecommendedPrograms',
    'CategorisedPrograms',
    'OnboardingProgramOverview',
    'SignupDOB',
    'AllSignedUp',
    'ChooseProgram',
    'CustomiseGuide',
    'ChooseFrequency',
    'GuideOverview',
    'ForgotPassword',
    'ConfirmPasswordReset',
    'GuideVideoTutorial',
  ),
  ...guideChallengeRoutes,
  ...workoutRoutes,
};

/** After the first program is chosen. */
export const programSetupRoutes = pick('HealthKitSetup', 'CreatingProgram');
