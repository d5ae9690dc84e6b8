import type { ScreenName } from './AppParams';

/** Names by which screens are still called, and the routes that answer. */
export const routeAliases = {
  NotificationSetup: 'HealthKitSetup',
  Home: 'Dashboard',
  CompetitionChallengeDetail: 'CompetitionChallengeScreen',
  CompetitionChallenge: 'CompetitionChallengeProgressScreen',
  CompetitionChallengeOverview: 'CompetitionChallengeOverviewScreen',
} as const satisfies Record<string, ScreenName>;

export type AliasName = keyof typeof routeAliases;
