import type { Guide, GuidePhase, UserGuide } from '../types';
import { formatPhasesForChooseGuide } from './chooseGuideData';
import { type GuideOffer, type SetUpChoices, type SetUpMode, setUpSteps } from './setUpSteps';

const [THREE, FOUR] = ['THREE_TIMES_PER_WEEK', 'FOUR_TIMES_PER_WEEK'];
const phase = (changes: Partial<GuidePhase> = {}) =>
  ({ difficulty: 'ALL_LEVELS', workout_frequency: THREE, week_count: 4, ...changes }) as GuidePhase;
const optional = phase({
  is_optional: true,
  optional_metadata: [{ is_optional_phase: true }] as GuidePhase['optional_metadata'],
});
const trimesters = [1, 2, 3].map((number) =>
  phase({ difficulty: 'OPEN_LEVEL', ppn_trimester: `TRIMESTER_${number}` }),
);
const levels = [phase({ difficulty: 'BEGINNER' }), phase({ difficulty: 'EXPERT' })];

const startDay = new Date(2025, 2, 9);
const customised = { difficulty: 'EXPERT', frequency: THREE, startDay };
const startingPoint = { phase: optional, showOptionalPhase: false };

type Setting = { guide?: Partial<Guide>; mode?: SetUpMode; userGuide?: UserGuide | null };

function next(phases: GuidePhase[], choices: SetUpChoices, setting: Setting = {}) {
  const { guide, mode = {}, userGuide } = { userGuide: null, ...setting };
  const program = { id: 7, ...guide } as Guide;
  const offer = formatPhasesForChooseGuide(phases, program) as GuideOffer;
  return setUpSteps(program, offer, choices, mode, userGuide);
}

test.each([
  ['nothing to choose', [phase()], {}, {}, 'overview'],
  ['several levels', levels, {}, {}, 'customise'],
  ['several frequencies', [phase(), phase({ workout_frequency: FOUR })], {}, {}, 'customise'],
  ['trimesters', trimesters, {}, {}, 'customise'],
  ['a starting point', [optional, phase()], {}, {}, 'options'],
  ['an optional phase without a question', [phase({ is_optional: true })], {}, {}, 'overview'],
  [
    'phases that differ in frequency',
    [phase(), phase({ workout_frequency: FOUR })],
    {},
    { guide: { is_multiple_frequency: true } },
    'overview',
  ],
])('a program with %s', (_what, phases, choices, setting, step) => {
  expect(next(phases, choices, setting).step).toBe(step);
});

test('the disclaimer comes after the choices, and before all that follows them', () => {
  const postNatal = { guide: { is_post_natal: true } };
  const ask = 'PPN_POST_NATAL_GUIDE';
  const trimester = { difficulty: 'TRIMESTER_2', frequency: THREE, startDay };
  expect([
    next([phase()], {}, postNatal),
    next([optional, phase()], {}, postNatal),
    next([optional, phase()], { startingPoint }, postNatal),
    next(levels, { customised }, postNatal),
    next(trimesters, { customised: trimester }),
  ]).toMatchObject([
    { step: 'disclaimer', type: ask },
    { step: 'options' },
    { step: 'disclaimer', type: ask },
    { step: 'disclaimer', type: ask },
    { step: 'disclaimer', type: 'PPN_TRIMESTER_2' },
  ]);
  expect(next([optional, phase()], { startingPoint, hasAgreed: true }, postNatal)).toEqual({
    step: 'overview',
    choice: { difficulty: 'ALL_LEVELS', workout_frequency: THREE },
    showOptionalPhase: false,
  });
  expect(next(trimesters, { customised: trimester, hasAgreed: true })).toEqual({
    step: 'set',
    request: {
      guide: 7,
      start_date: '2025-03-09',
      workout_frequency: THREE,
      difficulty: 'TRIMESTER_2',
    },
  });
});

test.each([
  ['her first one', {}, 'set'],
  ['one to look at', { mode: { explore: true } }, 'overview'],
  ['one in the place of hers', { userGuide: {} as UserGuide }, 'overview'],
  ['one that is to be another', { mode: { changePlan: true } }, 'overview'],
  ['one while nobody knows hers', { userGuide: undefined }, 'overview'],
  ['one from sign-up', { mode: { fromSignup: true }, userGuide: undefined }, 'set'],
])('a program is set at once: %s', (_what, setting, step) => {
  expect(next(levels, { customised }, setting).step).toBe(step);
});
