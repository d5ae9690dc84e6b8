import { ExerciseGroupingTypes } from '@/workout/enums';
import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import {
  getGroupingTypeForWorkoutExercise,
  shouldUseRoundsWorkoutFlowFor,
} from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import { atZero, resumed, runningFrom } from '../rules/clocks';
import { roundClip } from '../rules/cues';
import { groupWithClock } from '../rules/groupWithClock';
import { neighbours } from '../rules/neighbours';
import { circuitsOf, exerciseAt, groupKey, isSameGroup } from '../rules/places';
import { newSetClock } from './clock';
import type { PlayerEngine } from './PlayerEngine';
import { hasStarted, save } from './save';
import { trackStarted } from './track';
import { announce, EXERCISE_AUDIO, playThen, soundSettings } from './voice';

const { ROUNDS } = ExerciseGroupingTypes;

/** The workout begins with its first group, or when that is skipped. */
export function startWorkout(player: PlayerEngine, skippedWarmup = false) {
  const { host, ports } = player;
  ports.track.message('Started Workout', {
    'Core Guide Workout': !!host.isGuide,
    'Workout Name': host.workout.name,
  });
  ports.store.actions.workoutStarted({ value: true, skippedWarmup });
  findStretchRoutine(player);
}

/** A program's workout may end with stretches. Gives null when there are none, and undefined when nobody can tell. */
export async function findStretchRoutine(player: PlayerEngine) {
  const { host, ports } = player;
  if (!host.workout.is_guide_workout) return null;
  if (host.offline) return undefined;
  const routine = await ports.store.actions.getWorkoutStretchRoutine(true).catch(() => undefined);
  if (player.isOpen && routine?.id) player.set({ hasStretchRoutine: true });
  return routine;
}

/** The one way into a group, at the end of its countdown. */
export function enterGroup(player: PlayerEngine, into: number) {
  const slot = exerciseAt(player.view(), into);
  if (!slot) return;
  if (!hasStarted(player)) startWorkout(player);
  const { actions } = player.ports.store;
  if (isCircuitRounds(slot)) actions.setActiveCircuit(circuitIndexOf(player, slot));
  showExercise(player, into, 0);
  const { [groupKey(slot)]: _earlier, ...forTime } = player.state.logs.forTime;
  player.set({
    group: groupWithClock(player.view(), slot, () => runningFrom(player.now())),
    logs: { ...player.state.logs, forTime },
  });
  player.set({ setClock: newSetClock(player) });
  trackStarted(player, slot);

  const type = getGroupingTypeForWorkoutExercise(slot);
  const isRoundNamed = shouldUseRoundsWorkoutFlowFor(slot) && type !== ROUNDS;
  if (isRoundNamed && !soundSettings(player).disableAudio) {
    playThen(player, EXERCISE_AUDIO, roundClip(player.view(), 0), () => announce(player, slot));
  } else {
    announce(player, slot);
  }
  save(player);
}

/** Puts an exercise in the middle, in a round of its group. */
export function showExercise(player: PlayerEngine, index: number, round: number) {
  const view = player.view();
  const slot = exerciseAt(view, index);
  if (!slot) return;
  player.cancel(EXERCISE_AUDIO);
  const { actions } = player.ports.store;
  if (view.store.workoutInProgress.currentActiveRound !== round) actions.setActiveRound(round);
  actions.storeActiveExercise(slot);
  const { group, position } = player.state;
  const isInGroup = isSameGroup(view, slot, exerciseAt(view, position.current) ?? slot);
  player.set({
    position: neighbours(view, index, { round }),
    stage: { kind: 'exercise' },
    rest: null,
    setClock: atZero,
    // Who goes on ends a pause.
    group: isInGroup && group ? { ...group, clock: resumed(group.clock, player.now()) } : null,
  });
}

export const circuitGroups = (player: PlayerEngine) => circuitsOf(player.view());

/** The place of an exercise's circuit among the circuits. */
export function circuitIndexOf(player: PlayerEngine, { id }: WorkoutExercise) {
  const circuits = circuitGroups(player);
  return Math.max(
    0,
    circuits.findIndex(({ exercises }) => exercises.some((slot) => slot.id === id)),
  );
}
