import { ExerciseGroupingTypes } from '@/workout/enums';
import { canUseTimeForBenchmarkExercise } from '@/workout/rules/benchmarkCards';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { elapsed } from './clocks';
import type { ControlsModel } from './DeckModel';
import { decideBackward } from './decideBackward';
import { isHiit, isTimedExercise, isTimedGroup } from './exerciseClock';

const { EMOM } = ExerciseGroupingTypes;

/** Whether any clock of the exercise or its group runs. */
export const isTimeRunning = ({ state: { setClock, group } }: PlayerView) =>
  setClock.since !== null || (!!group && group.clock.since !== null);

/** The row under the current exercise. */
export function controlsOf(view: PlayerView, slot: WorkoutExercise, now: number): ControlsModel {
  const isEmom = getGroupingTypeForWorkoutExercise(slot) === EMOM;
  const canFinish = !!slot.workout_group?.can_finish_to_complete_group;
  const isTimed = isTimedExercise(view, slot) || canUseTimeForBenchmarkExercise(slot);
  const hasClock = isTimed || isEmom || isHiit(slot) || isTimedGroup(slot);
  const isPlaying = isTimeRunning(view) || !hasClock;
  const hasBegun = isPlaying || isEmom || elapsed(view.state.setClock, now) > 0;
  return {
    back: canFinish ? 'finish' : isEmom ? null : 'previous',
    canGoBack: !!decideBackward(view, now),
    groupName: slot.workout_group?.name ?? '',
    isPlaying,
    playLabel: hasBegun ? null : isTimed ? 'Start' : 'Rest',
    forward: isEmom ? 'next' : 'arrow',
  };
}
