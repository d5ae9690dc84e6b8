import type { ClockEvent } from '../rules/crossings';
import { restClip, startClip } from '../rules/cues';
import { isTimedGroup } from '../rules/exerciseClock';
import { currentExercise } from '../rules/places';
import { circuitTimeUp } from './circuit';
import { watch } from './clock';
import { returnToRest } from './open';
import type { PlayerEngine } from './PlayerEngine';
import { forward } from './step';
import { beep, sayAtOnce } from './voice';

/** Acts on what the clocks have passed since the last time. */
export function watchClocks(player: PlayerEngine) {
  for (const event of watch(player)) act(player, event);
}

function act(player: PlayerEngine, event: ClockEvent) {
  switch (event) {
    case 'beep':
      return beep(player);
    case 'workBegins':
      return sayAtOnce(player, startClip(player.view()));
    case 'phaseRest':
      sayAtOnce(player, restClip(player.view()));
      return player.changed();
    case 'phaseChanges':
    case 'previewRestOver':
      return player.changed();
    case 'setOver':
      return forward(player, 'clock');
    case 'minuteOver':
    case 'emomOver':
      // The group goes on, whatever she looks at during her rest.
      returnToRest(player);
      return forward(player, 'clock');
    case 'circuitOver':
      return circuitTimeUp(player);
    case 'restOver':
      player.changed();
      return goOnAfterRest(player);
  }
}

/** A timed group goes on by itself. */
function goOnAfterRest(player: PlayerEngine) {
  const isOnCard = player.state.rest?.place === 'card';
  if (isOnCard && isTimedGroup(currentExercise(player.view()))) forward(player, 'clock');
}
