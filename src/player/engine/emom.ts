import { Constants } from '@/constants/appConstants';
import { Format } from '@/helpers/durations';
import { secondsLeft } from '../rules/clocks';
import { currentExercise } from '../rules/places';
import type { ForwardStep } from '../rules/steps';
import { logResult } from './log';
import type { PlayerEngine } from './PlayerEngine';
import type { PlayerView } from './PlayerState';
import { track } from './track';

/** Writes down what she did in a minute, and for how long before her rest. */
export function logEmomMinute(player: PlayerEngine, view: PlayerView, step: ForwardStep) {
  const { group } = view.state;
  if (group?.kind !== 'emom') return;
  const banked = step.kind === 'rest' ? step.seconds : 0;
  const reps = currentExercise(view).sets?.[0]?.reps;
  logResult(player, { reps, time: Constants.emomExerciseTime - banked }, 'EMOM');
  if (!banked) {
    track(player, 'No Rest Banked During EMOM');
    return;
  }
  const left = secondsLeft(group.clock, group.seconds ?? 0, player.now());
  track(player, 'Rest Card Active During EMOM', {
    'Banked Time': banked,
    'Group Time Remaining': Format.timeForDisplay(left),
  });
}
