import { number, text } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { CompetitionChallengeJoinParams } from './competition/CompetitionChallengeJoinScreen';
import type { CompetitionChallengeOverviewParams } from './competition/CompetitionChallengeOverviewScreen';
import type { CompetitionChallengeProgressParams } from './competition/CompetitionChallengeProgressScreen';
import type { CompetitionChallengeParams } from './competition/CompetitionChallengeScreen';
import type { EventChallengeParams } from './event/EventChallengeScreen';
import type { AchievementOverviewParams } from './rewards/AchievementOverview';
import type { AchievementsParams } from './rewards/Achievements';

export interface ChallengesParamList {
  EventChallengeScreen: EventChallengeParams;
  CompetitionChallengeScreen: CompetitionChallengeParams;
  CompetitionChallengeOverviewScreen: CompetitionChallengeOverviewParams;
  CompetitionChallengeJoinScreen: CompetitionChallengeJoinParams;
  CompetitionChallengeProgressScreen: CompetitionChallengeProgressParams;
  Achievements: AchievementsParams;
  AchievementOverview: AchievementOverviewParams;
  MentionMeUserDashboard: undefined;
}

export const challengesScreens: ScreensOf<ChallengesParamList> = {
  EventChallengeScreen: {
    screen: async () => (await import('./event/EventChallengeScreen')).EventChallengeScreen,
    record: 'challengeId',
    byLink: { challengeId: text },
  },
  CompetitionChallengeScreen: {
    screen: async () =>
      (await import('./competition/CompetitionChallengeScreen')).CompetitionChallengeScreen,
    record: 'challengeId',
    // Its way back leads home.
    gestureEnabled: false,
    byLink: { challengeId: { optional: text }, selectedChallenge: { optional: number } },
  },
  CompetitionChallengeOverviewScreen: {
    screen: async () =>
      (await import('./competition/CompetitionChallengeOverviewScreen'))
        .CompetitionChallengeOverviewScreen,
    record: 'challenge',
  },
  CompetitionChallengeJoinScreen: {
    screen: async () =>
      (await import('./competition/CompetitionChallengeJoinScreen')).CompetitionChallengeJoinScreen,
    record: 'djangoChallenge',
  },
  CompetitionChallengeProgressScreen: {
    screen: async () =>
      (await import('./competition/CompetitionChallengeProgressScreen'))
        .CompetitionChallengeProgressScreen,
    byLink: {},
  },
  Achievements: {
    screen: async () => (await import('./rewards/Achievements')).Achievements,
    byLink: {},
  },
  AchievementOverview: {
    screen: async () => (await import('./rewards/AchievementOverview')).AchievementOverview,
    record: 'badgeId',
    byLink: { badgeId: text },
  },
  MentionMeUserDashboard: {
    screen: async () => (await import('./referral/MentionMeUserDashboard')).MentionMeUserDashboard,
    byLink: {},
  },
};
