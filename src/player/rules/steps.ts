/** What follows the exercise that she leaves. */
export type Move =
  | { kind: 'exercise'; index: number; newRound: boolean }
  | { kind: 'preview'; into: number }
  | { kind: 'countdown'; into: number }
  | { kind: 'finisherChoice' }
  | { kind: 'end' };

export type WayIntoGroup = Extract<Move, { kind: 'preview' | 'countdown' }>;

export type ForwardStep =
  | { kind: 'countIn'; into: number }
  | { kind: 'confirm'; card: 'time' | 'reps' | 'rounds' }
  | { kind: 'secondSide' }
  | { kind: 'rest'; seconds: number }
  | { kind: 'nextSet'; set: number }
  | { kind: 'move'; to: Move };

export type BackwardStep =
  | { kind: 'closeCard' }
  | { kind: 'resetClock' }
  | { kind: 'firstSide' }
  /** A set that is done already, of the exercise at `index`. */
  | { kind: 'set'; index: number; set: number }
  /** Another exercise, as it was left. */
  | { kind: 'exercise'; index: number; round: number };

export const endsWorkout = (step: ForwardStep) => step.kind === 'move' && step.to.kind === 'end';
