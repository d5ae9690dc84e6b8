/*
 * Checks that changes to profile, notifications, diet and personal bests hold when the server
 * carried them out but its answer never arrived. Each such test tells the local backend to lose an
 * answer, makes the change, then looks at the store or fetches again. The last test covers a
 * change that fails because the session ended meanwhile. All share one backend, one store and one
 * sign-in, so state carries over from test to test.
 */
import { getNutritionSettings } from '@/nutrition/api/nutritionSettings';
import { alert } from '@/platform/alert';
import { tokenStore } from '@/services/api/tokenStore';
import { updateNotificationSetting } from '@/services/profile/updateNotificationSetting';
import { store } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { addOrEditPersonalBest, deletePersonalBest, getPersonalBests } from './api/personalBests';
import { changeProfile } from './changeProfile';
import { changeNutritionSettings } from './diet/changeNutritionSettings';

// Jest lifts this above the imports, so the code under test gets the mock too, and the tests can
// tell whether the member was shown a message.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const { dispatch, getState } = store;
/**
 * A function, so that each call reads the state as it is after the latest dispatch.
 */
const held = () => getState().offlineData;

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
// The backend has to run before the sign-in, which needs it to answer.
beforeAll(async () => {
  backend = await startLocalBackend();
  await signInMember('member@example.com');
});
afterAll(() => backend.close());

/**
 * Fetches anew each time, so it shows what the server holds. The id goes through Number so that
 * text and number compare alike; no list or no match gives undefined.
 */
const bestOf = async (exercise: number) =>
  (await getPersonalBests())?.find(({ metadata }) => Number(metadata.exercise_id) === exercise);

test('her profile changes although the answer was lost', async () => {
  backend.loseAnswer('/rest-auth/user/');
  expect(await dispatch(changeProfile({ week_start_day: 3 }))).toBe(true);
  expect(held().profileData.week_start_day).toBe(3);
});

test('a switch stays where she moved it although the answer was lost', async () => {
  backend.loseAnswer('/notifications/settings');
  await dispatch(updateNotificationSetting({ LIKED_POST: false }));
  expect(held().notificationSettings.LIKED_POST).toBe(false);
});

test('her diet changes although the answer was lost', async () => {
  // Loads the diet types that the next line picks from.
  await dispatch(getNutritionSettings());
  const [former, other] = held().nutritionSettings.availableDietTypes;
  // Sets the first type while answers still arrive, so the change to the second is a real one
  // whatever was stored before.
  await dispatch(changeNutritionSettings({ dietType: former }));
  backend.loseAnswer('/graphql');
  expect(await dispatch(changeNutritionSettings({ dietType: other }))).toBe(true);
  expect(held().nutritionSettings.dietType).toEqual(other);
  expect(alert).not.toHaveBeenCalled();
});

test('a personal best changes and goes although the answers were lost', async () => {
  const [first] = (await getPersonalBests()) ?? [];
  const { exercise_id: id, exercise_name: name } = first?.metadata ?? ({} as never);
  const exercise = { exerciseId: id, exerciseName: name, exerciseImageUrl: '' };
  backend.loseAnswer('/graphql');
  expect(await addOrEditPersonalBest('', { exercise, value: 99, reps: 3, unit: 'kg' })).toBe(true);
  expect((await bestOf(Number(id)))?.metadata.weight).toBe(99);
  // Asked for again, as the deletion is a second request whose answer is to be lost.
  backend.loseAnswer('/graphql');
  expect(await deletePersonalBest('', id)).toBe(true);
  expect(await bestOf(Number(id))).toBeUndefined();
});

test('what fails after she has left is not told to the next member', async () => {
  // Not awaited yet: the session must end while this change is still under way.
  const change = dispatch(changeProfile({ week_start_day: 1 }));
  // Ends the only sign-in, made in beforeAll, so tests that need a member belong above this one.
  await tokenStore.endSession([]);
  expect(await change).toBe(false);
  expect(alert).not.toHaveBeenCalled();
});
