import { DECK_MOVE } from '@/constants/playerConstants';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import {
  canUseTimerUntilGroupFinishesFor,
  getGroupingTypeForWorkoutExercise,
} from '@/workout/rules/grouping';
import { canGoForward } from '../rules/canStep';
import { atZero, runningFrom } from '../rules/clocks';
import { restLeftOnPreview } from '../rules/crossings';
import { setCue, switchSidesCue } from '../rules/cues';
import { decideBackward } from '../rules/decideBackward';
import { decideForward, isFinished } from '../rules/decideForward';
import { isDoneInSides } from '../rules/exerciseClock';
import { currentExercise, exerciseAt, groupKey, setBySet, setsOf } from '../rules/places';
import { type BackwardStep, endsWorkout, type ForwardStep } from '../rules/steps';
import { goOnAfterCircuit } from './circuit';
import { newSetClock } from './clock';
import { openConfirmation, storeResult } from './confirm';
import { startCountdown } from './countdown';
import { dropCover } from './cover';
import { logEmomMinute } from './emom';
import { showExercise, startWorkout } from './groups';
import { carryOutMove } from './moves';
import type { StepBy } from './Player';
import type { PlayerEngine } from './PlayerEngine';
import type { SnapPoint } from './PlayerPorts';
import type { PlayerView } from './PlayerState';
import { endRest, startRest } from './rest';
import { hasStarted, save } from './save';
import { completeSet, storeSetIndex } from './sets';
import { track } from './track';
import { announce, say } from './voice';

const { TABATA } = ExerciseGroupingTypes;

const POINTS = { forward: 0, stay: 1, back: 2 } as const satisfies Record<string, SnapPoint>;

export function forward(player: PlayerEngine, by: StepBy) {
  const view = player.view();
  const { moving } = player;
  if (moving) {
    // A clock does not wait: the step that is on its way becomes its own.
    if (by === 'clock' && moving.direction === 'forward') moving.by = by;
    return;
  }
  const now = player.now();
  // The minute of an EMOM has to last until the deck has settled.
  const isPossible = [now, now + DECK_MOVE].every((moment) => canGoForward(view, by, moment));
  if (!isPossible) return refuse(player, by);
  const step = decideForward(view, by, now);
  moveDeck(player, 'forward', by, endsWorkout(step), (settledBy) => takeForward(player, settledBy));
}

export function back(player: PlayerEngine, by: StepBy) {
  if (player.moving) return;
  const { cover, overlay } = player.state;
  const isPossible = !cover && !overlay && hasStarted(player);
  if (!isPossible || !decideBackward(player.view(), player.now())) return refuse(player, by);
  moveDeck(player, 'back', by, false, (settledBy) => takeBack(player, settledBy));
}

/** The deck returns from a swipe that leads nowhere. */
function refuse(player: PlayerEngine, by: StepBy) {
  if (by === 'swipe') player.ports.deck.snapTo(POINTS.stay, () => {});
}

/** One step at a time: it is taken when the deck has settled. Minimised there is no deck. */
export function moveDeck(
  player: PlayerEngine,
  direction: 'forward' | 'back',
  by: StepBy,
  isAtOnce: boolean,
  take: (by: StepBy) => void,
) {
  const moving = { direction, by };
  player.moving = moving;
  const settled = () =>
    player.batch(() => {
      player.watchClocks();
      if (player.moving !== moving || !player.isOpen) return;
      player.moving = null;
      take(moving.by);
    });
  if (isAtOnce || player.host.minimise) {
    settled();
    return;
  }
  if (by !== 'swipe') player.ports.feel.impactLight();
  player.ports.deck.snapTo(POINTS[direction], settled);
}

function takeForward(player: PlayerEngine, by: StepBy) {
  const view = player.view();
  const { stage, rest } = view.state;
  if (!canGoForward(view, by, player.now())) return;
  const step = decideForward(view, by, player.now());
  dropCover(player);
  if (stage.kind === 'confirm') storeResult(player, view, stage);
  if (stage.kind === 'confirm' && isCircuitRounds(currentExercise(view))) {
    goOnAfterCircuit(player, false, (move) => carryOutMove(player, move));
  } else {
    if (rest) endRest(player, by);
    if (endsSet(view, step)) {
      logEmomMinute(player, view, step);
      completeSet(player, view, by);
    }
    trackRests(player, view, step, by);
    carryOut(player, step, !!rest);
  }
  save(player);
}

