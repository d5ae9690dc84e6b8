import type { CatalogueParamList } from '@/catalogue/screens';
import type { ChallengesParamList } from '@/challenges/screens';
import type { CommunityParamList } from '@/community/screens';
import type { ContentParamList } from '@/content/screens';
import type { DashboardParamList } from '@/dashboard/screens';
import type { NutritionParamList } from '@/nutrition/screens';
import type { OnboardingParamList } from '@/onboarding/screens';
import type { PlannerParamList } from '@/planner/screens';
import type { PlayerParamList } from '@/player/screens';
import type { ProfileParamList } from '@/profile/screens';
import type { ProgramsParamList } from '@/programs/screens';
import type { VideoParamList } from '@/video/screens';
import type { WorkoutOverviewParamList } from '@/workout-overview/screens';
import type { AliasName, routeAliases } from './routeAliases';

/**
 * Every screen, and what it is given. The features list their own, so that a wrong name or parameter does not
 * compile wherever a screen is opened.
 */
export interface AppParams
  extends CatalogueParamList,
    ChallengesParamList,
    CommunityParamList,
    ContentParamList,
    DashboardParamList,
    NutritionParamList,
    OnboardingParamList,
    PlannerParamList,
    PlayerParamList,
    ProfileParamList,
    ProgramsParamList,
    VideoParamList,
    WorkoutOverviewParamList {
  First: undefined;
  LoadingInterstitial: { text?: string } | undefined;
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
