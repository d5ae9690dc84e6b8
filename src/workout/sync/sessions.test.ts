import { createWeightTrackerSession, quitWeightTrackerSession } from '../api/weightTracker';
import { updateCircuitExLog } from '../state/circuitInProgress';
import { loadWorkoutInProgress } from '../state/loadWorkoutInProgress';
import { clearWorkoutInProgress, workoutStarted } from '../state/workoutInProgress';
import { aSlot } from '../testing/aSlot';
import { remoteSyncWorkoutDataForExercise, saveOfflineSetsAndNotes } from './exerciseLog';
import { quitWorkoutSession, saveSnapshot, startWorkoutSession } from './sessions';
import { atTheGym, squats } from './stories/atTheGym';
import { pass } from './stories/clock';

let gym: Awaited<ReturnType<typeof atTheGym>>;

beforeEach(async () => {
  gym = await atTheGym();
});
afterEach(() => gym.phone.end());

const start = (workoutId: number) =>
  gym.phone.store.dispatch(startWorkoutSession({ workoutId, workoutName: 'Test' }));
const save = (id: number) =>
  gym.phone.store.dispatch(saveSnapshot(JSON.stringify({ workout: { id } })));
const logOffline = (set: string) =>
  gym.phone.store.dispatch(saveOfflineSetsAndNotes(squats(2001, set)));

test.each(['offline', 'online'])(
  'pounds that are logged %s stay pounds, whatever she chooses afterwards',
  async (where) => {
    gym.setUnits('IMPERIAL');
    const sessionId = start(2001);
    gym.phone.setConnection(where === 'online');
    const record = { ...squats(2001, '100 x 8'), sessionId };
    if (where === 'offline') gym.phone.store.dispatch(saveOfflineSetsAndNotes(record));
    else gym.phone.store.dispatch(remoteSyncWorkoutDataForExercise(record));

    gym.setUnits('METRIC');
    gym.phone.setConnection(true);
    await gym.server.settle();
    expect(await gym.squatsOnServer()).toEqual(['workout::2001 100 LBS x 8']);
  },
);

test('the running workout keeps its session while an older one is sent, up to its own end', async () => {
  gym.phone.setConnection(false);
  start(2001);
  logOffline('10 x 8');
  gym.finish(2001, true);
  await pass(60_000);

  start(2002);
  gym.phone.setConnection(true);
  await save(2002);
  await gym.server.settle();
  expect(await gym.squatsOnServer()).toEqual(['workout::2001 10 KG x 8']);
  expect(await gym.openSession()).toEqual(['workout::2002 {"workout":{"id":2002}}']);

  await gym.phone.restart();
  expect(await loadWorkoutInProgress()).toMatchObject({ workout: { id: 2002 } });
  const last = save(2002);
  await gym.finish(2002, false);
  expect(await last).toBeNull();
  await gym.server.settle();
  expect(await gym.openSession()).toEqual([]);
});

test.each([
  ['nothing', []],
  ['another one', ['workout::2003 ']],
])(
  'a workout that she has ended on another device stays over while an older one is sent; there runs %s',
  async (_what, open) => {
    start(2002);
    await save(2002);
    gym.phone.setConnection(false);
    gym.finish(2001, true);
    await gym.phone.end();
    gym.server.isReachable = true;
    await quitWeightTrackerSession();
    if (open.length) await createWeightTrackerSession({ workoutId: 2003, workoutName: 'Test' });

    await gym.phone.start();
    await gym.server.settle();
    expect(await loadWorkoutInProgress()).toBeUndefined();
    expect(await gym.openSession()).toEqual(open);
  },
);

test('a workout that she begins while the one that she left is opened again keeps its session', async () => {
  gym.phone.setConnection(false);
  start(2001);
  await pass(1000);
  gym.server.fateOf = ({ body }) => (body.includes('createSession') ? 'slow' : 'answered');
  gym.phone.setConnection(true);
  await gym.server.settle();

  const sessionId = start(2002);
  gym.server.fateOf = () => 'answered';
  gym.server.deliver();
  await gym.server.settle();
  const { running } = gym.phone.store.getState().offlineData.workoutSession;
  expect(running?.sessionId).toBe(sessionId);
  expect(await gym.openSession()).toEqual(['workout::2002 ']);
});

test('nothing that she ends on another device while she trains here tears her workout apart', async () => {
  const log = (set: string) =>
    gym.phone.store.dispatch(remoteSyncWorkoutDataForExercise(squats(2001, set)));
  gym.phone.store.dispatch(workoutStarted({ value: true }));
  start(2001);
  log('10 x 8');
  await gym.server.settle();
  await quitWeightTrackerSession();

  gym.phone.setConnection(false);
  log('10 x 9');
  await pass(1000);
  gym.phone.setConnection(true);
  await gym.server.settle();
  await pass(1000);
  log('10 x 10');
  await gym.server.settle();
  expect(await gym.squatsOnServer()).toEqual(['workout::2001 10 KG x 10']);
});

test('sets go to the session under the id that the server gives it', async () => {
  const weightTrackerSession = { sessionId: 'its own' };
  const data = { WeightTracker: { createSession: { weightTrackerSession } } };
  await gym.server.tellNext('/graphql', { data });
  const sessionId = start(2001);
  gym.phone.store.dispatch(
    remoteSyncWorkoutDataForExercise({ ...squats(2001, '10 x 8'), sessionId }),
  );
  await gym.server.settle();
  expect(gym.asked('graphql').at(-1)).toContain('"sessionId":"its own"');
});

test('a workout that she has left is over: the same one has a session of its own an hour later', async () => {
  gym.phone.setConnection(false);
  start(2001);
  logOffline('10 x 8');
  gym.phone.store.dispatch(clearWorkoutInProgress());
  gym.phone.store.dispatch(quitWorkoutSession());
  await pass(3_600_000);
  start(2001);
  logOffline('20 x 5');
  gym.phone.setConnection(true);
  await gym.server.settle();
  expect(await gym.squatsOnServer()).toEqual([
    'workout::2001 10 KG x 8',
    'workout::2001 20 KG x 5',
  ]);
});

test('the last sets count, also on a phone whose clock is set back', async () => {
  gym.phone.setConnection(false);
  start(2001);
  logOffline('10 x 8');
  jest.setSystemTime(Date.now() - 3_600_000);
  logOffline('12 x 8');
  gym.phone.setConnection(true);
  await gym.server.settle();
  expect(await gym.squatsOnServer()).toEqual(['workout::2001 12 KG x 8']);
});

test('circuits outlive a crash, but not the start of another workout', async () => {
  const slot = aSlot({ exercise: { id: 106 }, exercise_group: 'CIRCUIT_ONE' });
  const log = () => gym.phone.store.getState().circuitInProgress.exerciseLog;
  start(2101);
  gym.phone.store.dispatch(updateCircuitExLog(slot.exercise, slot, 1));
  await pass(1000);
  await gym.phone.crash();
  await gym.phone.start();
  expect(log()).toEqual({ CIRCUIT_ONE: { 1: { 106: 1 } } });
  start(2101);
  expect(log()).toEqual({});
});
