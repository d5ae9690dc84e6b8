import type { ValueOf } from '../valueOf';

export const CHALLENGE_DOCUMENT_TYPE = {
  CompetitionChallenge: 'competition-challenge',
  EventChallenge: 'event-challenge',
  Condition: 'challenge-condition',
  Paragraph: 'challenge-paragraph',
} as const;
export type CHALLENGE_DOCUMENT_TYPE = ValueOf<typeof CHALLENGE_DOCUMENT_TYPE>;

export const PARAGRAPH_DISPLAY_CONDITION_TYPE = {
  CHALLENGE_NOT_COMPLETED: 'CHALLENGE_NOT_COMPLETED',
  CHALLENGE_COMPLETED: 'CHALLENGE_COMPLETED',
  ALWAYS: 'ALWAYS',
} as const;
export type PARAGRAPH_DISPLAY_CONDITION_TYPE = ValueOf<typeof PARAGRAPH_DISPLAY_CONDITION_TYPE>;
