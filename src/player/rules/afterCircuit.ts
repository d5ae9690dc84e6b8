import type { PlayerView } from '../engine/PlayerState';
import { restBetweenCircuits } from './crossings';
import { decideMoveAfterGroup } from './decideMove';
import { currentExercise } from './places';

/** What follows a circuit. The rest lies on the preview of the next group, else on a card of its own. */
export function afterCircuit(view: PlayerView, isSkipped = false) {
  const move = decideMoveAfterGroup(view);
  const { disableRestTimer } = view.store.offlineData.workoutInProgressSettings;
  if (isSkipped || disableRestTimer) return { move, rest: 0 };
  if (move.kind === 'preview') return { move, rest: restBetweenCircuits(view, move.into) };
  const rest = currentExercise(view).workout_group?.rest_between_rounds ?? 0;
  return { move, rest: move.kind === 'countdown' ? rest : 0 };
}
