/*
 * Tests the planner's loads and changes with a real store against a local backend, so that the
 * order of requests and the state after them can both be checked. Changes show in the store before
 * the server has answered, and several tests overlap them with loads, delays, refusals or lost
 * answers. Since some work goes on after a dispatch has resolved, tests call settled before they
 * look at the final state.
 */
import { addDays } from 'date-fns/addDays';
import { dayText } from '@/helpers/dates';
import { alert } from '@/platform/alert';
import { playSound } from '@/platform/soundClips';
import { getUserGuide } from '@/programs/api/userGuide';
import { tokenStore } from '@/services/api/tokenStore';
import { saveAuthToken } from '@/services/api/tokens';
import { createStore } from '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import type { UserWorkout } from '@/workout/types';
import { weekIndex } from '../state/weeklyPlanner';
import { removeByDrag } from '../week/removeEntry';
import { addWorkoutToDay } from './addWorkoutToDay';
import {
  deleteUserWorkout,
  hideGuideWorkout,
  moveWeeklyPlannerWorkout,
  recoverGuideWorkout,
} from './changePlanner';
import { getWeeklyPlanner, loadPlannerWeek } from './loadPlannerWeek';
import { type PlannerWeek, plannerWeekOf } from './plannerWeek';

// Jest lifts these mocks above the imports, so the planner code gets them too. The tests count
// their calls to see whether a failure was told or a sound played.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('@/platform/soundClips', () => ({ playSound: jest.fn() }));

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
let app: ReturnType<typeof createStore>['store'];
beforeAll(async () => {
  backend = await startLocalBackend();
});
// The call counts, the backend's data and the store all start afresh, so no week or prepared
// answer reaches the next test. The token is saved before a test sends its first request.
beforeEach(async () => {
  jest.clearAllMocks();
  await backend.reset();
  await saveAuthToken('web-member');
  app = createStore().store;
});
afterAll(() => backend.close());

const today = dayText(Date.now());
/**
 * All three weeks use the same start day, 1, so shifts of 7 and 14 days land in the two weeks that
 * follow.
 */
const thisWeek = plannerWeekOf(null, 1);
const nextWeek = plannerWeekOf(addDays(Date.now(), 7), 1);
const weekAfter = plannerWeekOf(addDays(Date.now(), 14), 1);

const planner = () => app.getState().weeklyPlanner;
/**
 * Undefined while the week has not been loaded, which tests use to tell a missing week from an
 * empty one.
 */
const entries = ({ weekStartDate, weekEndDate }: PlannerWeek = thisWeek) =>
  planner().weeks[weekIndex(weekStartDate, weekEndDate)];
/**
 * Start dates of the weeks requested from the backend, in order. This shows loads that were
 * skipped, which the store alone could not.
 */
const askedWeeks = async () =>
  (await backend.requests())
    .filter(({ method, path }) => method === 'GET' && path === '/users/workouts/')
    .map(({ query }) => query.start_date);
/** When no load runs any more, nor waits. */
const settled = async () => {
  // Waits before the first look, so that a load which is just about to start is noticed as well.
  do await new Promise<void>((resolve) => setTimeout(resolve, 20));
  while (planner().isLoading);
};

