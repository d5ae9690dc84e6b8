import { ExerciseConstants } from '@/constants/exerciseConstants';

const { TWO_ROUNDS, THREE_ROUNDS, FOUR_ROUNDS, FIVE_ROUNDS } = ExerciseConstants.exerciseGroup;

const roundGroups: unknown[] = [TWO_ROUNDS, THREE_ROUNDS, FOUR_ROUNDS, FIVE_ROUNDS];

/** Whether the group as a whole is done two to five times. */
export const isRoundGroup = (group?: string | null) => roundGroups.includes(group);
