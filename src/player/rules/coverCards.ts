import { ExerciseConstants } from '@/constants/exerciseConstants';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { PlayerView } from '../engine/PlayerState';
import type { Card } from './DeckModel';
import { mediaOf } from './exerciseCard';
import { isFirstSideDone } from './exerciseClock';
import { currentExercise, shownExercise } from './places';

const { TABATA } = ExerciseGroupingTypes;

/** What lies over the deck. */
export function coverCard(view: PlayerView): Card | null {
  const { host, state, store } = view;
  const isOffline = !!host.offline;
  if (host.showQuitWorkoutCard) {
    return {
      kind: 'quit',
      workout: host.workout,
      userWorkout: host.userWorkout ?? null,
      isOffline,
    };
  }
  const slot = currentExercise(view);
  const exercise = shownExercise(view, slot);
  const shown = { workoutExercise: slot, exercise };
  const hasStarted = store.workoutInProgress.workoutStarted;
  switch (state.cover) {
    case 'method':
      return {
        kind: 'method',
        ...shown,
        media: mediaOf(exercise, host.offline),
        isMirrored: isFirstSideDone(view, slot),
      };
    case 'rpe':
      return { kind: 'rpe', rpeType: slot.rpe_type ?? null };
    case 'weightTracker':
      return {
        kind: 'weightTracker',
        workoutId: host.workout.id,
        ...shown,
        isHistoryOnly: !hasStarted,
        isOffline,
      };
    case 'swap':
      return {
        kind: 'swap',
        workout: host.workout,
        isGuide: !!host.isGuide,
        ...shown,
        hasStarted,
      };
    case 'pause':
      return pauseCard(view);
    case null:
      return null;
  }
}

function pauseCard(view: PlayerView): Card {
  const slot = currentExercise(view);
  const isCircuit = isCircuitRounds(slot);
  const isWarmUp = slot.exercise_group === ExerciseConstants.exerciseGroup.WARM_UP;
  return {
    kind: 'pause',
    groupName: slot.workout_group?.name ?? '',
    canSkip: isWarmUp || isCircuit || !!slot.workout_group?.can_finish_to_complete_group,
    canRestart: isCircuit,
    canOpenOverview: !isCircuit,
    showsUpNextSetting: !isCircuit,
    showsRestSetting: getGroupingTypeForWorkoutExercise(slot) !== TABATA,
  };
}
