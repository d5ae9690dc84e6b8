import { settings } from './settings';

/** The competitions by the names that members know. */
export const CompetitionChallengeNames = {
  FIRST: settings.FIRST_COMPETITION_NAME,
  SECOND: settings.SECOND_COMPETITION_NAME,
  FINAL: settings.FINAL_COMPETITION_NAME,
} as const;
