import { loadPlannerWeek } from '@/planner/api/loadPlannerWeek';
import { Analytics } from '@/services/analytics/Analytics';
import { savedCopyOf, storeSession, unsentCompletions } from '@/store/offlineData/savedSessions';
import { restartUserWorkout } from '../api/plannedWorkouts';
import { completeWorkoutOnQuit } from './completions';
import { startWorkoutSession } from './sessions';
import { atTheGym } from './stories/atTheGym';
import { pass } from './stories/clock';
import { MEMBER, OTHER } from './stories/tellStory';

let gym: Awaited<ReturnType<typeof atTheGym>>;

beforeEach(async () => {
  gym = await atTheGym();
});
afterEach(() => gym.phone.end());

/** The workouts that are done on the server. */
const done = async (email = MEMBER.email) =>
  (await gym.server.training(email)).planner
    .filter(({ completed }) => completed)
    .map(({ workoutId }) => workoutId);
const waiting = () =>
  unsentCompletions(gym.phone.store.getState().offlineData.savedSessions).map(({ id }) => id);

test('an entry that the server refuses for good holds up no other, and its workout counts without it', async () => {
  const [left, planned] = await gym.server.plan(MEMBER.token, [2001, 2001]);
  const refuse = (...places: string[]) => {
    gym.server.fateOf = ({ path }) =>
      places.some((place) => path.includes(place)) ? 'refused' : 'answered';
  };
  refuse(`/${left?.id}/`, 'complete_workout');
  expect(await gym.finish(2001, false, left?.id)).toBeUndefined();
  expect(await gym.finish(2001, false, planned?.id)).toMatchObject({ is_last_workout: false });
  expect(waiting()).toEqual([2001]);

  refuse(`/${left?.id}/`);
  gym.phone.sync();
  await gym.server.settle();
  expect(await done()).toEqual([2001, 2001]);
  expect(waiting()).toEqual([]);
});

test.each([
  ['a planned workout', '/users/workouts/70', true],
  ['another workout', 'complete_workout', false],
  ['its planner', 'workout_id=', false],
])('a page in place of the answer for %s accepts nothing', async (_what, address, isPlanned) => {
  const [planned] = await gym.server.plan(MEMBER.token, [2001]);
  gym.server.fateOf = ({ path }) => (path.includes(address) ? 'page' : 'answered');
  expect(await gym.finish(2001, false, isPlanned ? planned?.id : undefined)).toBeUndefined();
  expect(waiting()).toEqual([2001]);

  gym.server.fateOf = () => 'answered';
  await pass(61_000);
  await gym.server.settle();
  expect(await done()).toEqual([2001]);
  expect(waiting()).toEqual([]);
});

test('a server that says no more than it has to keeps no workout waiting', async () => {
  const [planned] = await gym.server.plan(MEMBER.token, [2001]);
  await gym.server.tellNext(`/users/workouts/${planned?.id}/`, {});
  await gym.finish(2001, false, planned?.id);
  // Its planner has no entry of the other one.
  await gym.server.tellNext('/users/workouts/', null);
  await gym.finish(2002, false);
  expect(waiting()).toEqual([]);
  expect(gym.asked('start_date=&')).toEqual([]);
});

test('a saved workout that she does on two days stands on both', async () => {
  const [planned] = await gym.server.plan(MEMBER.token, [2001]);
  const { dispatch, getState } = gym.phone.store;
  const doSavedWorkout = () => {
    const copy = savedCopyOf(getState().offlineData.savedSessions, 2001);
    return gym.finish(2001, true, copy?.userWorkout?.id);
  };
  dispatch(storeSession({ day_id: 2001, data: { id: 2001, userWorkout: planned } }));
  await doSavedWorkout();
  await gym.server.settle();
  await pass(24 * 3_600_000);

  gym.phone.setConnection(false);
  await doSavedWorkout();
  gym.phone.setConnection(true);
  await gym.server.settle();
  const onServer = (await gym.server.training(MEMBER.email)).planner;
  expect(onServer).toMatchObject([
    { date: '2025-03-03', completed: true },
    { date: '2025-03-04', completed: true },
  ]);

  await dispatch(loadPlannerWeek({ weekStartDate: '2025-03-03', weekEndDate: '2025-03-09' }));
  const [week] = Object.values(getState().weeklyPlanner.weeks);
  expect(week?.map(({ date, completed }) => [date, completed])).toEqual([
    ['2025-03-03', true],
    ['2025-03-04', true],
  ]);
});

