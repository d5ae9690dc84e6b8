import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { initApi } from '@/services/session/initApi';
import { loginAuth } from '@/services/session/signIn';
import '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import {
  createWeightTrackerSession,
  quitWeightTrackerSession,
  updateWeightTrackerSession,
} from '../api/weightTracker';
import { loadWorkoutInProgress } from './loadWorkoutInProgress';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

test('a workout can go on from what the player kept, and a broken one is told', async () => {
  const backend = await startLocalBackend();
  const trackError = jest.spyOn(Analytics, 'trackError').mockReturnValue();
  const signedIn = await loginAuth('member@example.com', 'training1');
  if (!('key' in signedIn)) throw signedIn.error;
  await initApi(signedIn.key, signedIn.user, true);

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
  await backend.close();
});
