import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import { atZero } from '../rules/clocks';
import { neighbours, placeInRest } from '../rules/neighbours';
import { openExercise } from '../rules/openExercise';
import { currentExercise, exerciseAt, hasSetsLeft } from '../rules/places';
import { newSetClock, runClocks } from './clock';
import { storeResult } from './confirm';
import { startCountdown } from './countdown';
import { dropCover } from './cover';
import { circuitIndexOf, showExercise } from './groups';
import type { PlayerEngine } from './PlayerEngine';
import { hasStarted, save } from './save';
import { trackStarted } from './track';
import { announce } from './voice';

/** Shows the exercise that the host asks for. */
export function open(player: PlayerEngine, isNewPlayer: boolean) {
  if (player.state.stage.kind === 'ending') return;
  const view = player.view();
  const opening = openExercise(view, isNewPlayer);
  if (opening.kind === 'none') return;
  player.moving = null;
  player.cancel('countdown');
  dropCover(player);
  // A group that waits for its rounds or its time is written down as it was counted.
  const { stage } = view.state;
  if (stage.kind === 'confirm' && stage.card === 'rounds') storeResult(player, view, stage);

  if (opening.kind === 'countdown') {
    player.set({ position: neighbours(view, opening.into) });
    startCountdown(player, opening.into, !hasStarted(player));
  } else if (opening.kind === 'preview') {
    showPreview(player, opening.into, isNewPlayer);
  } else if (opening.kind === 'besideRest') {
    const { rest } = player.state;
    player.set({
      position: neighbours(view, opening.index),
      setClock: atZero,
      rest: rest && { ...rest, place: 'panel' },
    });
    // Who goes on ends a pause.
    runClocks(player, ['group', 'rest']);
  } else {
    startExercise(player, opening.index, opening.round);
  }
  save(player);
}

function showPreview(player: PlayerEngine, into: number, isNewPlayer: boolean) {
  const view = player.view();
  const slot = exerciseAt(view, into);
  if (slot && isCircuitRounds(slot)) {
    player.ports.store.actions.setActiveCircuit(circuitIndexOf(player, slot));
  }
  player.set({
    stage: { kind: 'preview', into, rest: null },
    group: null,
    rest: null,
    setClock: atZero,
    position: isNewPlayer ? neighbours(view, into) : { ...player.state.position, next: into },
  });
}

function startExercise(player: PlayerEngine, index: number, round: number) {
  showExercise(player, index, round);
  const slot = exerciseAt(player.view(), index);
  if (!slot || !hasStarted(player)) return;
  if (hasSetsLeft(player.view(), slot)) player.set({ setClock: newSetClock(player) });
  trackStarted(player, slot);
}

/** "Start Exercise": the rest in the panel is over, and the exercise beside it begins. */
export function startFromRest(player: PlayerEngine) {
  const { position, rest } = player.state;
  if (rest?.place !== 'panel') return;
  // Whether its group has to be introduced depends on where she comes from.
  player.set({ position: neighbours(player.view(), rest.after) });
  player.set({ rest: null });
  if (rest.after === position.current) {
    startExercise(
      player,
      rest.after,
      player.ports.store.read().workoutInProgress.currentActiveRound,
    );
  } else {
    open(player, false);
  }
  if (player.state.stage.kind === 'exercise') announce(player, currentExercise(player.view()));
  save(player);
}

/** Brings back the card of a rest that goes on in the panel, and the player with it. */
export function showRest(player: PlayerEngine) {
  returnToRest(player);
  if (player.host.minimise) player.ports.host.onRestore();
}

export function returnToRest(player: PlayerEngine) {
  const { rest } = player.state;
  if (rest?.place !== 'panel') return;
  dropCover(player);
  player.set({
    position: placeInRest(player.view(), rest.after),
    rest: { ...rest, place: 'card' },
  });
}
