import { WorkoutExerciseTypes } from '@/constants/texts';
import { getTrainerFullName } from '@/helpers/trainers';
import { atZero, runningFrom, secondsOf } from '../rules/clocks';
import { restCue } from '../rules/cues';
import { currentExercise, setIndexOf } from '../rules/places';
import { exerciseProps, guidePosition } from '../rules/tracking';
import { isRestOver } from './clock';
import type { StepBy } from './Player';
import type { PlayerEngine } from './PlayerEngine';
import { track } from './track';
import { EXERCISE_AUDIO, say } from './voice';

/** A rest after a set. In an EMOM the clock of the group ends it. */
export function startRest(player: PlayerEngine, seconds: number, canGoBack = true) {
  const { ports, state } = player;
  player.cancel(EXERCISE_AUDIO);
  say(player, restCue(player.view(), seconds));
  ports.track.customer('Exercise Started', { exercise_type: WorkoutExerciseTypes.REST });
  player.set({
    stage: { kind: 'exercise' },
    setClock: atZero,
    rest: {
      after: state.position.current,
      clock: runningFrom(player.now()),
      seconds,
      place: 'card',
      canGoBack,
    },
  });
}

/** The way forward from a rest. Who does not wait for its end skips it. */
export function endRest(player: PlayerEngine, by: StepBy) {
  const { rest } = player.state;
  if (!rest) return;
  const view = player.view();
  if (by !== 'clock' && !isRestOver(player)) {
    track(player, 'Skip Rest', {
      'Rest Time Completed': secondsOf(rest.clock, player.now()),
      'Set Number': setIndexOf(view, currentExercise(view)) + 1,
      'Trainer Name': getTrainerFullName(player.host.workout.trainer),
      'Guide Position': guidePosition(view),
    });
  }
  player.set({ rest: null });
}

/** The button that ends a rest early tells so. */
export function trackSkippedRest(player: PlayerEngine) {
  if (!player.state.rest || isRestOver(player)) return;
  player.ports.track.customer('Exercise Skipped', {
    ...exerciseProps(player.view(), currentExercise(player.view())),
    exercise_type: WorkoutExerciseTypes.REST,
  });
}
