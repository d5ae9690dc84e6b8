import { MainTabs } from '../../tabs/MainTabs';
import type { Routes } from './registry';
import { pick } from './screens';
import { findingRoutes, guideChallengeRoutes, workoutRoutes } from './sharedRoutes';
import { tabRoutes } from './tabRoutes';

/** Everything above the tabs of the signed-in app. */
export const appRoutes: Routes = {
  Main: { navigator: MainTabs, routes: tabRoutes, gestureEnabled: false },
  ...workoutRoutes,
  ...findingRoutes,
  ...guideChallengeRoutes,
  ...pick(
    'FullScreenVideo',

    'ChooseProgram',
    'CustomiseGuide',
    'ChooseFrequency',
    'GuideOverview',
    'PlanOverview',
    'GuideUpgradeDetail',
    'ExploreGuideChallenges',
    'UserGuideChallengeWorkouts',
    'PostGuideComplete',

    'CalendarScreen',
    'CmsHtmlPage',

    'MentionMeUserDashboard',
    'EventChallengeScreen',
    'CompetitionChallengeScreen',
    'CompetitionChallengeOverviewScreen',
    'CompetitionChallengeJoinScreen',
    'CompetitionChallengeProgressScreen',
    'Achievements',
    'AchievementOverview',

    // On the way to a first program they stand in a branch of their own; links find them here.
    'HealthKitSetup',
    'CreatingProgram',

    'Tutorial',
    'ChooseTutorial',
    'GuideVideoTutorial',

    'ViewAllFavourites',
    'TabbedWorkoutGroup',
    'ContentCardWorkoutList',
    'OnDemandCategory',
    'TrainerOverviewScreen',
    'TrainersScreen',

    'WaterTracker',
    'AddMealCalendarView',
    'Meal',

    'CommunityThreadDetail',
    'CommunityCreateThread',

    'MyProgressPhotos',
    'LogProgress',
    'CompletedWorkouts',
    'MealsEaten',
    'EditProgressPhoto',
    'Collage',
    'ShareStats',
    'PersonalBests',
    'SavedWorkouts',
    'Profile',
    'FullscreenWebView',
    'HealthKitSettings',
    'ProfileEdit',
    'CalorieInformation',
    'NotificationSettings',
    'SelectDiet',
  ),
  // The older search. It shares its name with the one of the nutrition tab.
  SearchMeals: {
    screen: async () => (await import('@/nutrition/older/SearchAboveTabs')).SearchAboveTabs,
  },
};
