/*
 * Drives the whole app in memory through its REST, GraphQL and control routes, to check how
 * sessions, the planner and programs record training. Before each test a new app is made and a
 * member signs in. The token lands in the shared variable that send puts on each request, so
 * signing in again halfway through a test changes whom the later requests speak for.
 */
import { createApp } from '../app';
import { addDays, day } from '../days';

const EMAIL = 'second@example.com';
let app: ReturnType<typeof createApp>;
/**
 * Outlives the app: the sign-in of the next test still carries the token of the test before it.
 */
let authorization = '';

/**
 * Without a body nothing is serialised, as a GET request may not carry one.
 */
const send = async (method: string, path: string, body?: object) => {
  const headers = { 'Content-Type': 'application/json', Authorization: authorization };
  const answer = await app.request(path, { method, headers, body: body && JSON.stringify(body) });
  // Read as text first, because parsing an empty answer as JSON would throw. The body is then the
  // empty text.
  const text = await answer.text();
  return { status: answer.status, body: text && JSON.parse(text) };
};
const get = async (path: string) => (await send('GET', `/api${path}`)).body;
const training = async () => (await send('GET', `/control/members/${EMAIL}/training`)).body;

/**
 * The operation declares the variables and the document uses them, so a new variable has to be
 * named in both.
 */
const tracker = async (operation: string, document: string, variables = {}) => {
  const query = `${operation} { WeightTracker { ${document} } }`;
  const { body } = await send('POST', '/fitness/graphql', { query, variables });
  // Errors in the answer are not looked at. Where data is null this line throws and ends the test.
  return body.data.WeightTracker;
};
/**
 * Without a sessionId the key drops out of the JSON, and the id comes from the server. Take the
 * returned id for log in either case.
 */
const start = (id: number, sessionId?: string) =>
  tracker(
    'mutation createSession($workoutId: ID!, $workoutName: String!, $sessionId: String)',
    'createSession(workoutId: $workoutId, workoutName: $workoutName, sessionId: $sessionId) { weightTrackerSession { sessionId } }',
    { workoutId: `workout::${id}`, workoutName: 'Test', sessionId },
  ).then(({ createSession }) => createSession.weightTrackerSession.sessionId as string);
/**
 * What is wished for is spread into the variables, so notes alone are sent with no sets key at
 * all, which is not the same as an empty list.
 */
const log = (sessionId: string, wished: object) =>
  tracker(
    'mutation setExerciseData($sessionId: String!, $sets: [ExerciseSetInput!], $notes: String)',
    'setExerciseData(sessionId: $sessionId, exerciseId: "exercise::102", exerciseName: "Goblet squat", sets: $sets, notes: $notes) { notes sets { weight personalBest } }',
    { sessionId, ...wished },
  ).then(({ setExerciseData }) => setExerciseData);
const running = () =>
  tracker('query getSession', 'getInProgressWorkout { weightTrackerSession { workoutId } }').then(
    ({ getInProgressWorkout }) => getInProgressWorkout.weightTrackerSession,
  );

/**
 * Serves both as the input that is sent and as the shape that is expected back.
 */
const set = (weight: number, reps: number) => ({ weight, reps, unit: 'KG' });

async function signIn(username: string) {
  const { body } = await send('POST', '/fitness/api/v1/auth', { username, password: 'training1' });
  authorization = `Bearer ${body.authenticationResult.idToken}`;
}

// The app has to be there before signIn, since send goes to whatever app holds at that moment.
beforeEach(async () => {
  app = createApp();
  await signIn(EMAIL);
});

test('each session keeps its own sets, and a later note leaves them as they are', async () => {
  const first = await start(2001, '2025-03-01T10:00:00.000Z');
  const second = await start(2002);
  await log(first, { sets: [set(10, 8)] });
  await log(second, { sets: [set(20, 5)] });
  expect(await log(first, { notes: 'Easy' })).toEqual({
    notes: 'Easy',
    sets: [{ weight: 10, personalBest: false }],
  });

  // Goes back to the first session by its id. That one is open afterwards and the second is
  // closed, although the second was begun later.
  expect(await start(2001, first)).toBe(first);
  // Arrays must have the same length here, so this also shows that going back added no third
  // session.
  expect((await training()).sessions).toMatchObject([
    { sessionId: first, isOpen: true, exercises: [{ notes: 'Easy', sets: [set(10, 8)] }] },
    { sessionId: second, isOpen: false, exercises: [{ notes: null, sets: [set(20, 5)] }] },
  ]);
});

