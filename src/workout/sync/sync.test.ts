import { logoutUser } from '@/shell/session/logoutUser';
import { onAppConnectivityChange } from '@/store/general';
import { storeSession } from '@/store/offlineData/savedSessions';
import { addWorkoutToFavourite } from '../api/favourites';
import { createWeightTrackerSession } from '../api/weightTracker';
import { updateCircuitExLog } from '../state/circuitInProgress';
import { onCircuitCompleted } from '../state/onCircuitCompleted';
import { aSlot } from '../testing/aSlot';
import { circuitWorkoutComplete } from './circuits';
import { remoteSyncWorkoutDataForExercise, saveOfflineSetsAndNotes } from './exerciseLog';
import { atTheGym, squats } from './stories/atTheGym';
import { MEMBER, OTHER } from './stories/tellStory';

let gym: Awaited<ReturnType<typeof atTheGym>>;

beforeEach(async () => {
  gym = await atTheGym();
});
afterEach(() => gym.phone.end());

const minutesPass = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);

test('two workouts with the same exercise, done offline, reach the server each with its own sets', async () => {
  gym.phone.setConnection(false);
  gym.phone.store.dispatch(saveOfflineSetsAndNotes(squats(2001, '10 x 8')));
  minutesPass(1);
  gym.phone.store.dispatch(saveOfflineSetsAndNotes(squats(2001, '10 x 8', 'Easy')));
  gym.finish(2001, true);
  minutesPass(60);
  gym.phone.store.dispatch(saveOfflineSetsAndNotes(squats(2002, '20 x 5')));
  gym.finish(2002, true);

  await gym.phone.restart();
  gym.phone.setConnection(true);
  await gym.server.settle();
  expect(await gym.squatsOnServer()).toEqual([
    'workout::2001 10 KG x 8 Easy',
    'workout::2002 20 KG x 5',
  ]);
  expect(gym.phone.store.getState().offlineData).toMatchObject({
    savedNotesAndSetsOffline: [],
    savedSessions: {},
  });
});

test('logging out sends first what was trained without a connection', async () => {
  gym.phone.setConnection(false);
  gym.phone.store.dispatch(saveOfflineSetsAndNotes(squats(2001, '10 x 8')));
  gym.server.isReachable = true;
  gym.phone.store.dispatch(onAppConnectivityChange(true));

  await logoutUser(true);
  expect(await gym.squatsOnServer()).toEqual(['workout::2001 10 KG x 8']);
  expect(gym.phone.store.getState().offlineData.savedNotesAndSetsOffline).toEqual([]);
});

test('logging out waits for the answer to what she has just changed', async () => {
  gym.server.fateOf = ({ path }) => (path.includes('/favourite/') ? 'slow' : 'answered');
  const heart = gym.phone.store.dispatch(addWorkoutToFavourite({ workout: { id: 2001 } }));
  await gym.server.settle();
  const leaving = logoutUser(true);
  await gym.server.settle();
  gym.server.deliver();
  expect((await heart)[0]).toBeNull();
  await leaving;
});

test('completions carry the day on which they were made, and only a failed one is sent again', async () => {
  const [planned] = await gym.server.plan(MEMBER.token, [2001]);
  gym.phone.setConnection(false);
  gym.finish(2001, true, planned?.id);
  gym.finish(2002, true);
  minutesPass(24 * 60);
  gym.server.fateOf = ({ path }) => (path.includes('complete_workout') ? 'refused' : 'answered');
  gym.phone.setConnection(true);
  await gym.server.settle();
  expect(gym.asked(`/users/workouts/${planned?.id}/`)).toEqual([
    expect.stringMatching(/^PATCH .*"date":"2025-03-03"/),
  ]);

  gym.server.fateOf = () => 'answered';
  await gym.phone.restart();
  await gym.server.settle();
  const [again, ...others] = gym.server.requests.filter(({ method }) => method !== 'GET');
  expect(again?.path).toContain('/workouts/2002/complete_workout/');
  expect(others.map(({ path }) => path)).toEqual(['/fitness/graphql']);
});

/** Does a circuit of some exercises without a connection. */
function doCircuit(...exercises: number[]) {
  const slots = exercises.map((id) => aSlot({ id, exercise: { id }, sets: [{ reps: 8 }] }));
  const circuit = { group: 'Circuit 1', exerciseGroup: 'WORKOUT', groupingType: 'CIRCUIT' };
  const { dispatch } = gym.phone.store;
  for (const slot of slots) dispatch(updateCircuitExLog(slot.exercise, slot, 1));
  const group = { ...circuit, exercises: slots, repetitions: [slots] as [typeof slots] };
  dispatch(onCircuitCompleted([group], () => {}, 2101, 60));
  dispatch(circuitWorkoutComplete(true));
}

test('what the server has of a circuit is not sent again, though it refuses to tell', async () => {
  gym.phone.setConnection(false);
  doCircuit(106, 107);
  gym.server.fateOf = ({ path }) => (/user_exercise_data|107/.test(path) ? 'refused' : 'answered');
  gym.phone.setConnection(true);
  await gym.server.settle();
  gym.phone.sync();
  await gym.server.settle();
  expect(gym.asked('/106/user-data/')).toHaveLength(1);
});