test('a workout is reported although the server refuses to tell her planner', async () => {
  gym.server.fateOf = ({ path }) => (path.includes('workout_id=') ? 'refused' : 'answered');
  expect(await gym.finish(2001, false)).toBeDefined();
  expect(await done()).toEqual([2001]);
});

test('a workout whose report has arrived unheard counts once, though the server then refuses to tell her planner', async () => {
  gym.server.fateOf = ({ path }) =>
    path.includes('complete_workout') ? 'answer lost' : 'answered';
  await gym.finish(2001, false);
  gym.server.fateOf = ({ path }) => (path.includes('workout_id=') ? 'refused' : 'answered');
  await pass(61_000);
  await gym.server.settle();
  expect(waiting()).toEqual([2001]);

  gym.server.fateOf = () => 'answered';
  await pass(121_000);
  await gym.server.settle();
  expect(await done()).toEqual([2001]);
  expect(waiting()).toEqual([]);
});

test('she waits for no slow server, and a late answer still leads to her next program', async () => {
  const [planned] = await gym.server.plan(MEMBER.token, [2001]);
  const id = planned?.id;
  await gym.server.tellNext(`/users/workouts/${id}/`, { id, is_last_workout: true });
  await gym.server.tellNext('/users/guide/next-guide/', { next_guide: 'Strong' });
  gym.server.fateOf = ({ method }) => (method === 'PATCH' ? 'slow' : 'answered');
  const finished = gym.finish(2001, false, id);
  await gym.server.settle();
  await pass(10_000);
  expect(await finished).toBeUndefined();

  gym.server.deliver();
  await gym.server.settle();
  const { nextGuideData } = gym.phone.store.getState().userGuide;
  expect(nextGuideData).toEqual({ is_last_workout: true, next_guide: 'Strong' });
});

test('a planned workout that she starts anew while its completion waits is not done', async () => {
  const [planned] = await gym.server.plan(MEMBER.token, [2001]);
  gym.server.fateOf = ({ body }) => (body.includes('true') ? 'unavailable' : 'answered');
  await gym.finish(2001, false, planned?.id);
  await gym.phone.store.dispatch(restartUserWorkout(planned?.id ?? 0));
  gym.server.fateOf = () => 'answered';
  await pass(61_000);
  await gym.server.settle();
  expect(await done()).toEqual([]);
});

test('what she finished right before a crash is there afterwards', async () => {
  gym.phone.setConnection(false);
  gym.finish(2001, true);
  await gym.server.settle();
  await gym.phone.crash();
  await gym.phone.start();
  expect(waiting()).toEqual([2001]);
});

test('what could not be sent before she signed out goes out when she is back', async () => {
  gym.server.fateOf = ({ path }) => (path.includes('/workouts/') ? 'unavailable' : 'answered');
  await gym.finish(2001, false);
  await gym.phone.signOut();
  expect(gym.phone.store.getState().offlineData.profileData).toEqual({});
  gym.server.fateOf = () => 'answered';
  await gym.phone.signIn(MEMBER);
  await gym.server.settle();
  expect(await done()).toEqual([2001]);
});

test('a late answer of the member before leaves the next one’s workout open', async () => {
  gym.server.fateOf = ({ path }) => (path.includes('complete_workout') ? 'slow' : 'answered');
  gym.finish(2001, false);
  await gym.server.settle();
  await gym.phone.signIn(OTHER);
  gym.phone.store.dispatch(startWorkoutSession({ workoutId: 2002, workoutName: 'Hers' }));
  gym.server.deliver();
  await gym.server.settle();
  const { sessions } = await gym.server.training(OTHER.email);
  expect(sessions.filter(({ isOpen }) => isOpen)).toMatchObject([{ workoutName: 'Hers' }]);
});

test('what goes wrong after a workout that she has quit is reported', async () => {
  const trackError = jest.spyOn(Analytics, 'trackError').mockReturnValue();
  const exception = new Error('No sound');
  const onCompleted = () => {
    throw exception;
  };
  await gym.phone.store.dispatch(completeWorkoutOnQuit({ workoutId: 2001 }, false, onCompleted));
  expect(trackError).toHaveBeenCalledWith('COMPLETE_WORKOUT_ON_QUIT_ERROR', { exception });
});
