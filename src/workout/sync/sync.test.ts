import { logoutUser } from '@/shell/session/logoutUser';
import { onAppConnectivityChange } from '@/store/general';
import { storeSession } from '@/store/offlineData/savedSessions';
import { createWeightTrackerSession } from '../api/weightTracker';
import { updateCircuitExLog } from '../state/circuitInProgress';
import { onCircuitCompleted } from '../state/onCircuitCompleted';
import { aSlot } from '../testing/aSlot';
import { circuitWorkoutComplete } from './circuits';
import { finishWorkout } from './completions';
import { remoteSyncWorkoutDataForExercise, saveOfflineSetsAndNotes } from './exerciseLog';
import { fakeDate } from './stories/fakeDate';
import { Phone } from './stories/Phone';
import { Server } from './stories/Server';
import { MEMBER, OTHER } from './stories/tellStory';

let server: Server;
let phone: Phone;

beforeEach(async () => {
  fakeDate('2025-03-03T18:00Z');
  server = new Server();
  phone = new Phone(server);
  await phone.start();
  await phone.signIn(MEMBER);
});
afterEach(() => phone.end());

/** What the weight tracker saves of a goblet squat: a weight and reps, as "10 x 8", and a note. */
function squats(workoutId: number, set: string, note = '') {
  const [weight, reps] = set.split(' x ');
  return {
    workoutId,
    exerciseId: 102,
    exerciseName: 'Goblet squat',
    exerciseGroup: 'WORKOUT',
    exerciseType: null,
    workoutExerciseId: 1,
    sets: [{ weight, reps: Number(reps) }],
    notes: note ? [{ content: note }] : [],
    setsMeta: { created_at: Date.now() },
  };
}

const minutesPass = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);

const finish = (workoutId: number, isOffline: boolean, userWorkoutId?: number) => {
  const endDate = new Date().toISOString();
  return phone.store.dispatch(finishWorkout({ workoutId, userWorkoutId, endDate }, isOffline));
};

/** What the server has of the squats: by session, the workout with its sets and note. */
async function squatsOnServer(email = MEMBER.email) {
  const { sessions } = await server.training(email);
  return sessions.flatMap(({ workoutId, exercises }) =>
    exercises
      .filter(({ exerciseId }) => exerciseId === 'exercise::102')
      .map(({ sets, notes }) =>
        [workoutId, ...sets.map(({ weight, reps }) => `${weight} x ${reps}`), notes].join(' '),
      ),
  );
}

/** The requests for an address since the last call, by method. */
const asked = (address: string) =>
  server.requests
    .splice(0)
    .filter(({ path }) => path.includes(address))
    .map(({ method, body }) => `${method} ${body}`);

test('two workouts with the same exercise, done offline, reach the server each with its own sets', async () => {
  phone.setConnection(false);
  phone.store.dispatch(saveOfflineSetsAndNotes(squats(2001, '10 x 8')));
  minutesPass(1);
  phone.store.dispatch(saveOfflineSetsAndNotes(squats(2001, '10 x 8', 'Easy')));
  finish(2001, true);
  minutesPass(60);
  phone.store.dispatch(saveOfflineSetsAndNotes(squats(2002, '20 x 5')));
  finish(2002, true);

  await phone.restart();
  phone.setConnection(true);
  await server.settle();
  expect(await squatsOnServer()).toEqual(['workout::2001 10 x 8 Easy', 'workout::2002 20 x 5 ']);
  expect(phone.store.getState().offlineData).toMatchObject({
    savedNotesAndSetsOffline: [],
    savedSessions: {},
  });
});

test('logging out sends first what was trained without a connection', async () => {
  phone.setConnection(false);
  phone.store.dispatch(saveOfflineSetsAndNotes(squats(2001, '10 x 8')));
  server.isReachable = true;
  phone.store.dispatch(onAppConnectivityChange(true));

  await logoutUser(true);
  expect(await squatsOnServer()).toEqual(['workout::2001 10 x 8 ']);
  expect(phone.store.getState().offlineData.savedNotesAndSetsOffline).toEqual([]);
});

test('completions carry the day on which they were made, and only a failed one is sent again', async () => {
  const [planned] = await server.plan(MEMBER.token, [2001]);
  phone.setConnection(false);
  finish(2001, true, planned?.id);
  finish(2002, true);
  minutesPass(24 * 60);
  server.fateOf = ({ path }) => (path.includes('complete_workout') ? 'refused' : 'answered');
  phone.setConnection(true);
  await server.settle();
  expect(asked(`/users/workouts/${planned?.id}/`)).toEqual([
    expect.stringMatching(/^PATCH .*"date":"2025-03-03"/),
  ]);

  server.fateOf = () => 'answered';
  await phone.restart();
  await server.settle();
  const [again, ...others] = server.requests.filter(({ method }) => method !== 'GET');
  expect(again?.path).toContain('/workouts/2002/complete_workout/');
  expect(others.map(({ path }) => path)).toEqual(['/fitness/graphql']);
});

