import type { BenchmarkScore } from '../types';
import { getBenchmarkResultTextForExercise, getPBToBeatText } from './benchmarkTexts';

test.each<[string, BenchmarkScore, string, string]>([
  ['BENCHMARK_REPS', { reps: 12 }, '12 Reps', '12 reps'],
  ['BENCHMARK_WEIGHT', { weight: 40, weight_unit: 'kg', reps: 1 }, '40 kg', '40 kg'],
  ['REP_MAX', { weight: 40, weight_unit: 'lbs', reps: 8 }, '40 lbs', '40 lbs'],
  ['BENCHMARK_WEIGHT', {}, '0', '0 '],
  ['BENCHMARK_TIME', { time: 90 }, '1:30 mins', '1:30 mins'],
  ['BENCHMARK_TIME', { time: 65 }, '1:05 mins', '1:05 mins'],
  ['BENCHMARK_TIME', { time: 120 }, '2 mins', '2 mins'],
  ['BENCHMARK_TIME', { time: 45 }, '0:45 mins', '0:45 mins'],
])('a result of %s, %j', (type, score, result, toBeat) => {
  expect(getBenchmarkResultTextForExercise(score, type)).toBe(result);
  expect(getPBToBeatText(type, score)).toBe(toBeat);
});
