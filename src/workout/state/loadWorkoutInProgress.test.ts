import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { initApi } from '@/services/session/initApi';
import { loginAuth } from '@/services/session/signIn';
import { workoutSessionStarted } from '@/store/offlineData/workoutSession';
import { store } from '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import {
  createWeightTrackerSession,
  quitWeightTrackerSession,
  updateWeightTrackerSession,
} from '../api/weightTracker';
import { loadWorkoutInProgress } from './loadWorkoutInProgress';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  const signedIn = await loginAuth('member@example.com', 'training1');
  if (!('key' in signedIn)) throw signedIn.error;
  await initApi(signedIn.key, signedIn.user, true);
});
afterAll(() => backend.close());

test('a workout can go on from what the player kept, and a broken one is told', async () => {
  const trackError = jest.spyOn(Analytics, 'trackError').mockReturnValue();
  await quitWeightTrackerSession();
  expect(await loadWorkoutInProgress()).toBeUndefined();
  const sessionId = await createWeightTrackerSession({ workoutId: 123, workoutName: 'Legs' });
  expect(await loadWorkoutInProgress()).toBeUndefined();

  for (const id of ['workout::123', 123]) {
    await updateWeightTrackerSession(JSON.stringify({ workout: { id }, currentActiveRound: 2 }));
    const snapshot = { sessionId, workout: { id: 123 }, currentActiveRound: 2 };
    expect(await loadWorkoutInProgress()).toEqual(snapshot);
  }
  expect(alert).not.toHaveBeenCalled();

  await updateWeightTrackerSession('{"workout":');
  expect(await loadWorkoutInProgress()).toBeNull();
  expect(alert).toHaveBeenCalledWith(Errors.ERROR, Errors.GENERIC);
  expect(trackError).toHaveBeenCalledWith(
    'ERROR_FETCHING_WORKOUT_IN_PROGRESS',
    expect.objectContaining({ currentWorkout: expect.objectContaining({ sessionId }) }),
  );
});

test('the workout that she left takes nothing from one that she begins while it is looked up', async () => {
  await updateWeightTrackerSession(JSON.stringify({ workout: { id: 123 } }));
  await backend.answer({ operation: 'getSession' }, { delayMs: 300 });
  const loading = loadWorkoutInProgress();
  await new Promise((done) => setTimeout(() => done(null), 100));
  store.dispatch(workoutSessionStarted({ sessionId: 'new', workoutId: 5, workoutName: 'Arms' }));
  expect(await loading).toBeUndefined();
  expect(store.getState().offlineData.workoutSession.running?.sessionId).toBe('new');
});

test('a workout that she has ended on another device is over here too', async () => {
  const session = () => store.getState().offlineData.workoutSession;
  await loadWorkoutInProgress();
  expect(session()).toMatchObject({ running: { workoutId: 5 }, isSettled: true });

  await quitWeightTrackerSession();
  await backend.answer({ operation: 'getSession' }, { status: 500, times: 1 });
  await loadWorkoutInProgress();
  expect(session().running).toBeTruthy();
  await loadWorkoutInProgress();
  expect(session()).toMatchObject({ running: null, isSettled: true });
});
