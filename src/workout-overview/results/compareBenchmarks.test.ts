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

/** The tests of a workout with one plank on a day in March, with results from the first of March on. */
function planks(today: BenchmarkScore, results: BenchmarkScore[], day: number) {
  const state = rootReducer(undefined, { type: 'start' });
  const slot = aSlotOf('BENCHMARK_TIME', {}, { exercise: { id: 7, name: 'Plank' } });
  const history = results.map((set, place) => ({
    created_at: `2025-03-0${place + 1}T10:30:00Z`,
    sets: [set],
  }));
  return compareBenchmarks(
    {
      workout: { id: 1, is_benchmark: true },
      exerciseGroups: [groupOf(aSlot({ id: 2 })), groupOf(slot, aSlot({ id: 3 }))],
      startDate: `2025-03-0${day}T10:00:00Z`,
      endDate: `2025-03-0${day}T11:00:00Z`,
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
  ['more than last time', [{ time: 60 }, { time: 75 }], 2, 1, '+15'],
  ['as much', [{ time: 75 }, { time: 75 }], 2, 0.5, '0'],
  ['less', [{ time: 80 }, { time: 75 }], 2, 0, '-5'],
  ['the first time', [{ time: 75 }], 1, 0, undefined],
  ["without today's result in the history", [{ time: 90 }, { time: 60 }], 3, 1, '+15'],
  ['sent twice', [{ time: 60 }, { time: 70 }, { time: 75 }], 2, 1, '+15'],
])('a test is compared with the time before: %s', (_when, results, day, bar, difference) => {
  const compared = planks({ time: 75 }, results, day);
  expect(compared.map(barLength)).toEqual([bar]);
  expect(benchmarkFacts(compared)).toEqual({
    'Plank Record (s)': 75,
    ...(difference && { 'Plank Difference (s)': difference }),
  });
});