test.each(['complete_workout', 'user-data', 'setExerciseData'])(
  'when the answer to %s is lost, the next try doubles nothing',
  async (lost) => {
    const slot = aSlot({ exercise: { id: 106 }, sets: [{ reps: 8 }] });
    const circuit = { group: 'Circuit 1', exerciseGroup: 'WORKOUT', groupingType: 'CIRCUIT' };
    const { dispatch } = phone.store;
    phone.setConnection(false);
    dispatch(saveOfflineSetsAndNotes(squats(2101, '10 x 8')));
    dispatch(updateCircuitExLog(slot.exercise, slot, 1));
    dispatch(
      onCircuitCompleted(
        [{ ...circuit, exercises: [slot], repetitions: [[slot]] }],
        () => {},
        2101,
        60,
      ),
    );
    dispatch(circuitWorkoutComplete(true));
    finish(2101, true);

    server.fateOf = ({ path, body }) => ((path + body).includes(lost) ? 'answer lost' : 'answered');
    phone.setConnection(true);
    await server.settle();
    server.fateOf = () => 'answered';
    await phone.restart();
    phone.sync();
    await server.settle();
    expect(await squatsOnServer()).toEqual(['workout::2101 10 x 8 ']);
    const { planner, uploadedSets } = await server.training(MEMBER.email);
    expect(planner).toMatchObject([{ workoutId: 2101, completed: true }]);
    expect(uploadedSets).toMatchObject([{ exercise: 106, workout: 2101 }]);
  },
);

test('a planned workout counts although its entry was deleted in the meantime', async () => {
  expect(await finish(2001, false, 99)).toMatchObject({ id: 2001 });
  const { planner } = await server.training(MEMBER.email);
  expect(planner).toMatchObject([{ workoutId: 2001, completed: true }]);
  expect(phone.store.getState().offlineData.savedSessions).toEqual({});
});

test('a workout from the catalogue leaves the copy alone that is saved for the planner', async () => {
  const [planned] = await server.plan(MEMBER.token, [2001]);
  const data = { id: 2001, userWorkout: { id: planned?.id ?? 0 } };
  phone.store.dispatch(storeSession({ day_id: 2001, data }));
  await finish(2001, false);
  const { planner } = await server.training(MEMBER.email);
  expect(planner).toMatchObject([{ id: planned?.id, completed: false }, { completed: true }]);
  expect(phone.store.getState().offlineData.savedSessions).toEqual({ 2001: data });
});

test('a connection in the middle of an offline workout does not tear it apart', async () => {
  phone.setConnection(false);
  phone.store.dispatch(saveOfflineSetsAndNotes(squats(2001, '10 x 8')));
  phone.setConnection(true);
  await server.settle();
  minutesPass(5);
  phone.store.dispatch(saveOfflineSetsAndNotes(squats(2001, '12,5 x 8')));
  finish(2001, true);
  phone.sync();
  await server.settle();
  expect(await squatsOnServer()).toEqual(['workout::2001 12.5 x 8 ']);
});

test('last week’s weights count again, although the phone has them marked as saved', async () => {
  phone.setConnection(false);
  for (const savedToDB of [false, true]) {
    const record = squats(2001, '10 x 8');
    const sets = record.sets.map((set) => ({ ...set, savedToDB }));
    phone.store.dispatch(saveOfflineSetsAndNotes({ ...record, sets }));
    finish(2001, true);
    minutesPass(7 * 24 * 60);
  }
  phone.setConnection(true);
  await server.settle();
  expect(await squatsOnServer()).toEqual(['workout::2001 10 x 8 ', 'workout::2001 10 x 8 ']);
});

test('sets that are logged during an upload follow it, and older ones never replace them', async () => {
  const sessionId = await createWeightTrackerSession({ workoutId: 2001, workoutName: 'Legs' });
  const log = async (set: string) => {
    const record = { ...squats(2001, set), sessionId: sessionId ?? '' };
    return new Promise((resolve) => {
      phone.store.dispatch(remoteSyncWorkoutDataForExercise(record, resolve));
    });
  };
  server.fateOf = () => 'refused';
  expect(await log('10 x 8')).toBeUndefined();

  server.fateOf = () => 'slow';
  minutesPass(1);
  const slow = log('15 x 8');
  await server.settle();
  server.fateOf = () => 'answered';
  minutesPass(1);
  const latest = log('20 x 8');
  server.deliver();
  await slow;
  expect(await latest).toMatchObject({ sets: [{ weight: 20, personalBest: true }] });
  phone.sync();
  await server.settle();
  expect(await squatsOnServer()).toEqual(['workout::2001 20 x 8 ']);
});

test('who signs in on the phone of another member gets nothing of hers', async () => {
  const [planned] = await server.plan(MEMBER.token, [2001]);
  phone.setConnection(false);
  finish(2001, true, planned?.id);
  minutesPass(60);
  finish(2002, true);
  // The first completion has arrived. Her new profile is on its way, and the upload goes on.
  const hasArrived = () => server.requests.some(({ method }) => method === 'PATCH');
  server.fateOf = ({ path }) =>
    hasArrived() && /rest-auth|workout_id=/.test(path) ? 'slow' : 'answered';
  phone.setConnection(true);
  await server.settle();

  const before = await server.training(OTHER.email);
  await phone.signIn(OTHER);
  server.deliver();
  await server.settle();
  expect(await server.training(OTHER.email)).toEqual(before);
  expect(phone.store.getState().offlineData.profileData.id).toBe(OTHER.id);
});
