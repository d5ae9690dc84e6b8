import { loadedAlready } from '@/components/hooks/useLoaded';
import { Landing } from '@/onboarding/landing/Landing';
import { day, flag, number, record, text, textRecord, webAddress } from '@/shell/links/linkValues';
import type { ScreenName } from '@/shell/navigation/AppParams';
import { later } from '../PlaceholderScreen';
import type { ScreenRoute } from './registry';

/**
 * Every screen, once, in whichever navigators it stands. `First`, which starts the app and so reads this list,
 * stands with its navigator.
 */
export const screens: { [Name in Exclude<ScreenName, 'First'>]: ScreenRoute<Name> } = {
  Offline: {
    screen: async () => (await import('@/profile/offline/OfflineScreen')).OfflineScreen,
  },
  LoadingInterstitial: {
    screen: async () =>
      (await import('@/components/small/LoadingInterstitial')).LoadingInterstitial,
    byLink: { text: { optional: text } },
  },

  // Sign-in and onboarding
  Landing: { screen: loadedAlready(Landing) },
  Signup: { screen: async () => (await import('@/onboarding/sign-up/Signup')).Signup },
  SignupDOB: {
    screen: async () => (await import('@/onboarding/date-of-birth/SignupDOB')).SignupDOB,
    gestureEnabled: false,
  },
  AllSignedUp: {
    screen: async () => (await import('@/onboarding/all-signed-up/AllSignedUp')).AllSignedUp,
    gestureEnabled: false,
  },
  ForgotPassword: {
    screen: async () => (await import('@/onboarding/password/ForgotPassword')).ForgotPassword,
  },
  ConfirmPasswordReset: {
    screen: async () =>
      (await import('@/onboarding/password/ConfirmPasswordReset')).ConfirmPasswordReset,
  },
  Survey: {
    screen: async () => (await import('@/onboarding/survey/Survey')).Survey,
    byLink: { explore: { optional: flag } },
  },
  RecommendationsSetup: {
    screen: async () =>
      (await import('@/onboarding/recommendations/RecommendationsSetup')).RecommendationsSetup,
    gestureEnabled: false,
  },
  RecommendedPrograms: {
    screen: async () =>
      (await import('@/onboarding/recommendations/RecommendedPrograms')).RecommendedPrograms,
    gestureEnabled: false,
  },
  CategorisedPrograms: {
    screen: async () =>
      (await import('@/onboarding/categories/CategorisedPrograms')).CategorisedPrograms,
    gestureEnabled: false,
    byLink: { explore: { optional: flag } },
  },
  OnboardingProgramOverview: {
    screen: async () =>
      (await import('@/onboarding/first-program/OnboardingProgramOverview'))
        .OnboardingProgramOverview,
    record: 'program',
    gestureEnabled: false,
  },
  HealthKitSetup: {
    screen: async () => (await import('@/onboarding/set-up/HealthKitSetup')).HealthKitSetup,
    byLink: {},
  },
  CreatingProgram: {
    screen: async () => (await import('@/onboarding/set-up/CreatingProgram')).CreatingProgram,
    gestureEnabled: false,
    byLink: {},
  },
  Tutorial: {
    screen: async () => (await import('@/onboarding/tutorials/dashboard/Tutorial')).Tutorial,
    byLink: {},
  },
  ChooseTutorial: {
    screen: async () => (await import('@/onboarding/tutorials/ChooseTutorial')).ChooseTutorial,
    byLink: {},
  },
  GuideVideoTutorial: {
    screen: async () => (await import('@/programs/tutorial/GuideVideoTutorial')).GuideVideoTutorial,
    record: 'guide',
    byLink: {
      guide: record,
      controls: { optional: flag },
      navigateToGuide: { optional: flag },
    },
  },

  // Home and planner
  Dashboard: {
    screen: async () => (await import('@/dashboard/Dashboard')).Dashboard,
    byLink: {},
    isBusy: ({ isAsking }) => isAsking === true,
  },
  Planner: {
    screen: async () => (await import('@/planner/week/PlannerScreen')).PlannerScreen,
    byLink: { date: { optional: day } },
  },
  SearchWorkouts: { screen: later },

  // Workouts
  WorkoutOverview: {
    screen: async () =>
      (await import('@/workout-overview/overview/WorkoutOverviewScreen')).WorkoutOverviewScreen,
    record: 'workout',
    byLink: { workout: record, offline: { optional: flag } },
    isBusy: ({ workoutStarted, showInProgress, resumeWorkout }) =>
      workoutStarted === true || showInProgress === true || !!resumeWorkout,
  },
  WorkoutComplete: {
    screen: async () =>
      (await import('@/workout-overview/complete/WorkoutCompleteScreen')).WorkoutCompleteScreen,
    record: 'finished',
    gestureEnabled: false,
    isModal: true,
    isBusy: ({ isReported }) => !isReported,
  },
  BenchmarkResults: {
    screen: async () =>
      (await import('@/workout-overview/results/BenchmarkResultsScreen')).BenchmarkResultsScreen,
    record: 'finished',
    gestureEnabled: false,
  },
  FullScreenVideo: {
    screen: async () => (await import('@/video/FullScreenVideo')).FullScreenVideo,
    record: 'uri',
    gestureEnabled: false,
    byLink: { uri: webAddress },
    isBusy: ({ onDemandWorkout, isOver }) => !!onDemandWorkout && !isOver,
    orientation: ({ orientation }) => orientation,
  },
  PreviewExerciseScreen: {
    screen: async () => (await import('@/player/PreviewExerciseScreen')).PreviewExerciseScreen,
  },
  WorkoutSwapExercise: {
    screen: async () => (await import('@/player/swap/WorkoutSwapExercise')).WorkoutSwapExercise,
  },

  // Programs
  ChooseProgram: {
    screen: async () => (await import('@/programs/choose/ChooseProgram')).ChooseProgram,
    record: 'guide',
    byLink: { guide: record, explore: { optional: flag }, changePlan: { optional: flag } },
  },
  CustomiseGuide: {
    screen: async () => (await import('@/programs/choose/ChooseProgram')).ChooseProgram,
    record: 'guide',
  },
  ChooseFrequency: {
    screen: async () => (await import('@/programs/older/ChooseFrequency')).ChooseFrequency,
    record: 'selectedPlan',
    byLink: { selectedPlan: number, changePlan: { optional: flag } },
  },
  WorkoutChooseGuides: {
    screen: async () => (await import('@/programs/older/WorkoutChooseGuides')).WorkoutChooseGuides,
    record: 'guide',
    byLink: { guide: record },
  },
  SingleFrequencyChooseGuide: {
    screen: async () =>
      (await import('@/programs/older/SingleFrequencyChooseGuide')).SingleFrequencyChooseGuide,
    record: 'guide',
    byLink: { guide: record, frequency: text },
  },
  GuideOverview: {
    screen: async () => (await import('@/programs/overview/GuideOverview')).GuideOverview,
    record: 'guide',
    byLink: {
      guide: record,
      difficulty: { optional: text },
      frequency: { optional: text },
      explore: { optional: flag },
    },
  },
  PlanOverview: {
    screen: async () => (await import('@/programs/overview/PlanOverview')).PlanOverview,
    byLink: {},
  },
  GuideUpgradeDetail: {
    screen: async () => (await import('@/programs/upgrade/GuideUpgradeDetail')).GuideUpgradeDetail,
    record: 'upgradedGuide',
  },
  WorkoutVideoPreview: {
    screen: async () =>
      (await import('@/programs/tutorial/WorkoutVideoPreview')).WorkoutVideoPreview,
  },
  PostGuideComplete: {
    screen: async () => (await import('@/programs/completion/PostGuideComplete')).PostGuideComplete,
  },
  ExploreGuideChallenges: {
    screen: async () =>
      (await import('@/programs/guide-challenge/ExploreGuideChallenges')).ExploreGuideChallenges,
    record: 'id',
    byLink: { id: { optional: number } },
  },
  CustomiseChallengeGuide: {
    screen: async () =>
      (await import('@/programs/guide-challenge/CustomiseChallengeGuide')).CustomiseChallengeGuide,
    record: 'id',
    byLink: { id: number, fromSignup: { optional: flag } },
  },
  GuideChallengeWorkoutsOverviewScreen: {
    screen: async () =>
      (await import('@/programs/guide-challenge/GuideChallengeWorkoutsOverviewScreen'))
        .GuideChallengeWorkoutsOverviewScreen,
    record: 'id',
    byLink: { id: number, difficulty: { optional: text }, frequency: { optional: text } },
  },
  UserGuideChallengeWorkouts: {
    screen: async () =>
      (await import('@/programs/guide-challenge/UserGuideChallengeWorkouts'))
        .UserGuideChallengeWorkouts,
    byLink: {},
  },

  // Pages that editors build
  ContentScreen: {
    screen: async () => (await import('@/content/pages/ContentScreen')).ContentScreen,
    record: 'pageId',
    byLink: { pageId: text, title: { optional: text } },
  },
  GuideWeekNote: {
    screen: async () => (await import('@/content/pages/GuideWeekNote')).GuideWeekNote,
    record: 'weekNumber',
    byLink: { workoutId: number, difficulty: text, weekNumber: number },
  },
  CalendarScreen: {
    screen: async () => (await import('@/content/pages/CalendarScreen')).CalendarScreen,
    record: 'screenId',
    byLink: { screenId: text },
  },
  CmsHtmlPage: {
    screen: async () => (await import('@/content/pages/CmsHtmlPage')).CmsHtmlPage,
    record: 'id',
    byLink: { id: text },
  },

  // Challenges and rewards
  EventChallengeScreen: {
    screen: async () =>
      (await import('@/challenges/event/EventChallengeScreen')).EventChallengeScreen,
    record: 'challengeId',
    byLink: { challengeId: text },
  },
  CompetitionChallengeScreen: {
    screen: async () =>
      (await import('@/challenges/competition/CompetitionChallengeScreen'))
        .CompetitionChallengeScreen,
    record: 'challengeId',
    // Its way back leads home.
    gestureEnabled: false,
    byLink: { challengeId: { optional: text }, selectedChallenge: { optional: number } },
  },
  CompetitionChallengeOverviewScreen: {
    screen: async () =>
      (await import('@/challenges/competition/CompetitionChallengeOverviewScreen'))
        .CompetitionChallengeOverviewScreen,
    record: 'challenge',
  },
  CompetitionChallengeJoinScreen: {
    screen: async () =>
      (await import('@/challenges/competition/CompetitionChallengeJoinScreen'))
        .CompetitionChallengeJoinScreen,
    record: 'djangoChallenge',
  },
  CompetitionChallengeProgressScreen: {
    screen: async () =>
      (await import('@/challenges/competition/CompetitionChallengeProgressScreen'))
        .CompetitionChallengeProgressScreen,
    byLink: {},
  },
  Achievements: {
    screen: async () => (await import('@/challenges/rewards/Achievements')).Achievements,
    byLink: {},
  },
  AchievementOverview: {
    screen: async () =>
      (await import('@/challenges/rewards/AchievementOverview')).AchievementOverview,
    record: 'badgeId',
    byLink: { badgeId: text },
  },
  MentionMeUserDashboard: {
    screen: async () =>
      (await import('@/challenges/referral/MentionMeUserDashboard')).MentionMeUserDashboard,
    byLink: {},
  },

  // Catalogue
  Workouts: { screen: later, byLink: { index: { optional: number } } },
  SearchScreen: { screen: later },
  SearchResultsScreen: { screen: later },
  WorkoutFilters: { screen: later },
  FilteredWorkouts: { screen: later },
  WorkoutChallengeOverview: { screen: later },
  WorkoutGroup: { screen: later },
  TabbedWorkoutGroup: { screen: later },
  OnDemandOverview: { screen: later },
  OnDemandCategory: { screen: later },
  VideoWorkoutScreen: { screen: later },
  WorkoutAddToCalendar: { screen: later },
  CustomWorkoutScreen: {
    screen: async () =>
      (await import('@/catalogue/intro-pages/CustomWorkoutScreen')).CustomWorkoutScreen,
  },
  ViewAllFavourites: { screen: later },
  ContentCardWorkoutList: { screen: later },
  TrainersScreen: { screen: later },
  TrainerOverviewScreen: { screen: later },

  // Nutrition
  Nutrition: { screen: later, byLink: { index: { optional: number } } },
  Meal: { screen: later, record: 'meal', byLink: { meal: textRecord } },
  SearchMeals: { screen: later },
  MyRecipeBook: { screen: later },
  ShoppingList: { screen: later },
  AddMealCalendarView: { screen: later },
  NutritionCreateRecipe: { screen: later },
  CyorScreen: { screen: later, gestureEnabled: false },
  CyorPreview: { screen: later },
  CyorMethod: { screen: later },
  AddIngredient: { screen: later },
  CreateEditIngredient: { screen: later },
  WaterTracker: { screen: later },

  // Community
  Community: { screen: later, byLink: {} },
  CommunityThreadDetail: { screen: later },
  CommunityCreateThread: { screen: later },
  NotificationCentre: { screen: later },

  // Profile
  Profile: { screen: async () => (await import('@/profile/hub/ProfileScreen')).ProfileScreen },
  ProfileEdit: { screen: later },
  SavedWorkouts: { screen: later },
  CompletedWorkouts: { screen: later },
  MealsEaten: { screen: later },
  MyProgressPhotos: { screen: later },
  LogProgress: { screen: later },
  EditProgressPhoto: { screen: later },
  Collage: { screen: later },
  ShareStats: { screen: later },
  PersonalBests: { screen: later },
  HealthKitSettings: { screen: later },
  CalorieInformation: { screen: later },
  NotificationSettings: { screen: later },
  SelectDiet: { screen: later },
  FullscreenWebView: { screen: later },
};

/** The routes of a navigator, the first one first. */
export const pick = (...names: (keyof typeof screens)[]) =>
  Object.fromEntries(names.map((name) => [name, screens[name]]));