/** Whether a set is over with this step. */
function endsSet(view: PlayerView, step: ForwardStep) {
  const { stage, rest } = view.state;
  if (rest || isFinished(view)) return false;
  if (stage.kind === 'confirm') return stage.card !== 'rounds';
  const isOnlyAsked = step.kind === 'confirm' && step.card !== 'rounds';
  return stage.kind === 'exercise' && step.kind !== 'secondSide' && !isOnlyAsked;
}

function trackRests(player: PlayerEngine, view: PlayerView, step: ForwardStep, by: StepBy) {
  const { stage } = view.state;
  const isBetweenCircuits = stage.kind === 'preview' && stage.rest;
  if (isBetweenCircuits && restLeftOnPreview(view, player.now()) > 0) {
    track(player, 'Skipped Rest', { 'Circuit Guide': true });
  }
  const isTabata = getGroupingTypeForWorkoutExercise(currentExercise(view)) === TABATA;
  if (isTabata && step.kind === 'rest') {
    track(player, 'Rest Screen Active', {
      'Exercise Countdown Complete': by === 'clock' ? 'Yes' : 'No',
    });
  }
}

function carryOut(player: PlayerEngine, step: ForwardStep, isAfterRest: boolean) {
  switch (step.kind) {
    case 'countIn':
      if (!hasStarted(player)) startWorkout(player);
      return startCountdown(player, step.into, false);
    case 'confirm':
      return openConfirmation(player, step.card);
    case 'secondSide':
      return goToSecondSide(player);
    case 'rest':
      return startRest(player, step.seconds);
    case 'nextSet':
      return goToSet(player, step.set);
    case 'move':
      return carryOutMove(player, step.to, isAfterRest);
  }
}

function goToSecondSide(player: PlayerEngine) {
  const view = player.view();
  const { group } = player.state;
  const { id } = currentExercise(view);
  player.ports.store.actions.completedExerciseOnFirstSide({ exerciseId: id });
  say(player, switchSidesCue(view));
  if (!group || group.kind === 'forTime') player.set({ setClock: runningFrom(player.now()) });
}

function goToSet(player: PlayerEngine, set: number) {
  const view = player.view();
  player.set({ stage: { kind: 'exercise' }, setClock: newSetClock(player) });
  say(player, setCue(view, setsOf(view, currentExercise(view)), set));
}

function takeBack(player: PlayerEngine, by: StepBy) {
  const view = player.view();
  const step = decideBackward(view, player.now());
  if (!step) return;
  if (player.state.rest && player.host.minimise) player.ports.host.onRestore();
  if ((step.kind === 'set' || step.kind === 'exercise') && !setBySet(view, currentExercise(view))) {
    track(player, 'Return To Previous Set', {
      'Return Method': by === 'swipe' ? 'Swipe Down' : 'Toggle Up',
    });
  }
  carryOutBack(player, view, step);
  save(player);
}

function carryOutBack(player: PlayerEngine, view: PlayerView, step: BackwardStep) {
  const { actions } = player.ports.store;
  const { currentActiveRound } = view.store.workoutInProgress;
  switch (step.kind) {
    case 'closeCard':
      return player.set({ stage: { kind: 'exercise' } });
    case 'resetClock':
      return player.set({ setClock: atZero });
    case 'firstSide':
      actions.completedExerciseOnSecondSide({ exerciseId: currentExercise(view).id });
      return player.set({ setClock: atZero });
    case 'set': {
      const slot = exerciseAt(view, step.index);
      if (!slot) return;
      storeSetIndex(player, view, slot, step.set);
      showExercise(player, step.index, currentActiveRound);
      if (step.set === 0) announce(player, slot);
      return;
    }
    case 'exercise':
      return returnToExercise(player, view, step);
  }
}

/** As she left it: on its second side, and with the time that its group had taken. */
function returnToExercise(
  player: PlayerEngine,
  view: PlayerView,
  { index, round }: Extract<BackwardStep, { kind: 'exercise' }>,
) {
  const slot = exerciseAt(view, index);
  if (!slot) return;
  if (isDoneInSides(view, slot)) {
    player.ports.store.actions.completedExerciseOnFirstSide({ exerciseId: slot.id });
  }
  showExercise(player, index, round);
  if (!player.state.group && canUseTimerUntilGroupFinishesFor(slot)) {
    const ran = (player.state.logs.forTime[groupKey(slot)]?.totalTimeSpent ?? 0) * 1000;
    player.set({
      group: { kind: 'forTime', clock: runningFrom(player.now(), ran), seconds: null },
    });
  }
  if (setBySet(view, slot)) announce(player, slot);
}
