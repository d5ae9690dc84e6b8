import type { CustomWorkoutParams } from '@/catalogue/intro-pages/CustomWorkoutScreen';
import type { CompetitionChallengeJoinParams } from '@/challenges/competition/CompetitionChallengeJoinScreen';
import type { CompetitionChallengeOverviewParams } from '@/challenges/competition/CompetitionChallengeOverviewScreen';
import type { CompetitionChallengeProgressParams } from '@/challenges/competition/CompetitionChallengeProgressScreen';
import type { CompetitionChallengeParams } from '@/challenges/competition/CompetitionChallengeScreen';
import type { EventChallengeParams } from '@/challenges/event/EventChallengeScreen';
import type { AchievementOverviewParams } from '@/challenges/rewards/AchievementOverview';
import type { AchievementsParams } from '@/challenges/rewards/Achievements';
import type { CalendarScreenParams } from '@/content/pages/CalendarScreen';
import type { CmsHtmlPageParams } from '@/content/pages/CmsHtmlPage';
import type { ContentScreenParams } from '@/content/pages/ContentScreen';
import type { GuideWeekNoteParams } from '@/content/pages/GuideWeekNote';
import type { DashboardParams } from '@/dashboard/useResumePrompt';
import type { AllSignedUpParams } from '@/onboarding/all-signed-up/AllSignedUp';
import type { SignupDOBParams } from '@/onboarding/date-of-birth/SignupDOB';
import type { OnboardingProgramOverviewParams } from '@/onboarding/first-program/OnboardingProgramOverview';
import type { LandingParams } from '@/onboarding/landing/Landing';
import type { ConfirmPasswordResetParams } from '@/onboarding/password/ConfirmPasswordReset';
import type { ForgotPasswordParams } from '@/onboarding/password/ForgotPassword';
import type { RecommendationsSetupParams } from '@/onboarding/recommendations/RecommendationsSetup';
import type { RecommendedProgramsParams } from '@/onboarding/recommendations/RecommendedPrograms';
import type { ProgramSetUpParams } from '@/onboarding/set-up/HealthKitSetup';
import type { SearchMode, SurveyParams } from '@/onboarding/survey/Survey';
import type { PlannerParams } from '@/planner/week/PlannerScreen';
import type { PreviewExerciseParams } from '@/player/PreviewExerciseScreen';
import type { WorkoutSwapExerciseParams } from '@/player/swap/WorkoutSwapExercise';
import type { ChooseProgramParams } from '@/programs/choose/ChooseProgram';
import type { PostGuideCompleteParams } from '@/programs/completion/PostGuideComplete';
import type { CustomiseChallengeGuideParams } from '@/programs/guide-challenge/CustomiseChallengeGuide';
import type { ExploreGuideChallengesParams } from '@/programs/guide-challenge/ExploreGuideChallenges';
import type { GuideChallengeOverviewParams } from '@/programs/guide-challenge/GuideChallengeWorkoutsOverviewScreen';
import type { ChooseFrequencyParams } from '@/programs/older/ChooseFrequency';
import type { SingleFrequencyChooseGuideParams } from '@/programs/older/SingleFrequencyChooseGuide';
import type { WorkoutChooseGuidesParams } from '@/programs/older/WorkoutChooseGuides';
import type { GuideOverviewParams } from '@/programs/overview/GuideOverview';
import type { GuideVideoTutorialParams } from '@/programs/tutorial/GuideVideoTutorial';
import type { WorkoutVideoPreviewParams } from '@/programs/tutorial/WorkoutVideoPreview';
import type { GuideUpgradeDetailParams } from '@/programs/upgrade/GuideUpgradeDetail';
import type { FullScreenVideoParams } from '@/video/FullScreenVideo';
import type { WorkoutCompleteParams } from '@/workout/openWorkoutComplete';
import type { WorkoutOverviewParams } from '@/workout-overview/overview/OverviewParams';
import type { BenchmarkResultsParams } from '@/workout-overview/results/BenchmarkResultsScreen';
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
  GuideVideoTutorial: GuideVideoTutorialParams;

  // Home and planner
  Dashboard: DashboardParams | undefined;
  Planner: PlannerParams;
  /** The day to plan a workout on, as 2025-03-01, and what it holds already. */
  SearchWorkouts: { date: string; disabledWorkoutIds: number[] };

  // Workouts
  WorkoutOverview: WorkoutOverviewParams;
  WorkoutComplete: WorkoutCompleteParams;
  BenchmarkResults: BenchmarkResultsParams;
  FullScreenVideo: FullScreenVideoParams;
  PreviewExerciseScreen: PreviewExerciseParams;
  WorkoutSwapExercise: WorkoutSwapExerciseParams;

  // Programs
  ChooseProgram: ChooseProgramParams;
  CustomiseGuide: ChooseProgramParams;
  ChooseFrequency: ChooseFrequencyParams;
  WorkoutChooseGuides: WorkoutChooseGuidesParams;
  SingleFrequencyChooseGuide: SingleFrequencyChooseGuideParams;
  GuideOverview: GuideOverviewParams;
  PlanOverview: undefined;
  GuideUpgradeDetail: GuideUpgradeDetailParams;
  WorkoutVideoPreview: WorkoutVideoPreviewParams;
  PostGuideComplete: PostGuideCompleteParams;
  ExploreGuideChallenges: ExploreGuideChallengesParams;
  CustomiseChallengeGuide: CustomiseChallengeGuideParams;
  GuideChallengeWorkoutsOverviewScreen: GuideChallengeOverviewParams;
  UserGuideChallengeWorkouts: undefined;

  // Pages that editors build
  ContentScreen: ContentScreenParams;
  GuideWeekNote: GuideWeekNoteParams;
  CalendarScreen: CalendarScreenParams;
  CmsHtmlPage: CmsHtmlPageParams;

  // Challenges and rewards
  EventChallengeScreen: EventChallengeParams;
  CompetitionChallengeScreen: CompetitionChallengeParams;
  CompetitionChallengeOverviewScreen: CompetitionChallengeOverviewParams;
  CompetitionChallengeJoinScreen: CompetitionChallengeJoinParams;
  CompetitionChallengeProgressScreen: CompetitionChallengeProgressParams;
  Achievements: AchievementsParams;
  AchievementOverview: AchievementOverviewParams;
  MentionMeUserDashboard: undefined;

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
  CustomWorkoutScreen: CustomWorkoutParams;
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