test.each(['complete_workout', 'user-data', 'setExerciseData'])(
  'when the answer to %s is lost, the next try doubles nothing',
  async (lost) => {
    gym.phone.setConnection(false);
    gym.phone.store.dispatch(saveOfflineSetsAndNotes(squats(2101, '10 x 8')));
    doCircuit(106);
    gym.finish(2101, true);

    gym.server.fateOf = ({ path, body }) =>
      (path + body).includes(lost) ? 'answer lost' : 'answered';
    gym.phone.setConnection(true);
    await gym.server.settle();
    gym.server.fateOf = () => 'answered';
    await gym.phone.restart();
    gym.phone.sync();
    await gym.server.settle();
    expect(await gym.squatsOnServer()).toEqual(['workout::2101 10 KG x 8']);
    const { planner, uploadedSets } = await gym.server.training(MEMBER.email);
    expect(planner).toMatchObject([{ workoutId: 2101, completed: true }]);
    expect(uploadedSets).toMatchObject([{ exercise: 106, workout: 2101 }]);
  },
);

test('a planned workout counts although its entry was deleted in the meantime', async () => {
  expect(await gym.finish(2001, false, 99)).toMatchObject({ id: 2001 });
  const { planner } = await gym.server.training(MEMBER.email);
  expect(planner).toMatchObject([{ workoutId: 2001, completed: true }]);
  expect(gym.phone.store.getState().offlineData.savedSessions).toEqual({});
});

test('a workout from the catalogue leaves the copy alone that is saved for the planner', async () => {
  const [planned] = await gym.server.plan(MEMBER.token, [2001]);
  const data = { id: 2001, userWorkout: { id: planned?.id ?? 0 } };
  gym.phone.store.dispatch(storeSession({ day_id: 2001, data }));
  await gym.finish(2001, false);
  const { planner } = await gym.server.training(MEMBER.email);
  expect(planner).toMatchObject([{ id: planned?.id, completed: false }, { completed: true }]);
  expect(gym.phone.store.getState().offlineData.savedSessions).toEqual({ 2001: data });
});

test('a connection in the middle of an offline workout does not tear it apart', async () => {
  gym.phone.setConnection(false);
  gym.phone.store.dispatch(saveOfflineSetsAndNotes(squats(2001, '10 x 8')));
  gym.phone.setConnection(true);
  await gym.server.settle();
  minutesPass(5);
  gym.phone.store.dispatch(saveOfflineSetsAndNotes(squats(2001, '12,5 x 8')));
  gym.finish(2001, true);
  gym.phone.sync();
  await gym.server.settle();
  expect(await gym.squatsOnServer()).toEqual(['workout::2001 12.5 KG x 8']);
});

test('last week’s weights count again, although the phone has them marked as saved', async () => {
  gym.phone.setConnection(false);
  for (const savedToDB of [false, true]) {
    const record = squats(2001, '10 x 8');
    const sets = record.sets.map((set) => ({ ...set, savedToDB }));
    gym.phone.store.dispatch(saveOfflineSetsAndNotes({ ...record, sets }));
    gym.finish(2001, true);
    minutesPass(7 * 24 * 60);
  }
  gym.phone.setConnection(true);
  await gym.server.settle();
  expect(await gym.squatsOnServer()).toEqual([
    'workout::2001 10 KG x 8',
    'workout::2001 10 KG x 8',
  ]);
});

test('sets that are logged during an upload follow it, and older ones never replace them', async () => {
  const sessionId = await createWeightTrackerSession({ workoutId: 2001, workoutName: 'Legs' });
  const log = async (set: string) => {
    const record = { ...squats(2001, set), sessionId: sessionId ?? '' };
    return new Promise((resolve) => {
      gym.phone.store.dispatch(remoteSyncWorkoutDataForExercise(record, resolve));
    });
  };
  gym.server.fateOf = () => 'refused';
  expect(await log('10 x 8')).toBeUndefined();

  gym.server.fateOf = () => 'slow';
  minutesPass(1);
  const slow = log('15 x 8');
  await gym.server.settle();
  gym.server.fateOf = () => 'answered';
  minutesPass(1);
  const latest = log('20 x 8');
  gym.server.deliver();
  await slow;
  expect(await latest).toMatchObject({ sets: [{ weight: 20, personalBest: true }] });
  gym.phone.sync();
  await gym.server.settle();
  expect(await gym.squatsOnServer()).toEqual(['workout::2001 20 KG x 8']);
});

test('who signs in on the phone of another member gets nothing of hers', async () => {
  const [planned] = await gym.server.plan(MEMBER.token, [2001]);
  gym.phone.setConnection(false);
  gym.finish(2001, true, planned?.id);
  minutesPass(60);
  gym.finish(2002, true);
  // The first completion has arrived. Her new profile is on its way, and the upload goes on.
  const hasArrived = () => gym.server.requests.some(({ method }) => method === 'PATCH');
  gym.server.fateOf = ({ path }) =>
    hasArrived() && /rest-auth|workout_id=/.test(path) ? 'slow' : 'answered';
  gym.phone.setConnection(true);
  await gym.server.settle();

  const before = await gym.server.training(OTHER.email);
  await gym.phone.signIn(OTHER);
  gym.server.deliver();
  await gym.server.settle();
  expect(await gym.server.training(OTHER.email)).toEqual(before);
  expect(gym.phone.store.getState().offlineData.profileData.id).toBe(OTHER.id);
});
