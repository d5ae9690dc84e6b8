import type { Guide, GuidePhase, GuideWorkout, UserGuide } from '../types';
import { firstWorkoutOf, requestToStart } from './firstWorkout';
import { weeksOfWorkouts } from './guideWeeks';

const day = (id: number, week: number, order: number, phaseId: number) =>
  ({ id, parent: { id: week, name: `Week ${order}`, order, phaseId } }) as GuideWorkout;

// The second phase comes first, as the phases do; its weeks are out of order.
const weeks = weeksOfWorkouts([
  day(1, 7, 6, 20),
  day(2, 8, 5, 20),
  day(3, 7, 6, 20),
  day(4, 9, 1, 10),
]);

test('the weeks of a program come phase by phase, each in its order', () => {
  const found = weeks.map(({ name, children }) => [name, ...children.map(({ id }) => id)]);
  expect(found).toEqual([
    ['Week 5', 2],
    ['Week 6', 1, 3],
    ['Week 1', 4],
  ]);
});

test.each([
  ['the first', undefined, 2],
  ['that of her week', 2, 1],
  ['the first, when there is no such week', 20, 2],
])('the workout that is chosen for her: %s', (_what, week, id) => {
  expect(firstWorkoutOf(weeks, week)?.workout.id).toBe(id);
});

describe('what is sent to start a program', () => {
  const phases = [
    { id: 10, difficulty: 'OPEN_LEVEL', workout_frequency: 'THREE_TIMES_PER_WEEK' },
    { id: 20, difficulty: 'OPEN_LEVEL', workout_frequency: 'FOUR_TIMES_PER_WEEK' },
  ] as GuidePhase[];
  const first = { workout: day(3, 7, 6, 20), day: 2 };
  const request = (guide: Partial<Guide>, changes = {}) =>
    requestToStart({
      guide: { id: 7, ...guide } as Guide,
      phases,
      first,
      startDate: '2025-03-09',
      ...changes,
    });

  test('it tells the frequency of the phase in which she begins', () => {
    expect(request({}, { difficulty: 'BEGINNER', showOptionalPhase: true })).toEqual({
      guide: 7,
      start_date: '2025-03-09',
      next_workout: 3,
      workout_frequency: 'FOUR_TIMES_PER_WEEK',
      difficulty: 'BEGINNER',
      set_optional_phase: true,
    });
  });

  test.each([
    ['she was not asked', undefined, true],
    ['she has left it out', false, false],
  ])('a phase that may be left out is done when she begins there: %s', (_what, asked, isDone) => {
    const gentle = phases.map((phase) => ({ ...phase, is_optional: phase.id === 20 }));
    const sent = request({}, { phases: gentle, showOptionalPhase: asked });
    expect(sent.set_optional_phase).toBe(isDone);
    const later = { workout: day(4, 9, 1, 10), day: 1 };
    expect(request({}, { phases: gentle, first: later }).set_optional_phase).toBe(false);
  });

  test('in a pregnancy it tells the trimester, which stays when she begins anew', () => {
    const difficulty = 'TRIMESTER_2';
    const restarted = { ppn_trimester: 'TRIMESTER_3' } as UserGuide;
    const inPregnancy = { is_pre_natal: true };
    const offered = phases.map((phase) => ({ ...phase, ppn_trimester: 'TRIMESTER_1' }));
    expect([
      request(inPregnancy, { difficulty }),
      request(inPregnancy, { difficulty: 'OPEN_LEVEL', phases: offered }),
      request(inPregnancy, { difficulty: 'OPEN_LEVEL', restarted }),
    ]).toMatchObject([
      { difficulty: 'OPEN_LEVEL', ppn_trimester: 'TRIMESTER_2' },
      { difficulty: 'OPEN_LEVEL', ppn_trimester: 'TRIMESTER_1' },
      { difficulty: 'OPEN_LEVEL', ppn_trimester: 'TRIMESTER_3' },
    ]);
  });
});
