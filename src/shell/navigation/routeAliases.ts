import { isIos } from '@/platform/os';
import type { ScreenName } from './AppParams';

/** Names by which screens are still called, and the routes that answer. */
export const routeAliases = {
  // Only an iPhone has the health data that the first of them offers to connect.
  NotificationSetup: isIos ? 'HealthKitSetup' : 'CreatingProgram',
  Home: 'Dashboard',
  CompetitionChallengeDetail: 'CompetitionChallengeScreen',
  CompetitionChallenge: 'CompetitionChallengeProgressScreen',
  CompetitionChallengeOverview: 'CompetitionChallengeOverviewScreen',
} as const satisfies Record<string, ScreenName>;

export type AliasName = keyof typeof routeAliases;
