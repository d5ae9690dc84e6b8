import { ExerciseGroupingTypes } from '@/workout/enums';
import {
  getGroupingTypeForWorkoutExercise,
  shouldUseRoundsWorkoutFlowFor,
} from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import { atZero } from '../rules/clocks';
import { roundClip, setCue } from '../rules/cues';
import { currentExercise, setBySet, setIndexOf, setsOf } from '../rules/places';
import type { Move } from '../rules/steps';
import { newSetClock } from './clock';
import { endWorkout } from './completion';
import { startCountdown } from './countdown';
import { showExercise } from './groups';
import type { PlayerEngine } from './PlayerEngine';
import { trackStarted } from './track';
import { announce, EXERCISE_AUDIO, playThen, say, sayAtOnce, soundSettings } from './voice';

const { TABATA } = ExerciseGroupingTypes;

const AFTER_REST = 500;

/** Leads her on from an exercise that is done. */
export function carryOutMove(player: PlayerEngine, move: Move, isAfterRest = false) {
  switch (move.kind) {
    case 'exercise':
      return goToExercise(player, move, isAfterRest);
    case 'preview':
      leaveGroup(player, move.into);
      return player.set({ stage: { ...move, rest: null } });
    case 'countdown':
      leaveGroup(player, move.into);
      return startCountdown(player, move.into, false);
    case 'finisherChoice':
      return player.set({
        stage: move,
        rest: null,
        group: null,
        setClock: atZero,
      });
    case 'end':
      return endWorkout(player);
  }
}

/** The group stays behind with its clocks. */
function leaveGroup(player: PlayerEngine, into: number) {
  player.ports.sound.stop();
  player.set({
    group: null,
    rest: null,
    setClock: atZero,
    position: { ...player.state.position, next: into },
  });
}

function goToExercise(
  player: PlayerEngine,
  { index, newRound }: Extract<Move, { kind: 'exercise' }>,
  isAfterRest: boolean,
) {
  const before = currentExercise(player.view());
  const { currentActiveRound } = player.ports.store.read().workoutInProgress;
  showExercise(player, index, currentActiveRound + Number(newRound));
  player.set({ setClock: newSetClock(player) });

  const view = player.view();
  const slot = currentExercise(view);
  trackStarted(player, slot);
  if (setBySet(view, before)) {
    const set = setIndexOf(view, slot);
    if (set > 0 && set < setsOf(view, slot).length)
      say(player, setCue(view, setsOf(view, slot), set));
  } else if (shouldUseRoundsWorkoutFlowFor(slot)) {
    if (newRound) announceRound(player, slot);
    else player.after(EXERCISE_AUDIO, isAfterRest ? AFTER_REST : 0, () => announce(player, slot));
  }
}

/** The round is named, in a Tabata its first exercise too. */
function announceRound(player: PlayerEngine, slot: WorkoutExercise) {
  if (soundSettings(player).disableAudio) return;
  player.ports.sound.stop();
  player.after(EXERCISE_AUDIO, AFTER_REST, () => {
    const view = player.view();
    const clip = roundClip(view, view.store.workoutInProgress.currentActiveRound);
    if (getGroupingTypeForWorkoutExercise(slot) !== TABATA) sayAtOnce(player, clip);
    else playThen(player, EXERCISE_AUDIO, clip, () => announce(player, slot));
  });
}
