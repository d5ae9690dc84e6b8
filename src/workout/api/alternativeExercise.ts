import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import { requireConnection } from '@/services/api/requireConnection';
import type { AppDispatch } from '@/store/store';
import {
  type AlternativeChoice,
  storeExercise,
  storeSelectedAlternative,
} from '../state/exerciseSwaps';
import type { Exercise } from '../types';

type WishedExercise = Pick<
  AlternativeChoice,
  'workout_id' | 'workoutExerciseId' | 'exerciseGroup' | 'alternativeExercisesTrainerId'
> & { newExerciseID: number };

/** Swaps an exercise of a workout for another one. Its full record follows, if it can be loaded. */
export const selectAlternativeExercise =
  (choice: AlternativeChoice) => async (dispatch: AppDispatch) => {
    dispatch(storeSelectedAlternative(choice));
    const wished = { ...choice, newExerciseID: choice.alternativeExerciseId };
    await dispatch(getExercise(wished)).catch(() => {});
  };

export const getExercise = (wished: WishedExercise) =>
  requireConnection(async (dispatch) => {
    const { workout_id, workoutExerciseId, newExerciseID, exerciseGroup } = wished;
    const trainer = wished.alternativeExercisesTrainerId;
    const [, response] = await api.fetch<Exercise>(path`/exercises/${newExerciseID}/`, {
      payload: { trainer_id: trainer },
    });
    if (!response) return;
    dispatch(
      storeExercise({
        workout_id,
        workoutExerciseId,
        newExerciseID,
        exerciseGroup,
        data: response.data,
      }),
    );
  });
