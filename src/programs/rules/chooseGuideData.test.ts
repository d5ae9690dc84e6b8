import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { disableCustomiseProgram, formatPhasesForChooseGuide } from './chooseGuideData';
import {
  type GuidePhase,
  getGuideDifficulties,
  getGuideFrequencies,
  getTotalWeeksForUserGuide,
} from './programPhases';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const THREE = 'THREE_TIMES_PER_WEEK';
const FOUR = 'FOUR_TIMES_PER_WEEK';
const FIVE = 'FIVE_TIMES_PER_WEEK';

const aPhase = (fields: Partial<GuidePhase> = {}): GuidePhase => ({
  difficulty: 'BEGINNER',
  workout_frequency: THREE,
  week_count: 4,
  ...fields,
});
const withFrequencies = (...frequencies: string[]) =>
  frequencies.map((workout_frequency) => aPhase({ workout_frequency }));

test('frequencies are offered in their order, unknown ones first', () => {
  expect(getGuideFrequencies(withFrequencies(FIVE, THREE, FOUR, THREE))).toEqual([
    THREE,
    FOUR,
    FIVE,
  ]);
  expect(getGuideFrequencies(withFrequencies(THREE, 'SIX_TIMES_PER_WEEK'))).toEqual([
    'SIX_TIMES_PER_WEEK',
    THREE,
  ]);
  expect(getGuideFrequencies(null)).toBeNull();
});

test('difficulties of a frequency, whatever the case of its key', () => {
  const phases = ['EXPERT', 'BEGINNER', 'EXPERT'].map((difficulty) => aPhase({ difficulty }));
  const difficulties = getGuideDifficulties(phases, THREE.toLowerCase());
  expect(difficulties).toEqual(['BEGINNER', 'EXPERT']);
  expect(getGuideDifficulties(phases, THREE.toLowerCase())).toBe(difficulties);
  expect(getGuideDifficulties(phases, FOUR)).toEqual([]);
});

test("only a member's own trimester counts in a pre-natal program", () => {
  const phases = ['TRIMESTER_1', 'TRIMESTER_2'].map((ppn_trimester) => aPhase({ ppn_trimester }));
  const guide = aPhase({ ppn_trimester: 'TRIMESTER_2' });
  expect(getTotalWeeksForUserGuide({ ...guide, guide: { is_pre_natal: true } }, phases)).toBe(4);
  expect(getTotalWeeksForUserGuide({ ...guide, guide: { is_pre_natal: false } }, phases)).toBe(8);
});

describe('what a program offers', () => {
  const phases = [
    aPhase({ workout_frequency: FIVE, week_count: 8, difficulty: 'EXPERT' }),
    aPhase(),
    aPhase({ is_optional: true }),
  ];

  test.each([
    ['one frequency', false, { minMaxWeekCount: '8', frequencies: [THREE, FIVE] }],
    ['several frequencies', true, { minMaxWeekCount: '16', frequencies: [FIVE] }],
  ])('with %s in its course', (_kind, is_multiple_frequency, offer) => {
    expect(formatPhasesForChooseGuide(phases, { is_multiple_frequency })).toMatchObject({
      ...offer,
      minMaxPerWeek: '3-5',
      difficulties: ['BEGINNER', 'EXPERT'],
      totalOptionalPhases: 1,
    });
  });

  test('a phase that the overview omits counts for the choices alone', () => {
    const omitted = aPhase({ workout_frequency: FOUR, omit_display_frequency_in_overview: true });
    expect(formatPhasesForChooseGuide([aPhase(), omitted], {})).toMatchObject({
      minMaxPerWeek: '3',
      minMaxWeekCount: '4',
      frequencies: [THREE, FOUR],
    });
    expect(formatPhasesForChooseGuide([], {})).toMatchObject({
      minMaxPerWeek: '0',
      minMaxWeekCount: '0',
    });
  });

  test('three trimesters are offered, two are a fault that the member hears of', () => {
    const trimesters = ['TRIMESTER_1', 'TRIMESTER_2', 'TRIMESTER_3'];
    const prenatal = trimesters.map((ppn_trimester) => aPhase({ ppn_trimester }));
    const afterBirth = aPhase({ workout_frequency: FOUR });
    expect(formatPhasesForChooseGuide([afterBirth, ...prenatal], {})).toMatchObject({
      trimesters,
      trimesters_frequencies: [THREE, THREE, THREE],
    });
    expect(alert).not.toHaveBeenCalled();
    expect(formatPhasesForChooseGuide([...prenatal.slice(1), aPhase()], {})).toBeUndefined();
    expect(alert).toHaveBeenCalledWith(Errors.ERROR, Errors.GENERIC);
  });
});

const offer = { difficulties: ['BEGINNER'], frequencies: [THREE] };
const noChoice = { difficulties: [], frequencies: [] };

test.each([
  ['everything is chosen', offer, 'BEGINNER', THREE, true, false],
  ['a difficulty is missing', offer, null, THREE, true, true],
  ['a frequency is missing', offer, 'BEGINNER', null, true, true],
  ['there is nothing to choose', noChoice, null, null, true, false],
  ['no flag is set', noChoice, null, null, false, true],
])('confirming a program when %s', (_when, choices, difficulty, frequency, flag, isDisabled) => {
  expect(disableCustomiseProgram(false, flag, choices, difficulty, frequency, false)).toBe(
    isDisabled,
  );
});
