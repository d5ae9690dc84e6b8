import type { UserWorkout } from '@/workout/types';

/** Asks before a workout of her program or of a competition goes. */
export type DeleteQuestion = { entry: UserWorkout; onYes: () => void; onNo?: () => void };

/** What lies over the planner. */
export type Overlay =
  | { kind: 'none' }
  | { kind: 'move' | 'shift'; entry: UserWorkout }
  | ({ kind: 'delete' } & DeleteQuestion);
