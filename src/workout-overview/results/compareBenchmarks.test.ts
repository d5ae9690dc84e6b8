import { rootReducer } from '@/store/rootReducer';
import { aSlot, aSlotOf } from '@/workout/testing/aSlot';
import type { BenchmarkScore, WorkoutExercise } from '@/workout/types';
import { barLength, benchmarkFacts, compareBenchmarks } from './compareBenchmarks';

const groupOf = (...exercises: WorkoutExercise[]) => ({
  group: 'Tests',
  exercises,
  repetitions: [exercises] as [WorkoutExercise[]],
  groupingType: null,
  exerciseGroup: 'WORKOUT',
});

/** The tests of a workout with one plank, after these results on the first days of March. */
function planks(today: BenchmarkScore, earlier: BenchmarkScore[], competition?: number) {
  const state = rootReducer(undefined, { type: 'start' });
  const slot = aSlotOf('BENCHMARK_TIME', {}, { exercise: { id: 7, name: 'Plank' } });
  const history = earlier.map((set, day) => ({ created_at: `2025-03-0${day + 1}`, sets: [set] }));
  return compareBenchmarks(
    {
      workout: { id: 1 },
      exerciseGroups: [groupOf(aSlot({ id: 2 })), groupOf(slot, aSlot({ id: 3 }))],
      compareBenchmarkForWorkout: competition,
    },
    {
      ...state,
      workoutInProgress: {
        ...state.workoutInProgress,
        benchmarkResults: { 1: { ...today, workoutExercise: slot, exercise: slot.exercise } },
      },
      exercises: { ...state.exercises, benchmarkHistory: { 7: history } },
    },
  ).flatMap(({ benchmarks }) => benchmarks);
}

test.each([
  ['more than last time', [{ time: 60 }, { time: 75 }], undefined, 1, '+15'],
  ['as much', [{ time: 75 }, { time: 75 }], undefined, 0.5, '0'],
  ['less', [{ time: 80 }, { time: 75 }], undefined, 0, '-5'],
  ['the first time', [{ time: 75 }], undefined, 0, undefined],
  ['in a competition, whose history ends before today', [{ time: 60 }], 12, 1, '+15'],
])(
  'a test is compared with the time before: %s',
  (_when, earlier, competition, bar, difference) => {
    const compared = planks({ time: 75 }, earlier, competition);
    expect(compared.map(barLength)).toEqual([bar]);
    expect(benchmarkFacts(compared)).toEqual({
      'Plank Record (s)': 75,
      ...(difference && { 'Plank Difference (s)': difference }),
    });
  },
);
