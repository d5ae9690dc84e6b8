import { addDays, day } from '../days';
import { firstData } from '../features';
import { plan, shown } from '../planner/planned';
import { change, isLastOfCompetition, register, unregister, workoutsIn } from './registrations';
import { newlyCompleted, setSubscribed, statusOf } from './standings';

const MEMBER = 1204;
const SECOND = 5731;

test('a competition fills the planner, is joined once, and takes back what is not done', () => {
  const data = firstData();
  const wish = { competition_challenge: 4101, difficulty: 'BEGINNER' };
  const registration = register(data, SECOND, wish);
  const workouts = workoutsIn(data.planner, registration);
  expect(workouts).toHaveLength(16);
  expect(workouts[0]).toMatchObject({ date: addDays(day(), -10), completed: false });
  expect(() => register(data, SECOND, wish)).toThrow();
  expect(() => register(data, 1, { ...wish, competition_challenge: 4104 })).toThrow();

  Object.assign(workouts[0] ?? {}, { completed: true });
  unregister(data, registration);
  expect(data.planner.filter(({ member }) => member === SECOND)).toEqual([workouts[0]]);
});

test.each([
  [4101, true],
  [4201, false],
])('the planner tells whether the competition of %i has started', (part, hasStarted) => {
  const data = firstData();
  const wish = { competition_challenge: part, difficulty: 'BEGINNER' };
  const [first] = workoutsIn(data.planner, register(data, SECOND, wish));
  expect(first && shown(first).workout.competition_challenge_started).toBe(hasStarted);
});

test('a challenge is completed with its last workout, and told once', () => {
  const data = firstData();
  const [registration] = data.competitionRegistrations;
  const workouts = registration ? workoutsIn(data.planner, registration) : [];
  expect(workouts.filter((workout) => isLastOfCompetition(data, workout))).toEqual(
    workouts.slice(-1),
  );
  expect(newlyCompleted(data, MEMBER)).toEqual([]);
  for (const workout of workouts) workout.completed = true;
  expect(newlyCompleted(data, MEMBER)).toContainEqual(
    expect.objectContaining({ challengeId: 'new-year-strong' }),
  );
  expect(newlyCompleted(data, MEMBER)).toEqual([]);
  expect(statusOf(data, MEMBER, 'new-year-strong').isBadgeEarned).toBe(true);
});

test('an event counts workouts from its first day on', () => {
  const data = firstData();
  setSubscribed(data, SECOND, 'stronger-together', true);
  for (let workoutId = 2001; workoutId <= 2020; workoutId++) {
    plan(data.planner, {
      member: SECOND,
      workoutId,
      date: addDays(day(), -9),
      completed: true,
    });
  }
  expect(newlyCompleted(data, SECOND)).toMatchObject([{ challengeId: 'stronger-together' }]);
});

test('whoever leaves a challenge comes back only before its start', () => {
  const data = firstData();
  const leaveAndReturn = (id: string) => {
    setSubscribed(data, SECOND, id, true);
    setSubscribed(data, SECOND, id, false);
    return setSubscribed(data, SECOND, id, true);
  };
  expect(leaveAndReturn('move-your-mood')).toBe(true);
  expect(leaveAndReturn('stronger-together')).toBe(false);

  const wish = (competition_challenge: number) => ({
    competition_challenge,
    difficulty: 'BEGINNER',
  });
  expect(leaveAndReturn('new-year-strong')).toBe(false);
  expect(() => register(data, SECOND, wish(4101))).toThrow();
  const registration = register(data, SECOND, wish(4201));
  expect(() => change(data, registration, wish(4101))).toThrow();
  expect(registration.sub).toBe(4201);
});