test('a workout that was not planned stands in the planner, each time that it was done', async () => {
  await start(2001);
  expect(await running()).toEqual({ workoutId: 'workout::2001' });
  const complete = () => send('POST', '/api/workouts/2001/complete_workout/', { exercises: [102] });
  // Both bounds are today, so the range includes its last day. It is a function because the
  // planner is asked again after the restart.
  const ofToday = () => get(`/users/workouts/?start_date=${day()}&end_date=${day()}`);
  const done = { date: day(), completed: true, workout: expect.objectContaining({ id: 2001 }) };
  await complete();
  expect(await running()).toBeNull();
  // No session was started for this one: each completion adds an entry, even for the same workout
  // on the same day.
  await complete();
  expect(await ofToday()).toMatchObject([done, done]);
  expect(await get('/workouts/2001/')).toMatchObject({ completed: true });

  // A restart clears the mark on the workout itself, while the two entries in the planner stay.
  await send('POST', '/api/workouts/2001/restart_workout/', {});
  expect(await get('/workouts/2001/')).toMatchObject({ completed: false });
  expect(await ofToday()).toMatchObject([done, done]);
  await complete();
  expect(await get('/workouts/2001/')).toMatchObject({ completed: true });
});

test('a planned workout is done on the day that its completion names', async () => {
  const yesterday = addDays(day(), -1);
  // The route takes a list and answers with a list, here with one entry in each.
  const [planned] = (await send('POST', '/api/users/workouts/', [{ date: day(), workout: 2001 }]))
    .body;
  // Planned for today but completed with the date of yesterday, so the entry has to be found under
  // yesterday below.
  const done = await send('PATCH', `/api/users/workouts/${planned.id}/?track_analytics=true`, {
    completed: true,
    date: yesterday,
    completed_at: `${yesterday}T10:00:00.000+00:00`,
  });
  expect(done.body).toMatchObject({ is_last_workout: false });
  expect(
    await get(`/users/workouts/?start_date=${yesterday}&end_date=${yesterday}&workout_id=`),
  ).toMatchObject([{ id: planned.id, workout: { id: 2001 }, completed: true }]);

  // From here on the requests come from another member, to whom the entry looks as if it did not
  // exist.
  await signIn('member@example.com');
  expect((await send('DELETE', `/api/users/workouts/${planned.id}/`)).status).toBe(404);
});

test('a program fills the planner phase by phase, up to its last workout', async () => {
  expect(await send('GET', '/api/users/guide/')).toMatchObject({
    status: 404,
    body: { detail: 'User has no guide.' },
  });
  const choice = { guide: 13, start_date: day(), difficulty: 'BEGINNER' };
  const chosen = (await send('POST', '/api/users/guide/', choice)).body;
  // Four weeks of three workouts make the 12 entries below. Choosing this program plans its first
  // phase only.
  expect(chosen).toMatchObject({ max_week_number: 4, workout_frequency: 'THREE_TIMES_PER_WEEK' });
  expect(chosen.user_workouts).toHaveLength(12);
  expect(chosen.user_workouts[0]).toMatchObject({ date: day(), parent_workout_name: 'Week 1' });

  const whole = (await send('POST', '/api/users/guide/refresh-guide/')).body;
  // Entry 12 is the first of the next phase. It falls 4 × 7 = 28 days after the start and opens
  // week 5.
  expect(whole.user_workouts[12]).toMatchObject({ date: addDays(day(), 28), week_number: 5 });
  const answers = [];
  // One after the other and in the order of the planner, because the answer about the last workout
  // depends on what is done already.
  for (const { id } of whole.user_workouts) {
    answers.push((await send('PATCH', `/api/users/workouts/${id}/`, { completed: true })).body);
  }
  // indexOf finds the first true, so none of the 23 answers before it claimed to be the last.
  expect(answers.map(({ is_last_workout }) => is_last_workout).indexOf(true)).toBe(23);
});

// A Monday, a Wednesday and a Sunday of one week, so the result may not hang on the weekday.
test.each(['2025-03-03', '2025-03-05', '2025-03-09'])(
  'on %s the member has a workout of her fifth week to do',
  async (today) => {
    // Noon without a zone is read as local time, which keeps the date the same wherever the test
    // runs. nextTick stays real so that awaited work can go on.
    jest.useFakeTimers({ now: new Date(`${today}T12:00:00`), doNotFake: ['nextTick'] });
    // The app from beforeEach was made under the real clock, so a new one is needed whose data
    // starts from the faked day.
    app = createApp();
    await signIn('member@example.com');
    expect(await get(`/users/workouts/?start_date=${today}&end_date=${today}`)).toContainEqual(
      expect.objectContaining({ week_number: 5, completed: false }),
    );
    jest.useRealTimers();
  },
);
