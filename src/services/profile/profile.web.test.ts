import { tokenStore } from '@/services/api/tokenStore';
import { store } from '@/store/store';
import { dobCheck } from './dobCheck';
import { getContentData } from './getContentData';
import { getCurrentGuideWeek } from './getCurrentGuideWeek';
import { getUserProfile, updateProfilePicture, updateUserProfile } from './profile';
import { getNotificationSettings, updateNotificationSetting } from './updateNotificationSetting';

const fetch = jest.fn();
globalThis.fetch = fetch;
beforeEach(() => fetch.mockReset());

const answer = (status: number, body?: unknown) => ({
  status,
  text: async () => (body === undefined ? '' : JSON.stringify(body)),
  headers: new Headers(),
});
const offlineData = () => store.getState().offlineData;

test.each([
  ['a refused session', answer(401, {}), { message: 'API_ERROR', status: 401 }],
  ['an empty answer', answer(200), { message: 'ERROR_FETCHING_USER_PROFILE', status: 400 }],
  ['no connection', new TypeError('Failed to fetch'), { message: 'API_ERROR', status: 400 }],
])('fetching the profile: %s', async (_case, outcome, failure) => {
  fetch.mockImplementation(async () => {
    if (outcome instanceof Error) throw outcome;
    return outcome;
  });
  await expect(store.dispatch(getUserProfile())).rejects.toMatchObject(failure);
});

test('a changed profile is stored when the server accepts it; a refusal names the fields', async () => {
  fetch.mockResolvedValueOnce(answer(200, { id: 1, first_name: 'Ada' }));
  await store.dispatch(updateUserProfile({ first_name: 'Ada' }));

  const refusal = { username: ['This username is taken.'] };
  fetch.mockResolvedValueOnce(answer(400, refusal));
  const change = store.dispatch(updateUserProfile({ username: 'maya' }));
  await expect(change).rejects.toMatchObject({ data: refusal });
  expect(offlineData().profileData).toEqual({ id: 1, first_name: 'Ada' });
});

/** A request that waits until its answer is there. */
function hold() {
  let arrive = (_answer: object) => {};
  fetch.mockReturnValueOnce(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  return (late: object) => arrive(late);
}
const isSent = () => new Promise((resolve) => setTimeout(resolve));

test('a change waits for the answer to the one before, which does not know of it', async () => {
  const arrive = hold();
  const first = store.dispatch(updateUserProfile({ last_name: 'King' }));
  const second = store.dispatch(updateUserProfile({ week_start_day: 3 }));
  await isSent();
  expect(fetch).toHaveBeenCalledTimes(1);

  const profile = { id: 1, first_name: 'Ada', last_name: 'King' };
  fetch.mockResolvedValueOnce(answer(200, { ...profile, week_start_day: 3 }));
  arrive(answer(200, { ...profile, week_start_day: 1 }));
  await Promise.all([first, second]);
  expect(offlineData().profileData.week_start_day).toBe(3);
});

test('nothing is kept of an answer that comes after the member has signed out', async () => {
  const before = offlineData().profileData;
  const arrive = hold();
  const change = store.dispatch(updateUserProfile({ first_name: 'Late' }));
  await isSent();
  await tokenStore.endSession([]);
  arrive(answer(200, { id: 1, first_name: 'Late' }));
  await change;
  expect(offlineData().profileData).toBe(before);
});

test('a new picture is sent as a file, and the rest of the profile stays', async () => {
  const picture = new Blob(['pixels'], { type: 'image/png' });
  fetch.mockResolvedValueOnce({ blob: async () => picture });
  fetch.mockResolvedValueOnce(answer(200, { profile_image: '/media/me.png' }));
  await store.dispatch(
    updateProfilePicture({ image: 'blob:me', type: 'image/png', filename: 'me.png' }),
  );
  const [, request] = fetch.mock.calls[1];
  expect(request.body.get('profile_image')).toMatchObject({ name: 'me.png', type: 'image/png' });
  expect(offlineData().profileData).toMatchObject({
    first_name: 'Ada',
    profile_image: '/media/me.png',
  });
});

test('a switch moves at once, and back when the server refuses', async () => {
  const before = offlineData().notificationSettings;
  fetch.mockResolvedValueOnce(answer(500, {}));
  const change = store.dispatch(updateNotificationSetting({ LIKED_POST: false }));
  expect(offlineData().notificationSettings).toEqual({ ...before, LIKED_POST: false });
  await change;
  expect(offlineData().notificationSettings).toEqual(before);
});

test('a switch that she moves while the settings are on their way stays as she left it', async () => {
  const arrive = hold();
  const settings = store.dispatch(getNotificationSettings());
  await isSent();
  fetch.mockResolvedValueOnce(answer(200, {}));
  await store.dispatch(updateNotificationSetting({ LIKED_POST: false }));
  arrive(answer(200, { settings: { LIKED_POST: true } }));
  await settings;
  expect(offlineData().notificationSettings.LIKED_POST).toBe(false);

  fetch.mockResolvedValueOnce(answer(200, { settings: { LIKED_POST: true } }));
  await store.dispatch(getNotificationSettings());
  expect(offlineData().notificationSettings.LIKED_POST).toBe(true);
});

test('of two switches moved quickly only the refused one moves back', async () => {
  const before = offlineData().notificationSettings;
  fetch.mockResolvedValueOnce(answer(500, {})).mockResolvedValueOnce(answer(200, {}));
  await Promise.all([
    store.dispatch(updateNotificationSetting({ LIKED_POST: false })),
    store.dispatch(updateNotificationSetting({ COMMENT_ON_POST: false })),
  ]);
  const after = { ...before, COMMENT_ON_POST: false };
  expect(offlineData().notificationSettings).toEqual(after);
  // The server holds the same.
  expect(JSON.parse(fetch.mock.lastCall?.[1].body)).toEqual({ settings: after });
});

test('the texts of the server are kept in their groups, and a member without a program has no week', async () => {
  const [first, image, second] = [
    { local_name: 'title', name: 'a' },
    { local_name: 'image', name: 'b' },
    { local_name: 'title', name: 'c' },
  ];
  fetch.mockResolvedValueOnce(answer(200, [first, image, second]));
  await store.dispatch(getContentData());
  expect(store.getState().general.contentData).toEqual({ title: [first, second], image: [image] });

  fetch.mockResolvedValueOnce(answer(200, {}));
  expect(await store.dispatch(getCurrentGuideWeek())).toBeUndefined();
  expect(offlineData().currentGuideWeek).toBeNull();
});

test.each([
  ['2009-03-01', ''],
  ['2009-3-2', 'You must be 16 years of age or older to sign up.'],
  ['1990-02-31', 'You must be 16 years of age or older to sign up.'],
  ['1990-13-01', 'Invalid Month Provided 13\n\n'],
  ['1990-12-32', 'Invalid day Provided 32\n\n'],
  ['01/03/1990', 'Please provide your date of birth using format mm/dd/yyyy\n\n'],
])('born on %s', (dateOfBirth, msg) => {
  const now = new Date(2025, 2, 1, 8);
  expect(dobCheck(dateOfBirth, now)).toEqual({ msg, isValid: msg === '' });
});
