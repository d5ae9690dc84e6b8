import { shouldDisableBenchmarkCardConfirm } from '@/workout/rules/benchmarkCards';
import { canConfirmGroupCompleteData } from '@/workout/rules/groupComplete';
import type { StepBy } from '../engine/Player';
import type { PlayerView } from '../engine/PlayerState';
import { decideForward, minuteLeft } from './decideForward';
import { currentExercise } from './places';
import { endsWorkout } from './steps';

/** Whether a step forward may be taken now. */
export function canGoForward(view: PlayerView, by: StepBy, now: number) {
  const { stage, cover, overlay, rest } = view.state;
  if (overlay || (cover && by !== 'clock')) return false;
  if (stage.kind === 'preview') return true;
  if (stage.kind === 'confirm') return canConfirm(view);
  if (stage.kind !== 'exercise' || !view.store.workoutInProgress.workoutStarted) return false;
  if (by === 'clock') return true;
  const minute = minuteLeft(view, now);
  if (rest) {
    // After the workout's last set only the button ends its rest.
    const isTooMuch = by === 'swipe' && endsWorkout(decideForward(view, by, now));
    return rest.place === 'card' && minute === null && !isTooMuch;
  }
  // The clock ends each minute of an EMOM. Who presses with it means the one before.
  return minute === null || (minute > 1 && minute < 60);
}

/** Whether a confirmation card has what it asks for. */
export function canConfirm(view: PlayerView) {
  const { stage } = view.state;
  const slot = currentExercise(view);
  if (stage.kind !== 'confirm' || stage.card === 'time') return true;
  return stage.card === 'reps'
    ? !shouldDisableBenchmarkCardConfirm(false, stage.reps, stage.weight, slot)
    : canConfirmGroupCompleteData(slot, stage.rounds, stage.seconds);
}
