import { shouldDisplayGroupPreview } from '@/workout/rules/exerciseGroups';
import { isRoundGroup } from '@/workout/rules/isRoundGroup';
import type { WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { wayInto } from './decideMove';
import { isGroupWithClock } from './groupWithClock';
import { currentExercise, exerciseAt, groupKey, indexOf, isSameGroup } from './places';
import type { WayIntoGroup } from './steps';

export type Opening =
  | WayIntoGroup
  /** The rest that runs goes on in the panel. */
  | { kind: 'besideRest'; index: number }
  | { kind: 'exercise'; index: number; round: number }
  /** It is on show already. */
  | { kind: 'none' };

/** Where the player goes when the host shows an exercise: in a new player, or in one that is at another exercise. */
export function openExercise(view: PlayerView, isNewPlayer: boolean): Opening {
  const { state, store, host } = view;
  const hasStarted = store.workoutInProgress.workoutStarted;
  const index = placeToOpen(view);
  const slot = exerciseAt(view, index) ?? host.workoutExercise;

  if (!hasStarted && host.showCountDown) return { kind: 'countdown', into: index };
  if (!hasStarted && host.displayWipPreview) return wayInto(view, index);
  if (!isNewPlayer && state.rest && host.showMinimizedRest) return { kind: 'besideRest', index };

  const isAsked = state.stage.kind === 'confirm' && state.stage.card === 'rounds';
  if (isAsked && isSameGroup(view, currentExercise(view), slot)) return { kind: 'none' };

  const isInGroup = !isNewPlayer && isGroupOnShow(view, slot);
  const canBeSeenFirst = isNewPlayer && !hasStarted;
  if (shouldDisplayGroupPreview(slot) && !isInGroup && !canBeSeenFirst) return wayInto(view, index);
  if (isInGroup && index === state.position.current) return { kind: 'none' };
  const round = isInGroup
    ? store.workoutInProgress.currentActiveRound
    : (state.logs.rounds[groupKey(slot)] ?? 0);
  return { kind: 'exercise', index, round };
}

/** A group that is done two to five times as a whole begins with the workout. */
function placeToOpen(view: PlayerView) {
  const { workoutExercise } = view.host;
  return isRoundGroup(workoutExercise.exercise_group)
    ? 0
    : Math.max(0, indexOf(view, workoutExercise));
}

/** Whether she is in the group of the exercise, with the clock that it may have. */
function isGroupOnShow(view: PlayerView, slot: WorkoutExercise) {
  const { stage, group } = view.state;
  return (
    (stage.kind === 'exercise' || stage.kind === 'confirm') &&
    isSameGroup(view, currentExercise(view), slot) &&
    (!isGroupWithClock(slot) || group !== null)
  );
}