describe('a week', () => {
  // None of the three is awaited. The first is running, the second waits, and the third takes the
  // second's place, so the backend sees two requests and the middle week stays unloaded.
  test('asked for while others load comes after them; only the last one counts', async () => {
    app.dispatch(loadPlannerWeek(thisWeek));
    app.dispatch(loadPlannerWeek(nextWeek));
    app.dispatch(loadPlannerWeek(weekAfter));
    await settled();
    expect(await askedWeeks()).toEqual([thisWeek.weekStartDate, weekAfter.weekStartDate]);
    expect(entries(nextWeek)).toBeUndefined();
    expect(entries(weekAfter)).toBeDefined();
  });

  test('is the current one only if it holds today', async () => {
    await app.dispatch(loadPlannerWeek(thisWeek));
    const forToday = planner().workoutsForToday;
    // Without this check, the comparison below would also pass if today's workouts had never been
    // filled in.
    expect(forToday?.length).toBeGreaterThan(0);
    await app.dispatch(loadPlannerWeek(nextWeek));
    expect(planner().workoutsForToday).toEqual(forToday);
  });

  test.each([
    ['fails', { status: 500 }],
    ['is a page instead of a list', { status: 200, body: '<html>' }],
  ])('whose answer %s leaves the way free for the next', async (_how, answer) => {
    // The prepared answer serves one request, so the second load gets the usual list. The page
    // with status 200 shows that a good status is not enough: the body has to be a list.
    await backend.answer({ path: '/users/workouts/' }, answer);
    await app.dispatch(loadPlannerWeek(thisWeek));
    expect(entries()).toBeUndefined();
    expect(planner().failedWeek).toBe(weekIndex(thisWeek.weekStartDate, thisWeek.weekEndDate));
    await app.dispatch(loadPlannerWeek(thisWeek));
    expect(entries()).toBeDefined();
    expect(planner().failedWeek).toBeNull();
  });

  test('without an end is refused', async () => {
    await expect(app.dispatch(getWeeklyPlanner(today, ''))).rejects.toThrow('INVALID_DATES');
    // A flag left on here would make settled wait for ever.
    expect(planner().isLoading).toBe(false);
  });

  test.each([
    ['the first', true, 'Week 1'],
    ['only the second', false, undefined],
  ])(
    'opens a part of her competition when %s workout of it has begun',
    async (_which, isFirst, open) => {
      // Both entries lie on today and the second has begun in either case, so the outcome hangs on
      // the first alone: its group name if it has begun, otherwise undefined.
      const ofCompetition = (id: number, name: string, competition_challenge_started: boolean) => ({
        id,
        date: today,
        is_competition_challenge_workout: true,
        workout: {
          id,
          competition_challenge_started,
          competition_challenge_workout_group: { name },
        },
      });
      const body = [ofCompetition(1, 'Week 1', isFirst), ofCompetition(2, 'Week 2', true)];
      await backend.answer({ path: '/users/workouts/' }, { body });
      await app.dispatch(loadPlannerWeek(thisWeek));
      expect(planner().unlockedChallengeWeek).toBe(open);
    },
  );
});

