import { catalogueScreens } from '@/catalogue/screens';
import { challengesScreens } from '@/challenges/screens';
import { communityScreens } from '@/community/screens';
import { contentScreens } from '@/content/screens';
import { dashboardScreens } from '@/dashboard/screens';
import { joinLists } from '@/helpers/joinLists';
import { nutritionScreens } from '@/nutrition/screens';
import { onboardingScreens } from '@/onboarding/screens';
import { plannerScreens } from '@/planner/screens';
import { playerScreens } from '@/player/screens';
import { profileScreens } from '@/profile/screens';
import { programsScreens } from '@/programs/screens';
import { text } from '@/shell/links/linkValues';
import type { AppParams } from '@/shell/navigation/AppParams';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import { videoScreens } from '@/video/screens';
import { workoutOverviewScreens } from '@/workout-overview/screens';

/**
 * Every screen, once, in whichever navigators it stands. `First`, which starts the app and so reads this list,
 * stands with its navigator.
 */
export const screens: ScreensOf<Omit<AppParams, 'First'>> = joinLists(
  catalogueScreens,
  challengesScreens,
  communityScreens,
  contentScreens,
  dashboardScreens,
  nutritionScreens,
  onboardingScreens,
  plannerScreens,
  playerScreens,
  profileScreens,
  programsScreens,
  videoScreens,
  workoutOverviewScreens,
  {
    LoadingInterstitial: {
      screen: async () =>
        (await import('@/components/small/LoadingInterstitial')).LoadingInterstitial,
      byLink: { text: { optional: text } },
    },
  },
);

/** The routes of a navigator, the first one first. */
export const pick = (...names: (keyof typeof screens)[]) =>
  Object.fromEntries(names.map((name) => [name, screens[name]]));
