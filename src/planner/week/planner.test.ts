import { addWeeksLabel } from '@/programs/rules/addWeeksLabel';
import type { GuidePhase, UserGuide } from '@/programs/types';
import { dropDay } from './chips/dropDay';
import { fingerIntent } from './chips/fingerIntent';
import { isInTrash } from './chips/trash';
import { dayChoices } from './dayChoices';

test.each([
  ['above the week', 140, undefined],
  ['on a day', 300, '2024-03-06'],
  ['below the week', 900, '2024-03-07'],
])('a workout dropped %s', (_where, y, day) => {
  const rows = [150, 213, 276, 339].map((top, place) => ({ date: `2024-03-0${place + 4}`, top }));
  expect(dropDay(rows, y)).toBe(day);
});

test.each([
  ['a slanted way drags', 10, 12, 'drag'],
  ['one that is as wide as it is high scrolls', 10, 10, 'scroll'],
  ['the first points leave it open', -4, 5, undefined],
])('what a finger does: %s', (_way, x, y, intent) => {
  expect(fingerIntent(x, y)).toBe(intent);
});

test('a workout is thrown away near the trash, and does not flutter at the edge', () => {
  let isIn = false;
  const way = [120, 95, 89, 95, 100, 101, 95].map((distance) => {
    isIn = isInTrash(isIn, distance);
    return isIn;
  });
  expect(way).toEqual([false, false, true, true, true, false, false]);
});

test('a workout can go to the days that are left and do not hold it', () => {
  // Monday is the fourth, today Wednesday.
  const entry = { id: 1, date: '2024-03-07', workout: { id: 10 } };
  const planned = [entry, { id: 2, date: '2024-03-09', workout: { id: 10 } }];
  const choices = (target?: string) =>
    dayChoices({ entry, planned, weekStartDate: '2024-03-04', target, today: '2024-03-06' });
  const days = (list: ReturnType<typeof choices>) => list.map(({ name }) => name).join(' ');

  expect(days(choices().filter(({ isDisabled }) => !isDisabled))).toBe('Wed Fri Sun');
  expect(days(choices().filter(({ isActive }) => isActive))).toBe('Thu Sat');
  const chosen = choices('2024-03-08');
  expect(days(chosen.filter(({ isDisabled }) => !isDisabled))).toBe('Wed Thu Fri Sun');
  expect(days(chosen.filter(({ isActive }) => isActive))).toBe('Fri Sat');
});

const phase = (week_count: number, more: Partial<GuidePhase> = {}) =>
  ({ week_count, difficulty: 'BEGINNER', workout_frequency: 'THREE', ...more }) as GuidePhase;
const phases = [phase(12), phase(12), phase(9, { difficulty: 'ADVANCED' })];
const hers = { difficulty: 'BEGINNER', workout_frequency: 'THREE', guide: {}, max_week_number: 12 };

test.each([
  ['some weeks are left', {}, phases, 'Add Weeks 13 - 24'],
  ['all are planned', { max_week_number: 24 }, phases, undefined],
  ['it is not known what is planned', { max_week_number: 0 }, phases, undefined],
  [
    'only her trimester counts',
    { guide: { is_pre_natal: true }, ppn_trimester: 'TRIMESTER_1' },
    [
      phase(6, { ppn_trimester: 'TRIMESTER_1' }),
      phase(14, { ppn_trimester: 'TRIMESTER_1' }),
      phase(9, { ppn_trimester: 'TRIMESTER_2' }),
    ],
    'Add Weeks 13 - 20',
  ],
])('more of her program can be planned: %s', (_when, change, offered, label) => {
  expect(addWeeksLabel({ ...hers, ...change } as UserGuide, offered)).toBe(label);
});
