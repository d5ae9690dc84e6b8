import { addDays, day } from '../days';
import { firstData } from '../features';
import { join, leave } from '../guide-challenges/registrations';
import { recommendations } from '../onboarding/recommendations';
import { chooseProgram, plannedOf } from './memberPrograms';
import { programAfter } from './programAfter';

const MEMBER = 1204;
const today = day();

test('a program waits for the challenge that runs now, and goes on at once when she quits', () => {
  const data = firstData();
  const program = chooseProgram(data, MEMBER, { guide: 13, start_date: today });
  const next = () => plannedOf(data, program)[0]?.date;
  const joinAndWait = (guide_challenge: number, start_date = today) =>
    join(data, MEMBER, { guide_challenge, start_date, to_move_user_guide_workouts: true });

  joinAndWait(33);
  expect(next()).toBe(addDays(today, 28));
  joinAndWait(31);
  expect(next()).toBe(addDays(today, 21));
  const later = joinAndWait(33, addDays(today, 2));
  // What stands before the challenge stays there.
  expect(plannedOf(data, program).slice(0, 2)).toMatchObject([
    { date: today },
    { date: addDays(today, 30) },
  ]);
  leave(data, later);
  expect(plannedOf(data, program)[1]?.date).toBe(addDays(today, 2));
});

test.each([
  ['a runner', 13, 'BEGINNER', { guide: 17 }],
  ['somebody with little time', 12, 'ALL_LEVELS', { guide: 13 }],
  ['an advanced member', 11, 'ADVANCED', { guide: 12 }],
  ['a young mother', 15, 'TRIMESTER_3', { guide: 16 }],
])('after her program %s gets one that suits her', (_who, guide, difficulty, expected) => {
  const next = programAfter(
    chooseProgram(firstData(), MEMBER, { guide, difficulty, start_date: today }),
  );
  expect({ guide: next.guide.id }).toEqual(expected);
});

test.each([
  ['level-beginner', 11],
  ['level-advanced', 14],
])('who answers %s gets a program at her level first', (level, first) => {
  expect(recommendations([level, 'place-both'])[0]?.data?.id).toBe(first);
});
