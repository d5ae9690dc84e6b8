import { MainTabs } from '../../tabs/MainTabs';
import { later } from '../PlaceholderScreen';
import { httpsIn } from './httpsIn';
import type { Routes } from './registry';
import { guideChallengeRoutes, workoutRoutes } from './sharedRoutes';
import { tabRoutes } from './tabRoutes';

/** Everything above the tabs of the signed-in app. */
export const appRoutes: Routes = {
  Main: { navigator: MainTabs, routes: tabRoutes, options: { gestureEnabled: false } },
  ...workoutRoutes,
  ...guideChallengeRoutes,

  // Workout and player
  PreviewExerciseScreen: { screen: later, byLink: true },
  WorkoutSwapExercise: { screen: later, byLink: true },
  WorkoutComplete: {
    screen: later,
    byLink: false,
    options: { gestureEnabled: false, isModal: true },
  },
  BenchmarkResults: { screen: later, byLink: false, options: { gestureEnabled: false } },
  FullScreenVideo: { screen: later, byLink: httpsIn('uri'), options: { gestureEnabled: false } },

  // Programs
  ChooseProgram: { screen: later, byLink: true },
  CustomiseGuide: { screen: later, byLink: true },
  ChooseFrequency: { screen: later, byLink: true },
  GuideOverview: { screen: later, byLink: true },
  PlanOverview: { screen: later, byLink: true },
  GuideUpgradeDetail: { screen: later, byLink: true },
  WorkoutVideoPreview: { screen: later, byLink: true },
  ExploreGuideChallenges: { screen: later, byLink: true },
  UserGuideChallengeWorkouts: { screen: later, byLink: true },
  PostGuideComplete: { screen: later, byLink: true },

  // Content
  GuideWeekNote: { screen: later, byLink: true },
  CalendarScreen: { screen: later, byLink: true },
  CmsHtmlPage: { screen: later, byLink: true },

  // Challenges and rewards
  MentionMeUserDashboard: { screen: later, byLink: true },
  EventChallengeScreen: { screen: later, byLink: true },
  CompetitionChallengeScreen: { screen: later, byLink: true },
  CompetitionChallengeOverviewScreen: { screen: later, byLink: true },
  CompetitionChallengeJoinScreen: { screen: later, byLink: true },
  CompetitionChallengeProgressScreen: { screen: later, byLink: true },
  Achievements: { screen: later, byLink: true },
  AchievementOverview: { screen: later, byLink: true },

  // Tutorials
  Tutorial: { screen: later, byLink: true },
  ChooseTutorial: { screen: later, byLink: true },
  GuideVideoTutorial: { screen: later, byLink: true },

  // Catalogue
  ViewAllFavourites: { screen: later, byLink: true },
  TabbedWorkoutGroup: { screen: later, byLink: true },
  ContentCardWorkoutList: { screen: later, byLink: true },
  OnDemandCategory: { screen: later, byLink: true },
  TrainerOverviewScreen: { screen: later, byLink: true },
  SearchResultsScreen: { screen: later, byLink: true },
  TrainersScreen: { screen: later, byLink: true },

  // Nutrition
  WaterTracker: { screen: later, byLink: true },
  AddMealCalendarView: { screen: later, byLink: true },
  SearchMeals: { screen: later, byLink: true },

  // Community
  CommunityThreadDetail: { screen: later, byLink: true },
  CommunityCreateThread: { screen: later, byLink: true },

  // Profile
  MyProgressPhotos: { screen: later, byLink: true },
  LogProgress: { screen: later, byLink: true },
  CompletedWorkouts: { screen: later, byLink: true },
  MealsEaten: { screen: later, byLink: true },
  EditProgressPhoto: { screen: later, byLink: true },
  Collage: { screen: later, byLink: true },
  ShareStats: { screen: later, byLink: true },
  PersonalBests: { screen: later, byLink: true },
  SavedWorkouts: { screen: later, byLink: true },
  Profile: {
    screen: async () => (await import('@/profile/hub/ProfileScreen')).ProfileScreen,
    byLink: true,
  },
  FullscreenWebView: { screen: later, byLink: httpsIn('url') },
  HealthKitSettings: { screen: later, byLink: true },
  ProfileEdit: { screen: later, byLink: true },
  CalorieInformation: { screen: later, byLink: true },
  NotificationSettings: { screen: later, byLink: true },
  SelectDiet: { screen: later, byLink: true },
};
