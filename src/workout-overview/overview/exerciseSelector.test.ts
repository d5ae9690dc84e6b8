import { createStore } from '@/store/store';
import { storeActiveWorkout } from '@/workout/state/activeWorkout';
import { storeSelectedAlternative } from '@/workout/state/exerciseSwaps';
import { placeInLog } from '@/workout/state/logEntry';
import { updateSetWeight } from '@/workout/state/loggedSets';
import { aSlot } from '@/workout/testing/aSlot';
import { exerciseSelector } from './exerciseSelector';

test('what she has logged belongs to the exercise that she did', () => {
  const { store } = createStore();
  const planned = aSlot({ sets: [{ reps: 10 }] });
  const [squat, lunge] = [planned.exercise, { id: 2, name: 'Lunge' }];
  const select = exerciseSelector();
  const shownWeight = () =>
    select(store.getState(), { workoutId: 7, workoutCompleted: false }).allExercises[0]?.sets?.[0]
      ?.weight;
  const log = (exercise: typeof squat, weight: string) =>
    store.dispatch(
      updateSetWeight({
        workoutId: 7,
        ...placeInLog(planned, exercise),
        sets: planned.sets ?? [],
        index: 0,
        weight,
      }),
    );

  store.dispatch(storeActiveWorkout({ id: 7, exercises: [planned] }));
  log(squat, '60');
  expect(shownWeight()).toBe('60');
  store.dispatch(
    storeSelectedAlternative({
      workout_id: 7,
      workoutExerciseId: planned.id,
      exerciseGroup: planned.exercise_group,
      primaryExerciseId: squat.id,
      alternativeExerciseId: lunge.id,
      alternativeExercise: lunge,
    }),
  );
  expect(shownWeight()).toBeUndefined();
  log(lunge, '20');
  expect(shownWeight()).toBe('20');
});
