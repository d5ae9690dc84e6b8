import { Analytics } from '@/services/analytics/Analytics';
import type { AppDispatch, RootState } from '@/store/store';
import { isRoundGroup } from '../rules/isRoundGroup';
import { findEntry, findLog } from './logEntry';
import { exerciseToggled } from './workoutLogs';

type ToggledExercise = Parameters<typeof exerciseToggled>[0] & {
  exerciseName?: string;
  workoutName?: string;
  guide?: boolean;
  phase_id?: number | null;
  week?: number | null;
  /** Workouts in a week. */
  frequency?: number | null;
  round?: number | null;
};

/** Marks an exercise of a workout as done, or takes the mark away. */
export const toggleExerciseCompletion =
  (exercise: ToggledExercise) => (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(exerciseToggled(exercise));
    const log = findLog(getState().exercises.exercises, exercise.workout_id);
    const { exerciseGroup, frequency } = exercise;
    const isInRounds = isRoundGroup(exerciseGroup) || exerciseGroup.startsWith('ROUND_');
    Analytics.track('Exercise Toggled', {
      Completed: log && findEntry(log, exercise)?.completed,
      'Exercise Name': exercise.exerciseName,
      'Exercise ID': exercise.exerciseId,
      'Workout Name': exercise.workoutName,
      'Guide Workout': exercise.guide,
      Phase: exercise.phase_id,
      Week: exercise.week,
      'Exercise Group': exerciseGroup,
      'Exercise Type': exercise.exerciseType,
      ...(isInRounds && { Round: exercise.round }),
      ...(frequency && { Frequency: `${frequency === 5 ? 5 : 3} times a week` }),
    });
  };
