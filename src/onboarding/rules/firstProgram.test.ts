import type { Guide, GuidePhase } from '@/programs/types';
import { nextProgramStep, type ProgramChoices, phasesToShow } from './firstProgram';
import { chosenFrequency, frequenciesOf } from './levelChoice';

const [THREE, FOUR] = ['three_times_per_week', 'four_times_per_week'] as const;
const program = (fields: Partial<Guide>) => ({ id: 7, ...fields }) as Guide;
const phase = (fields: Partial<GuidePhase>) =>
  ({ difficulty: 'BEGINNER', workout_frequency: 'THREE_TIMES_PER_WEEK', ...fields }) as GuidePhase;
const optional = phase({
  id: 1,
  is_optional: true,
  optional_metadata: [{ id: 1 }] as GuidePhase['optional_metadata'],
});

const ordinary = program({ difficulty_mapping: { BEGINNER: [THREE], ADVANCED: null } });
const postNatal = program({ ...ordinary, is_post_natal: true });
const pregnancy = program({
  is_pre_natal: true,
  trimester_mapping: { TRIMESTER_1: [THREE], TRIMESTER_2: [THREE] },
});
const often = program({ difficulty_mapping: { BEGINNER: [THREE, FOUR] } });

test.each([
  ['one level, one frequency', ordinary, [], 'startDate'],
  ['an optional phase', ordinary, [optional], 'startingPoint'],
  [
    'an optional phase that asks nothing',
    ordinary,
    [{ ...optional, optional_metadata: [] }],
    'startDate',
  ],
  [
    'two levels, and an optional phase',
    program({
      difficulty_mapping: { BEGINNER: [THREE], ADVANCED: [FOUR] },
    }),
    [optional],
    'selector',
  ],
  ['two frequencies', often, [], 'selector'],
  ['two frequencies, and an optional phase', often, [optional], 'startingPoint'],
  ['phases that differ in frequency', { ...often, is_multiple_frequency: true }, [], 'startDate'],
  ['a time after birth', postNatal, [], 'disclaimer'],
  ['trimesters', pregnancy, [], 'selector'],
  [
    'a single trimester',
    { ...pregnancy, trimester_mapping: { TRIMESTER_3: [THREE] } },
    [],
    'selector',
  ],
])('a program with %s begins with its own question', (_what, guide, phases, step) => {
  expect(nextProgramStep(guide, phases, {})?.step).toBe(step);
});

describe('the road to the planner', () => {
  const customised = { level: 'BEGINNER', frequency: THREE };
  const trimester = { level: 'TRIMESTER_2', frequency: THREE };
  const road = (guide: Guide, first: ProgramChoices) => {
    const answers: Record<string, ProgramChoices> = {
      disclaimer: { hasAgreed: true },
      startDate: { startDate: '2025-03-10' },
      firstWorkout: { firstWorkout: 70 },
    };
    let choices = first;
    const steps: unknown[] = [];
    for (;;) {
      const next = nextProgramStep(guide, [], choices);
      if (!next || next.step === 'set') return [...steps, next?.request];
      steps.push(next.step === 'disclaimer' ? next.type : next.step);
      choices = { ...choices, ...answers[next.step] };
    }
  };
  const request = { guide: 7, start_date: '2025-03-10', workout_frequency: THREE };

  test('of an ordinary program', () => {
    expect(road(ordinary, { customised, withOptionalPhase: false })).toEqual([
      'startDate',
      { ...request, difficulty: 'BEGINNER', set_optional_phase: false },
    ]);
    const forAll = { level: '', frequency: THREE };
    expect(road(ordinary, { customised: forAll, withOptionalPhase: true }).at(-1)).toMatchObject({
      difficulty: 'OPEN_LEVEL',
    });
  });

  test('of a program after a birth, and during a pregnancy', () => {
    expect(road(postNatal, { customised })).toEqual([
      'PPN_POST_NATAL_GUIDE',
      'startDate',
      'firstWorkout',
      { ...request, difficulty: 'BEGINNER', next_workout: 70 },
    ]);
    expect(road(pregnancy, { customised: trimester })).toEqual([
      'PPN_TRIMESTER_2',
      'startDate',
      'firstWorkout',
      { ...request, difficulty: 'OPEN_LEVEL', ppn_trimester: 'TRIMESTER_2', next_workout: 70 },
    ]);
  });
});

test('her first workout is one of what she has chosen', () => {
  const phases = [
    optional,
    phase({ id: 2 }),
    phase({ id: 3, difficulty: 'ADVANCED' }),
    phase({ id: 4, workout_frequency: 'FOUR_TIMES_PER_WEEK' }),
  ];
  const shown = (choices: ProgramChoices) =>
    phasesToShow(ordinary, phases, choices).map(({ id }) => id);
  const customised = { level: 'BEGINNER', frequency: THREE };
  expect(shown({})).toEqual([2, 3, 4]);
  expect(shown({ customised: { level: '', frequency: THREE } })).toEqual([2, 3, 4]);
  expect(shown({ customised })).toEqual([2]);
  expect(shown({ customised, withOptionalPhase: true })).toEqual([1, 2]);

  const trimesters = ['TRIMESTER_1', 'TRIMESTER_2'].map((ppn_trimester, id) =>
    phase({ id, ppn_trimester, difficulty: null }),
  );
  const second = { customised: { level: 'TRIMESTER_2', frequency: THREE } };
  expect(phasesToShow(pregnancy, trimesters, second).map(({ id }) => id)).toEqual([1]);
});

test.each([
  ['nothing before she chooses', null, null, null],
  ['her wish', 'BEGINNER', FOUR, FOUR],
  ['nothing that her level leaves out', 'EXPERT', THREE, null],
  ['the only one that her level leaves', 'ADVANCED', THREE, FOUR],
])('how often she trains: %s', (_what, level, wished, chosen) => {
  const five = 'five_times_per_week';
  const mapping = { EXPERT: [five, FOUR], BEGINNER: [THREE, FOUR], ADVANCED: [FOUR] };
  const options = frequenciesOf(mapping, level);
  expect(options.frequencies).toEqual([THREE, FOUR, five]);
  expect(chosenFrequency(options, wished)).toBe(chosen);
});

test('a single frequency is chosen from the start, whatever the level', () => {
  const options = frequenciesOf({ BEGINNER: [THREE], ADVANCED: [THREE] }, null);
  expect(options.disabled).toEqual([THREE]);
  expect(chosenFrequency(options, null)).toBe(THREE);
});