describe('a change', () => {
  let own: UserWorkout;
  let ofProgram: UserWorkout;
  const find = ({ id }: UserWorkout) => entries()?.find((entry) => entry.id === id);
  // Runs after the outer beforeEach, so the store is new. The casts rely on the backend's data: a
  // workout of her own today, and an uncompleted one of her program somewhere in this week.
  beforeEach(async () => {
    await app.dispatch(loadPlannerWeek(thisWeek));
    const ofToday = entries()?.filter(({ date }) => date === today) ?? [];
    own = ofToday.find(
      (entry) => !entry.is_guide_workout && !entry.is_guide_challenge_workout,
    ) as UserWorkout;
    ofProgram = entries()?.find(
      (entry) => entry.is_guide_workout && !entry.completed,
    ) as UserWorkout;
  });

  test('moves a workout to the top of another day, there and on the server', async () => {
    // Takes the other end of the week if today is its first day, so the move really changes the
    // date.
    const date = today === thisWeek.weekStartDate ? thisWeek.weekEndDate : thisWeek.weekStartDate;
    await app.dispatch(moveWeeklyPlannerWorkout({ ...thisWeek, id: own.id, date }));
    const sent = (await backend.requests()).find(({ method }) => method === 'PATCH');
    expect(sent?.body).toEqual({ date, order: 0 });
    // Looked at before the week is loaded again, so this is the change made in the store itself.
    expect(find(own)).toMatchObject({ date, order: 0 });

    await app.dispatch(loadPlannerWeek(thisWeek));
    const day = entries()?.filter((entry) => entry.date === date);
    // The server has to renumber the day without gaps: three entries must have the orders 0, 1 and
    // 2, with the moved one first.
    expect(day?.map(({ order }) => order)).toEqual(day?.map((_, place) => place));
    expect(day?.[0]?.id).toBe(own.id);
  });

  test.each([
    ['before', { delayMs: 100 }, {}],
    ['after', {}, { delayMs: 200 }],
  ])(
    'outlives the former week, which a load brings that began %s it',
    async (when, ofLoad, ofChange) => {
      const date = today === thisWeek.weekStartDate ? thisWeek.weekEndDate : thisWeek.weekStartDate;
      // Holds the week as it was before the move, so the load brings back the old date on purpose.
      const former = { body: entries(), ...ofLoad };
      await backend.answer({ method: 'GET', path: '/users/workouts/' }, former);
      await backend.answer({ method: 'PATCH' }, ofChange);
      const steps = [
        () => app.dispatch(loadPlannerWeek(thisWeek)),
        () => app.dispatch(moveWeeklyPlannerWorkout({ ...thisWeek, id: own.id, date })),
      ];
      // In the first case the load starts first and its old answer arrives 100 ms late, after the
      // move. In the second the move starts first and takes 200 ms, while the old answer comes in
      // between.
      if (when === 'after') steps.reverse();
      const running = steps.map((step) => step());
      const days = new Set<unknown>();
      // Collects the date at each store update from here on. A brief return to the old day would
      // add a second date, which a look at the end would miss.
      app.subscribe(() => days.add(find(own)?.date));
      await Promise.all(running);
      await settled();
      expect([...days]).toEqual([date]);
    },
  );

  test('that she takes back counts, although the first request is late', async () => {
    const { date = '' } = own;
    const other = date === thisWeek.weekEndDate ? thisWeek.weekStartDate : thisWeek.weekEndDate;
    // Only the first request is slow. If the second did not wait for it, the late one would reach
    // its end last and leave the wrong day on the server, which the load at the end would reveal.
    await backend.answer({ method: 'PATCH' }, { delayMs: 200 });
    await Promise.all(
      [other, date].map((day) =>
        app.dispatch(moveWeeklyPlannerWorkout({ ...thisWeek, id: own.id, date: day })),
      ),
    );
    expect(find(own)).toMatchObject({ date });
    await settled();
    await app.dispatch(loadPlannerWeek(thisWeek));
    expect(find(own)).toMatchObject({ date });
  });

  test('that still waits when she leaves is not sent for the next member', async () => {
    await backend.answer({ method: 'PATCH' }, { delayMs: 100 });
    const changes = [thisWeek.weekStartDate, thisWeek.weekEndDate].map((date) =>
      app.dispatch(moveWeeklyPlannerWorkout({ ...thisWeek, id: own.id, date })),
    );
    // The first one is on its way by then.
    await new Promise<void>((resolve) => setTimeout(resolve, 50));
    // After 50 of the 100 ms, the second change still waits behind the first. Ending the session
    // must drop it, yet both promises have to settle, or the next line would hang.
    await tokenStore.endSession([]);
    await Promise.all(changes);
    const sent = (await backend.requests()).filter(({ method }) => method === 'PATCH');
    expect(sent).toHaveLength(1);
  });

  test('without a connection is taken back too', async () => {
    // Nine connections are dropped, so a few further attempts would fail as well.
    await backend.answer({ path: '/users/workouts/*' }, { drop: true, times: 9 });
    await app.dispatch(deleteUserWorkout({ ...thisWeek, id: own.id }));
    await settled();
    expect(find(own)).toEqual(own);
  });

  test('is not taken back when only the answer is lost', async () => {
    // Here the server does delete the workout and just the reply goes missing. Putting the entry
    // back would show something that no longer exists.
    backend.loseAnswer(`/users/workouts/${own.id}/`);
    await app.dispatch(deleteUserWorkout({ ...thisWeek, id: own.id }));
    await settled();
    expect(find(own)).toBeUndefined();
    expect(alert).not.toHaveBeenCalled();
  });

  test('hides a workout of her program, and brings it back', async () => {
    await app.dispatch(hideGuideWorkout({ ...thisWeek, id: ofProgram.id }));
    expect(find(ofProgram)).toMatchObject({ hide_workout: true });
    // Bringing a workout back also sets its day, and the outcome is returned as a result with the
    // error first.
    const [error] = await app.dispatch(recoverGuideWorkout(ofProgram, today));
    expect(error).toBeNull();
    expect(find(ofProgram)).toMatchObject({ hide_workout: false, date: today });

    await backend.answer({ method: 'PATCH' }, { status: 500 });
    const [refusal] = await app.dispatch(recoverGuideWorkout(ofProgram, thisWeek.weekEndDate));
    expect(refusal?.status).toBe(500);
    expect(find(ofProgram)).toMatchObject({ date: today });
    // Here the refusal is handed to the caller and no message appears, unlike a refused move,
    // hiding or deletion.
    expect(alert).not.toHaveBeenCalled();
  });

  // The changes are functions because the table is built before beforeEach has run, when app and
  // own are not yet set.
  test.each([
    [
      'move',
      () =>
        app.dispatch(
          moveWeeklyPlannerWorkout({ ...thisWeek, id: own.id, date: thisWeek.weekEndDate }),
        ),
    ],
    ['hide', () => app.dispatch(hideGuideWorkout({ ...thisWeek, id: own.id }))],
    ['deletion', () => app.dispatch(deleteUserWorkout({ ...thisWeek, id: own.id }))],
  ])('that is refused is said and taken back: %s', async (_what, change) => {
    // Moving and hiding send PATCH and deletion sends DELETE, so both are refused and one loop
    // serves all three cases.
    for (const method of ['PATCH', 'DELETE']) await backend.answer({ method }, { status: 500 });
    await change();
    await settled();
    expect(alert).toHaveBeenCalledTimes(1);
    expect(find(own)).toEqual(own);
  });

  test.each([
    ['its own', thisWeek],
    ['another one', nextWeek],
  ])('is followed by one load of the week that she sees: %s', async (_which, shown) => {
    await app.dispatch(loadPlannerWeek(shown));
    // The loads made so far are cut off below, so what remains is what the refused removal set
    // off: one load, of the week on show even if the change belonged to another.
    const before = (await askedWeeks()).length;
    await backend.answer({ method: 'DELETE' }, { status: 500 });
    await app.dispatch(removeByDrag(own, thisWeek));
    await settled();
    expect((await askedWeeks()).slice(before)).toEqual([shown.weekStartDate]);
  });

  test('that is refused leaves the days of her program as they were', async () => {
    const program = await app.dispatch(getUserGuide());
    await backend.answer({ method: 'PATCH' }, { status: 500 });
    const { weekStartDate: first, weekEndDate: last } = thisWeek;
    const date = ofProgram.date === first ? last : first;
    const move = app.dispatch(moveWeeklyPlannerWorkout({ ...thisWeek, id: ofProgram.id, date }));
    // Checked before the move is awaited: the program changes at once, so the comparison after the
    // refusal proves that it was put back.
    expect(app.getState().userGuide.userGuide).not.toEqual(program);
    await move;
    expect(app.getState().userGuide.userGuide).toEqual(program);
    await settled();
  });

  test('adds a workout to a day, with a sound; a refusal is said', async () => {
    const workout = { id: 2001, name: 'Full Body' };
    await app.dispatch(addWorkoutToDay(today, workout));
    await settled();
    const sent = (await backend.requests()).find(({ method }) => method === 'POST');
    expect(sent?.body).toEqual([{ date: today, workout: 2001 }]);
    // The last entry of the day, since a new workout goes behind the others.
    expect(
      entries()
        ?.filter(({ date }) => date === today)
        .at(-1)?.workout.id,
    ).toBe(2001);
    expect(playSound).toHaveBeenCalledTimes(1);

    await backend.answer({ method: 'POST' }, { status: 500 });
    await app.dispatch(addWorkoutToDay(today, { ...workout, id: 2002 }));
    // Still one, counted from the start of the test: the refused workout made no sound.
    expect(playSound).toHaveBeenCalledTimes(1);
    expect(alert).toHaveBeenCalledTimes(1);
    // Lets the load that follows the refusal finish, so that it does not run on into what comes
    // next.
    await settled();
  });
});
