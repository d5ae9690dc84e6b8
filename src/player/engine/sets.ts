import { isCircuitRounds, isRoundGroupExercise } from '@/workout/rules/exerciseGroups';
import type { WorkoutExercise } from '@/workout/types';
import { isFirstSideDone } from '../rules/exerciseClock';
import { neighbours, placeInRest } from '../rules/neighbours';
import {
  currentExercise,
  groupKey,
  isLastOfGroup,
  isSameGroup,
  nextExercise,
  roundsOf,
  setBySet,
  setIndexOf,
  setsOf,
  shownExercise,
} from '../rules/places';
import { totalsOf } from '../rules/tracking';
import { circuitGroups } from './groups';
import type { StepBy } from './Player';
import type { PlayerEngine } from './PlayerEngine';
import type { PlayerView } from './PlayerState';
import { track } from './track';

const BANNER_SHOWN_FOR = 2000;

/** Writes down that the set in progress is done. */
export function completeSet(player: PlayerEngine, view: PlayerView, by: StepBy) {
  const slot = currentExercise(view);
  const sets = setsOf(view, slot);
  const done = setIndexOf(view, slot);
  const { actions } = player.ports.store;

  track(player, 'Set Complete', { 'Complete Method': by === 'swipe' ? 'Swipe Up' : 'Toggle Down' });
  player.ports.track.increment('Total Sets', 1);
  player.ports.track.messageAttribute('Total Sets', { add: 1 });
  const isLast = done + 1 >= sets.length;
  const totals = isLast ? totalsOf(sets) : { reps: 0, weight: 0 };
  const before = player.state.totals;
  player.set({
    totals: {
      ...before,
      reps: before.reps + totals.reps,
      weight: before.weight + totals.weight,
      sets: before.sets + 1,
    },
  });

  if (isLast) actions.storeCompletedExercise(slot);
  if (isFirstSideDone(view, slot)) actions.completedExerciseOnSecondSide({ exerciseId: slot.id });
  const pair = setBySet(view, slot);
  if (done < sets.length && (!pair || pair.isLast)) storeSetIndex(player, view, slot, done + 1);
  if (isLastOfGroup(view, slot)) rememberRound(player, view, slot);
  if (isCircuitRounds(slot)) countInCircuit(player, view, slot);
}

/** The exercises of a superset are always at the same set. */
export function storeSetIndex(
  player: PlayerEngine,
  view: PlayerView,
  slot: WorkoutExercise,
  setIndex: number,
) {
  for (const exercise of setBySet(view, slot)?.exercises ?? [slot]) {
    player.ports.store.actions.storeActiveSetIndex({ exercise, setIndex });
  }
}

/** With other sets something else can follow: one more of the last exercise of a superset leads back to its first. */
export function setsChanged(player: PlayerEngine) {
  const { position, rest, stage } = player.state;
  if (stage.kind !== 'exercise') return;
  const placeNow = rest?.place === 'card' ? placeInRest : neighbours;
  player.set({ position: placeNow(player.view(), position.current) });
}

/** A group of rounds that she leaves goes on with the next one when she comes back. */
function rememberRound(player: PlayerEngine, view: PlayerView, slot: WorkoutExercise) {
  if (!isRoundGroupExercise(slot)) return;
  const { logs } = player.state;
  const round = Math.min(view.store.workoutInProgress.currentActiveRound + 1, roundsOf(slot) - 1);
  player.set({ logs: { ...logs, rounds: { ...logs.rounds, [groupKey(slot)]: round } } });
}

function countInCircuit(player: PlayerEngine, view: PlayerView, slot: WorkoutExercise) {
  player.ports.store.actions.updateCircuitExLog(shownExercise(view, slot), slot, 1);
  if (!isLastOfGroup(view, slot)) return;
  track(player, 'Circuit Round Completed', { 'Exercise Names': circuitExerciseNames(player) });
  const next = nextExercise(view);
  if (!next || !isSameGroup(view, slot, next)) return;
  const rounds = view.store.workoutInProgress.currentActiveRound + 1;
  player.set({ banners: { ...player.state.banners, rounds } });
  player.after('roundsBanner', BANNER_SHOWN_FOR, () =>
    player.set({ banners: { ...player.state.banners, rounds: null } }),
  );
}

export function circuitExerciseNames(player: PlayerEngine) {
  const { currentActiveCircuit } = player.ports.store.read().circuitInProgress;
  return circuitGroups(player)[currentActiveCircuit]?.exercises.map(
    ({ exercise }) => exercise.name,
  );
}
