import type { LandingParams } from '@/onboarding/landing/Landing';
import type { GuideVideoTutorialParams } from '@/programs/tutorial/GuideVideoTutorial';
import type { AliasName, routeAliases } from './routeAliases';

/** Of a screen that is still to come. */
type ToCome = Record<string, unknown> | undefined;

/**
 * Every screen, and what it is given. A screen declares its own parameters; here they meet its name, so that a
 * wrong name or parameter does not compile.
 */
export interface AppParams {
  First: undefined;
  Offline: undefined;
  LoadingInterstitial: { text?: string } | undefined;

  // Sign-in and onboarding
  Landing: LandingParams;
  Signup: ToCome;
  SignupDOB: ToCome;
  AllSignedUp: ToCome;
  ForgotPassword: ToCome;
  ConfirmPasswordReset: ToCome;
  Survey: ToCome;
  RecommendationsSetup: ToCome;
  RecommendedPrograms: ToCome;
  CategorisedPrograms: ToCome;
  OnboardingProgramOverview: ToCome;
  HealthKitSetup: ToCome;
  CreatingProgram: ToCome;
  Tutorial: ToCome;
  ChooseTutorial: ToCome;
  GuideVideoTutorial: GuideVideoTutorialParams;

  // Home and planner
  Dashboard: undefined;
  Planner: ToCome;
  SearchWorkouts: ToCome;

  // Workouts
  WorkoutOverview: ToCome;
  WorkoutComplete: ToCome;
  BenchmarkResults: ToCome;
  FullScreenVideo: ToCome;
  PreviewExerciseScreen: ToCome;
  WorkoutSwapExercise: ToCome;

  // Programs
  ChooseProgram: ToCome;
  CustomiseGuide: ToCome;
  ChooseFrequency: ToCome;
  WorkoutChooseGuides: ToCome;
  SingleFrequencyChooseGuide: ToCome;
  GuideOverview: ToCome;
  PlanOverview: ToCome;
  GuideUpgradeDetail: ToCome;
  WorkoutVideoPreview: ToCome;
  PostGuideComplete: ToCome;
  ExploreGuideChallenges: ToCome;
  CustomiseChallengeGuide: ToCome;
  GuideChallengeWorkoutsOverviewScreen: ToCome;
  UserGuideChallengeWorkouts: ToCome;

  // Pages that editors build
  ContentScreen: ToCome;
  GuideWeekNote: ToCome;
  CalendarScreen: ToCome;
  CmsHtmlPage: ToCome;

  // Challenges and rewards
  EventChallengeScreen: ToCome;
  CompetitionChallengeScreen: ToCome;
  CompetitionChallengeOverviewScreen: ToCome;
  CompetitionChallengeJoinScreen: ToCome;
  CompetitionChallengeProgressScreen: ToCome;
  Achievements: ToCome;
  AchievementOverview: ToCome;
  MentionMeUserDashboard: ToCome;

  // Catalogue
  Workouts: ToCome;
  SearchScreen: ToCome;
  SearchResultsScreen: ToCome;
  WorkoutFilters: ToCome;
  FilteredWorkouts: ToCome;
  WorkoutChallengeOverview: ToCome;
  WorkoutGroup: ToCome;
  TabbedWorkoutGroup: ToCome;
  OnDemandOverview: ToCome;
  OnDemandCategory: ToCome;
  VideoWorkoutScreen: ToCome;
  WorkoutAddToCalendar: ToCome;
  CustomWorkoutScreen: ToCome;
  ViewAllFavourites: ToCome;
  ContentCardWorkoutList: ToCome;
  TrainersScreen: ToCome;
  TrainerOverviewScreen: ToCome;

  // Nutrition
  Nutrition: ToCome;
  Meal: ToCome;
  SearchMeals: ToCome;
  MyRecipeBook: ToCome;
  ShoppingList: ToCome;
  AddMealCalendarView: ToCome;
  NutritionCreateRecipe: ToCome;
  CyorScreen: ToCome;
  CyorPreview: ToCome;
  CyorMethod: ToCome;
  AddIngredient: ToCome;
  CreateEditIngredient: ToCome;
  WaterTracker: ToCome;

  // Community
  Community: ToCome;
  CommunityThreadDetail: ToCome;
  CommunityCreateThread: ToCome;
  NotificationCentre: ToCome;

  // Profile
  Profile: undefined;
  ProfileEdit: ToCome;
  SavedWorkouts: ToCome;
  CompletedWorkouts: ToCome;
  MealsEaten: ToCome;
  MyProgressPhotos: ToCome;
  LogProgress: ToCome;
  EditProgressPhoto: ToCome;
  Collage: ToCome;
  ShareStats: ToCome;
  PersonalBests: ToCome;
  HealthKitSettings: ToCome;
  CalorieInformation: ToCome;
  NotificationSettings: ToCome;
  SelectDiet: ToCome;
  FullscreenWebView: ToCome;
}

export type ScreenName = keyof AppParams;

/** What can be opened: a screen, by one of its names, or all tabs as they are. */
export type RouteName = ScreenName | AliasName | 'Main';

export type ParamsOf<Name extends RouteName> = Name extends ScreenName
  ? AppParams[Name]
  : Name extends AliasName
    ? AppParams[(typeof routeAliases)[Name]]
    : undefined;

/** Where a press or a link leads, for those who decide it without going there. */
export type RouteTarget = {
  [Name in RouteName]: { route: Name; params?: ParamsOf<Name> };
}[RouteName];
