import { storeSession } from '@/store/offlineData/savedSessions';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { getStandardSingleWorkout } from '@/workout/api/singleWorkout';
import { WorkoutOverviewScreen } from './WorkoutOverviewScreen';

jest.mock('@/workout/api/singleWorkout');

const squats = { id: 1, exercise: { id: 1, name: 'Squat' }, exercise_group: 'WORKOUT' };
const workout = { id: 2001, name: 'Legs', exercises: [squats] };

test('she comes back to an overview from another day, and then for the saved copy', async () => {
  globalThis.fetch = async () => Response.json([]);
  jest.mocked(getStandardSingleWorkout).mockResolvedValue([null, { data: workout }] as never);
  const copy = { id: workout.id, name: 'Saved legs', exercises: [[squats]] };
  store.dispatch(storeSession({ day_id: workout.id, data: copy }));

  const done = { workout, workoutCompleted: true, userWorkout: { id: 70, workout } };
  const { page, change, leave } = await showScreen(WorkoutOverviewScreen, done);
  expect(page.textContent).not.toContain('Start Workout');
  const planned = { workout, workoutCompleted: false, userWorkout: { id: 80, workout } };
  await change(planned);
  expect(page.textContent).toContain('Start Workout');
  expect(store.getState().workoutInProgress.userWorkout?.id).toBe(80);

  await change({ ...planned, offline: true });
  expect(page.textContent).toContain('Saved legs');
  leave();
});
