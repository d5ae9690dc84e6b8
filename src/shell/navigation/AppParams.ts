import type { NavigationScreen } from '@/constants/routes';
import type { LandingParams } from '@/onboarding/landing/Landing';

/** Registered routes that have no constant. */
type NamedRoute =
  | 'App'
  | 'AppStack'
  | 'Onboarding'
  | 'OnboardingStack2'
  | 'BenchmarkResults'
  | 'ChooseFrequency'
  | 'CommunityCreateThread'
  | 'CompletedWorkouts'
  | 'CreateEditIngredient'
  | 'CyorMethod'
  | 'HealthKitSetup'
  | 'LoadingInterstitial'
  | 'MealsEaten'
  | 'NotificationCentre'
  | 'NutritionCreateRecipe'
  | 'PostGuideComplete'
  | 'SingleFrequencyChooseGuide'
  | 'Tutorial'
  | 'WaterTracker'
  | 'WorkoutChooseGuides';

/** Names that stand for another route; see `routeAliases`. */
type AliasRoute = 'NotificationSetup' | 'Home';

export type RouteName = NavigationScreen | NamedRoute | AliasRoute;

/** What each screen is given. A screen that is not listed takes any record. */
export interface AppParams {
  Landing: LandingParams;
  LoadingInterstitial: { text?: string };
}

export type ParamsOf<Name extends RouteName> = Name extends keyof AppParams
  ? AppParams[Name]
  : Record<string, unknown> | undefined;
