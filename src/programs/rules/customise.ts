import type { UserGuide } from '../types';
import { isTrimesterAsDifficulty } from './phases';

/** Whether something is still to be chosen before a program can be set. */
export const shouldDisableCustomiseUserProgramBtn = (
  isPreNatal: boolean,
  fromSignup: boolean,
  frequencies: readonly string[],
  difficulties: readonly string[],
  difficulty?: string | null,
  frequency?: string | null,
  startDay?: Date | null,
) =>
  (difficulties.length > 0 && !difficulty) ||
  (frequencies.length > 0 && !frequency) ||
  (isPreNatal && !isTrimesterAsDifficulty(difficulty)) ||
  (fromSignup && !startDay);

/** Whether a program takes the place of another. */
export const userIsChangingPlan = (
  fromSignup?: boolean,
  changePlan?: boolean,
  userGuide?: UserGuide | null,
) => (userGuide && !fromSignup ? true : !!changePlan);
