import { PlayerText } from '@/constants/texts';
import { afterCircuit } from '../rules/afterCircuit';
import { atZero, paused, runningFrom, secondsLeft } from '../rules/clocks';
import { currentExercise, groupBounds } from '../rules/places';
import type { Move } from '../rules/steps';
import { dropCover } from './cover';
import { circuitGroups } from './groups';
import type { PlayerEngine } from './PlayerEngine';
import { startRest } from './rest';
import { save } from './save';
import { circuitExerciseNames } from './sets';
import { track } from './track';

/** Before the rest on a preview begins to count, the card is shown for so long. */
const SHOWN_BEFORE_REST = 2000;

/** The time is up: she is asked for her rounds, behind a celebration. */
export function circuitTimeUp(player: PlayerEngine) {
  const { group } = player.state;
  const { circuitInProgress, workoutInProgress } = player.ports.store.read();
  const { currentActiveCircuit } = circuitInProgress;
  const { currentActiveRound } = workoutInProgress;
  dropCover(player);
  player.moving = null;
  player.set({
    group: group && { ...group, clock: paused(group.clock, player.now()) },
    setClock: atZero,
    stage: { kind: 'confirm', card: 'rounds', rounds: String(currentActiveRound), seconds: 0 },
    banners: { ...player.state.banners, rounds: null },
    overlay: {
      title: PlayerText.GREAT_WORK,
      subtitle: PlayerText.groupComplete(circuitGroups(player)[currentActiveCircuit]?.group ?? ''),
      endsWorkout: false,
      isFinalChallenge: false,
    },
  });
  save(player);
}

/** Writes a circuit down, with the rounds that she did of it. */
export function closeCircuit(player: PlayerEngine, rounds: number, isSkipped: boolean) {
  const { group } = player.state;
  const { actions, read } = player.ports.store;
  const names = circuitExerciseNames(player);
  if (rounds > 0) {
    const total = read().circuitInProgress.totalCircuitRounds + rounds;
    player.ports.track.messageAttribute('Total Circuit Rounds', { set: total });
    actions.setTotalCircuitRounds(total);
  }
  const seconds = group?.seconds ?? 0;
  const spent = group ? seconds - secondsLeft(group.clock, seconds, player.now()) : 0;
  actions.onCircuitCompleted(circuitGroups(player), () => {}, player.host.workout.id, spent);
  if (isSkipped) track(player, 'Skipped Circuit');
  else {
    track(player, 'Circuit Completed', {
      'Exercise Names': names,
      'Total Rounds': read().circuitInProgress.totalCircuitRounds,
    });
  }
}

/** Leads on, with the rest that lies between. */
export function goOnAfterCircuit(
  player: PlayerEngine,
  isSkipped: boolean,
  carryOut: (move: Move) => void,
) {
  const view = player.view();
  const { move, rest } = afterCircuit(view, isSkipped);
  const next = groupBounds(view, currentExercise(view)).end;
  player.set({ group: null, position: { ...player.state.position, next } });
  if (rest > 0 && move.kind === 'countdown') {
    startRest(player, rest, false);
    return;
  }
  carryOut(move);
  if (rest > 0 && move.kind === 'preview') {
    player.set({ stage: { ...move, rest: runningFrom(player.now(), -SHOWN_BEFORE_REST) } });
  }
}
