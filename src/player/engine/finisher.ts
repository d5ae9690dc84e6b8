import { Errors } from '@/constants/texts';
import { decideMoveAfterGroup } from '../rules/decideMove';
import { currentExercise, nextExercise } from '../rules/places';
import { endWorkout } from './completion';
import { carryOutMove } from './moves';
import type { PlayerEngine } from './PlayerEngine';
import { save } from './save';
import { moveDeck } from './step';
import { track } from './track';

const canChoose = ({ state, moving }: PlayerEngine) =>
  state.stage.kind === 'finisherChoice' && !moving;

function trackChoice(player: PlayerEngine, event: string) {
  const view = player.view();
  const next = nextExercise(view);
  track(player, event, {
    ...(next && { 'Exercise Name': next.exercise.name }),
    'Current Exercise Name': currentExercise(view).exercise.name,
  });
}

/** She has chosen, and is not asked again. */
function goOn(player: PlayerEngine, stretchRoutineId?: number) {
  const { actions } = player.ports.store;
  actions.skippedFinisher(false);
  actions.setStretchOrFinisherChosen(true, { stretchRoutineId });
  moveDeck(player, 'forward', 'button', false, () => {
    carryOutMove(player, decideMoveAfterGroup(player.view()));
    save(player);
  });
}

export function chooseFinisher(player: PlayerEngine) {
  if (!canChoose(player)) return;
  trackChoice(player, 'Selected Finisher');
  goOn(player);
}

/** The routine takes the place of the finisher. Gives what she is told when there is none. */
export async function chooseStretchRoutine(player: PlayerEngine) {
  if (!canChoose(player)) return undefined;
  const choosing = { direction: 'forward', by: 'button' } as const;
  player.moving = choosing;
  const { actions } = player.ports.store;
  let refusal: string = Errors.NO_STRETCH_ROUTINE;
  const routine = await actions.getWorkoutStretchRoutine(true).catch((failure) => {
    refusal += ` Error: ${failure instanceof Error ? failure.message : failure}`;
  });
  if (!player.isOpen || player.moving !== choosing) return undefined;
  player.moving = null;
  if (!routine?.exercises?.length) return refusal;
  player.batch(() => {
    trackChoice(player, 'Selected Stretch Routine');
    actions.storeStretchRoutine(routine);
    goOn(player, routine.id);
  });
  return undefined;
}

/** "Complete Workout", with neither of the two. */
export function completeWithoutFinisher(player: PlayerEngine) {
  if (!canChoose(player)) return;
  trackChoice(player, 'Skipped Finisher OR SR');
  player.ports.store.actions.skippedFinisher(true);
  endWorkout(player);
}
