import { uuid } from '@/helpers/uuid';
import type { CircuitExerciseEntry } from '@/store/offlineData/completedCircuits';
import type { AppDispatch, RootState } from '@/store/store';
import type { ExerciseGroup } from '../types';
import { type CircuitExerciseLog, circuitComplete } from './circuitInProgress';

type WorkoutId = number | string;

/** Ends the circuit that runs, and tells whether the workout has another one. */
export const onCircuitCompleted =
  (
    circuits: ExerciseGroup[],
    onCompleted: (hasNextCircuit: boolean) => void,
    workoutId: WorkoutId,
    /** In seconds. */
    timeSpent: number,
  ) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { currentActiveCircuit, exerciseLog } = getState().circuitInProgress;
    const circuit = circuits[currentActiveCircuit];
    const hasNextCircuit = circuits.length > currentActiveCircuit + 1;
    dispatch(
      circuitComplete({
        group: circuit?.group ?? '',
        groupSetData: circuit ? setDataOf(circuit, exerciseLog, workoutId) : {},
        totalTimeOnCircuit: timeSpent,
        workoutId,
        uniqueId: uuid(),
        currentActiveCircuit: currentActiveCircuit + (hasNextCircuit ? 1 : 0),
      }),
    );
    onCompleted(hasNextCircuit);
  };

/** What was counted in a circuit, by exercise of the workout. */
function setDataOf(circuit: ExerciseGroup, log: CircuitExerciseLog, workoutId: WorkoutId) {
  const data: Record<string, CircuitExerciseEntry[]> = {};
  for (const { id, exercise, sets } of circuit.exercises) {
    const counts = log[circuit.exerciseGroup]?.[id];
    if (!counts) continue;
    data[id] = Object.entries(counts).map(([exerciseId, count]) => ({
      exerciseId: Number(exerciseId),
      exerciseType: exercise.exercise_type,
      workoutExerciseId: id,
      workoutId,
      sets,
      count,
    }));
  }
  return data;
}
