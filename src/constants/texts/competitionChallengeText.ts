export const COMPETITION_CHALLENGE_TEXT = {
  DAYS_TO_GO: 'DAYS TO GO',
  GET_READY: 'GET READY!',
  VIEW_PROGRESS: 'View Progress',
  VIEW_MY_CHALLENGE: 'View my challenge',
  CONTINUE: 'Continue',
  CHOOSE_YOUR_FITNESS_LEVEL: 'Choose your fitness level',
  CHOOSE_A_TRAINER: 'Choose a trainer',
  WHAT_IS_YOUR_GOAL: 'What is your goal?',
  CHOOSE_A_DIFFERENT_TRAINER: 'Choose a different trainer',
  MY_CHALLENGE: 'My challenge',
  WITH: 'with',
  CHANGE_CHALLENGE: 'Change challenge',
  I_COMPLETED_COMPETITION_CHALLENGE:
    'I completed the [challengeName] challenge and started the year right!',
} as const;
