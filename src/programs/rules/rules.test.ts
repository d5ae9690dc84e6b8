import type { GuideChallenge, GuidePhase, GuideWorkout, UserGuide } from '../types';
import { frequencyChoice, shouldDisableCustomiseUserProgramBtn } from './customise';
import {
  getGuideChallengeFrequencyToDisplay,
  getMinMaXFrequencyToDisplay,
  shouldDisableFrequencySelector,
} from './frequencies';
import { checkToFilterGuidePhases, phasesToRestart, workoutsOfPhases } from './phases';
import { canUpgradeGuide } from './upgrade';

const [THREE, FOUR, FIVE] = [
  'three_times_per_week',
  'four_times_per_week',
  'five_times_per_week',
] as const;

describe('the program that can take the place of hers', () => {
  const userGuide = { guide: { id: 12 } } as UserGuide;
  const successorIn = (value: string) =>
    canUpgradeGuide(userGuide, { migration_options: [{ name: 'guides', value }] }).upgradedGuide;

  test.each([
    ['a number', '{"12": {"id": 15, "name": "Next"}}', { id: 15, name: 'Next' }],
    ['a text', '{"12": {"id": "15"}}', { id: 15 }],
    ['her own', '{"12": {"id": "12"}}', null],
    ['that of another', '{"13": {"id": 15}}', null],
    ['unreadable', '{"12": ', null],
    ['nothing', 'null', null],
  ])('its id is %s', (_what, value, successor) => {
    expect(successorIn(value)).toEqual(successor);
  });

  test('nobody without a program is offered one', () => {
    const content = { migration_options: [{ name: 'guides', value: '{"12": {"id": 15}}' }] };
    expect(canUpgradeGuide(null, content).canUpgrade).toBe(false);
    expect(canUpgradeGuide(userGuide, {}).canUpgrade).toBe(false);
  });
});

test('how often a week, as it is shown', () => {
  expect(getMinMaXFrequencyToDisplay([FIVE, THREE])).toBe('3-5');
  expect(getMinMaXFrequencyToDisplay([FOUR])).toBe('4');
  expect(getMinMaXFrequencyToDisplay()).toBe('');

  const challenge = {
    can_customise: true,
    frequencies: [THREE, FOUR],
    workout_frequency: FIVE,
    workout_frequency_display: null,
  } as GuideChallenge;
  expect(
    [
      challenge,
      { ...challenge, can_customise: false },
      { ...challenge, workout_frequency_display: '' },
      null,
    ].map(getGuideChallengeFrequencyToDisplay),
  ).toEqual(['3-4', '5', '', '']);
});

test('a difficulty with a single frequency leaves none to choose', () => {
  const mapping = { BEGINNER: [THREE], ADVANCED: [THREE, FOUR], EXPERT: null };
  const isDisabled = (difficulty?: string) => shouldDisableFrequencySelector(mapping, difficulty);
  expect([isDisabled('BEGINNER'), isDisabled('ADVANCED'), isDisabled()]).toEqual([
    true,
    false,
    true,
  ]);
  expect(shouldDisableFrequencySelector({ EXPERT: null })).toBe(false);
});

test.each([
  ['no difficulty yet', null, FIVE, [], FIVE],
  ['one that has it', 'ADVANCED', FIVE, [THREE], FIVE],
  ['one that lacks it', 'ADVANCED', THREE, [THREE], FOUR],
  ['one with a single frequency', 'BEGINNER', FIVE, [FOUR, FIVE], THREE],
  ['one without any', 'EXPERT', FIVE, [THREE, FOUR, FIVE], null],
])('the frequency at another difficulty: %s', (_what, difficulty, wished, disabled, selected) => {
  const mapping = { BEGINNER: [THREE], ADVANCED: [FOUR, FIVE], EXPERT: null };
  const keys = [THREE, FOUR, FIVE].map((key) => key.toUpperCase());
  const choice = frequencyChoice(keys, mapping, difficulty, wished.toUpperCase());
  expect(choice.disabledFrequenciesForDifficulty).toEqual(disabled.map((key) => key.toUpperCase()));
  expect(choice.selectedFrequency).toBe(selected?.toUpperCase() ?? null);
});

test.each([
  ['all is chosen', false, false, 'BEGINNER', THREE, undefined, false],
  ['no difficulty', false, false, null, THREE, undefined, true],
  ['no frequency', false, false, 'BEGINNER', null, undefined, true],
  ['a difficulty where a trimester is asked for', true, false, 'BEGINNER', THREE, undefined, true],
  ['a trimester', true, false, 'TRIMESTER_2', THREE, undefined, false],
  ['no day for a first program', false, true, 'BEGINNER', THREE, undefined, true],
  ['a day for a first program', false, true, 'BEGINNER', THREE, new Date(), false],
])(
  'a program waits for its choices: %s',
  (_what, isPreNatal, isFirst, level, often, day, waits) => {
    expect(
      shouldDisableCustomiseUserProgramBtn(
        isPreNatal,
        isFirst,
        [THREE],
        ['BEGINNER'],
        level,
        often,
        day,
      ),
    ).toBe(waits);
  },
);

test('the phases of a choice, whatever the case of its frequency', () => {
  const phase = (id: number, difficulty: string | null, workout_frequency: string) => ({
    id,
    difficulty,
    workout_frequency,
  });
  const phases = [phase(1, 'BEGINNER', 'THREE_TIMES_PER_WEEK'), phase(2, 'EXPERT', FOUR)];
  const chosen = (guide: object, from = phases) =>
    checkToFilterGuidePhases(guide, from, 'BEGINNER', THREE).map(({ id }) => id);
  expect(chosen({})).toEqual([1]);
  expect(chosen({ is_multiple_frequency: true })).toEqual([1, 2]);
  expect(chosen({}, [...phases, phase(3, null, FIVE)])).toEqual([1, 2, 3]);
});

test.each([
  ['of her frequency', {}, [1]],
  ['of all frequencies, where they differ', { is_multiple_frequency: true }, [1, 2, 3]],
  ['of her trimester', { is_multiple_frequency: true, is_pre_natal: true }, [1, 2]],
])('a program begins anew with the phases %s', (_which, guide, ids) => {
  const open = { difficulty: 'OPEN_LEVEL', ppn_trimester: 'TRIMESTER_1' };
  const phases = [
    { ...open, id: 1, workout_frequency: 'THREE_TIMES_PER_WEEK' },
    { ...open, id: 2, workout_frequency: FOUR },
    { ...open, id: 3, workout_frequency: FOUR, ppn_trimester: 'TRIMESTER_2' },
  ] as GuidePhase[];
  const hers = { ...open, workout_frequency: THREE, guide } as UserGuide;
  expect(phasesToRestart(hers, phases).map(({ id }) => id)).toEqual(ids);
});

test('workouts count for the phases that were asked for, and only when none is missing', () => {
  const workout = (id: number, phaseId: number) => ({ id, parent: { phaseId } }) as GuideWorkout;
  const known = [workout(1, 10), workout(2, 20), workout(3, 20)];
  expect(workoutsOfPhases([{ id: 20 }], known)?.map(({ id }) => id)).toEqual([2, 3]);
  expect(workoutsOfPhases([{ id: 20 }, { id: 30 }], known)).toBeUndefined();
});
