import { summariseSets } from '@/workout/rules/formatSets';
import type { PlayerView } from '../engine/PlayerState';
import { shownSeconds } from './clocks';
import { isTimeRunning } from './controls';
import type { PanelModel } from './DeckModel';
import { mediaOf, summaryOf } from './exerciseCard';
import { isHiit, isTimedExercise, isTimedGroup } from './exerciseClock';
import { timeOf } from './header';
import { currentExercise, shownExercise } from './places';

/** At the foot: the rest that goes on, or the exercise of a minimised player. */
export function panelOf(view: PlayerView, now: number): PanelModel | null {
  const { rest } = view.state;
  const isMinimised = !!view.host.minimise;
  if (!view.store.workoutInProgress.workoutStarted) return null;
  if (rest && (isMinimised || rest.place === 'panel')) {
    return {
      kind: 'rest',
      timing: { clock: rest.clock, until: rest.seconds, total: rest.seconds },
    };
  }
  if (!isMinimised) return null;
  const slot = currentExercise(view);
  const exercise = shownExercise(view, slot);
  const isTimed = isTimedExercise(view, slot) || isTimedGroup(slot);
  const time = isTimed || isHiit(slot) || view.state.group ? timeOf(view) : null;
  return {
    kind: 'exercise',
    name: exercise.name ?? '',
    summary: summariseSets({ ...summaryOf(view, slot), sidesInTurn: false }),
    video: mediaOf(exercise, view.host.offline).video,
    time,
    button:
      time && view.state.stage.kind === 'exercise'
        ? buttonOf(view, shownSeconds(time.timing, now), isTimed)
        : null,
  };
}

function buttonOf(view: PlayerView, seconds: number, isTimed: boolean) {
  if (isTimeRunning(view)) return 'pause';
  if (seconds > 0) return 'play';
  return isTimed ? 'Start' : 'Rest';
}
