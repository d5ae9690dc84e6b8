/*
 * Follows one circuit workout through a real store, from logging exercises to the offline queue.
 * Sets are logged, one circuit is restarted, both circuits are finished in turn, and the collected
 * result is queued. The steps build on one another, so their order matters to the expected
 * numbers.
 */
import { circuitWorkoutCompletedOffline } from '@/store/offlineData/completedCircuits';
import { createStore } from '@/store/store';
import { aSlot } from '../testing/aSlot';
import type { ExerciseGroup } from '../types';
import { restartCircuit, updateCircuitExLog } from './circuitInProgress';
import { onCircuitCompleted } from './onCircuitCompleted';
import { setActiveRound } from './rounds';

const sets = [{ reps: 10, order: 1 }];
/**
 * The slot id 70 differs from the exercise id 12, so the expected data shows which of them is used
 * as a key.
 */
const squat = aSlot({
  id: 70,
  exercise: { id: 12, exercise_type: 'x' },
  sets,
  exercise_group: 'CIRCUIT_ONE',
});
const plank = aSlot({ id: 71, exercise: { id: 13 }, sets, exercise_group: 'BURNOUT' });

const circuit = (group: string, ...exercises: (typeof squat)[]): ExerciseGroup => ({
  repetitions: [exercises],
  group,
  exercises,
  groupingType: 'CIRCUIT',
  exerciseGroup: exercises[0]?.exercise_group ?? '',
});
/**
 * A circuit has a name, such as "Circuit 1", and its slots carry an exercise group, such as
 * CIRCUIT_ONE. Restarting goes by the group, the finished data is stored under the name.
 */
const circuits = [circuit('Circuit 1', squat), circuit('Burnout', plank)];

test('a circuit workout counts what was done in each circuit, and is queued whole', () => {
  const { store } = createStore();
  const state = () => store.getState().circuitInProgress;
  const hasNext = jest.fn();
  const finish = (seconds: number) =>
    store.dispatch(onCircuitCompleted(circuits, hasNext, 7, seconds));

  // The plank is logged before the restart and belongs to the other circuit, so its count of 1 has
  // to survive.
  store.dispatch(updateCircuitExLog(plank.exercise, plank, 1));
  store.dispatch(updateCircuitExLog(squat.exercise, squat, 1));
  // Takes back the squat that was just logged. Without it the count at the end would be 3 instead
  // of 2.
  store.dispatch(restartCircuit('CIRCUIT_ONE'));
  // One up, one up, one down, one up: 2 are left.
  for (const operation of [1, 1, -1, 1]) {
    store.dispatch(updateCircuitExLog(squat.exercise, squat, operation));
  }
  // Her alternative, once.
  store.dispatch(updateCircuitExLog({ id: 40 }, squat, 1));
  // Moves the round away from 0, so that the reset on finishing a circuit can be seen.
  store.dispatch(setActiveRound(3));

  finish(300);
  expect(state()).toMatchObject({ currentActiveCircuit: 1, totalTimeOnAllCircuits: 300 });
  expect(store.getState().workoutInProgress.currentActiveRound).toBe(0);
  // Read after the first circuit and compared after the second: the whole workout has to keep one
  // id.
  const { uniqueId } = state().workoutData;
  finish(200);
  // There is no third circuit, so the index stays at 1 while the time goes on adding up, 300 and
  // 200 making 500.
  expect(state()).toMatchObject({ currentActiveCircuit: 1, totalTimeOnAllCircuits: 500 });
  expect(hasNext.mock.calls).toEqual([[true], [false]]);

  // Shared by the squat and its alternative, which was logged with an id alone: the type, the slot
  // and the sets are expected from the slot in both entries.
  const done = { exerciseType: 'x', workoutExerciseId: 70, workoutId: 7, sets };
  const { workoutData } = state();
  expect(workoutData).toEqual({
    workoutId: 7,
    uniqueId,
    exerciseData: {
      'Circuit 1': {
        totalTimeOnCircuit: 300,
        groupSetData: {
          70: [
            { ...done, exerciseId: 12, count: 2 },
            { ...done, exerciseId: 40, count: 1 },
          ],
        },
      },
      Burnout: {
        totalTimeOnCircuit: 200,
        groupSetData: { 71: [expect.objectContaining({ exerciseId: 13, count: 1 })] },
      },
    },
  });

  store.dispatch(circuitWorkoutCompletedOffline(workoutData));
  expect(store.getState().offlineData.circuitGuideCompletedOffline).toEqual([workoutData]);
  // Queuing also empties the progress; a fresh store serves as the measure of empty.
  expect(state()).toEqual(createStore().store.getState().circuitInProgress);
  // Nothing was done since.
  store.dispatch(circuitWorkoutCompletedOffline(state().workoutData));
  // The emptied data is dispatched again and must not add a second entry to the queue.
  expect(store.getState().offlineData.circuitGuideCompletedOffline).toHaveLength(1);
});
