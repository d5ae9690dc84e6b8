import { addWorkoutSearchHistory } from '@/catalogue/state/searchHistory';
import * as alerts from '@/platform/alert';
import { endRefusedSession } from '@/services/api/sessionEnd';
import type { UserProfile } from '@/services/profile/UserProfile';
import { initApi } from '@/services/session/initApi';
import { storeProfileData } from '@/store/offlineData/profileData';
import { store } from '@/store/store';
import { linkGate } from '../links/linkGate';
import { NavigationService } from '../navigation/NavigationService';
import { startSession } from './startSession';

jest.mock('@/services/session/initApi', () => ({ initApi: jest.fn() }));

const member = (id: number, fields: Partial<UserProfile> = {}) =>
  ({ id, email: `${id}@example.com`, ...fields }) as UserProfile;
const offlineData = () => store.getState().offlineData;

/** What the server knows of the member whose credential comes with a request. */
let onServer: UserProfile;
globalThis.fetch = jest.fn().mockImplementation(async (url: string) => ({
  status: 200,
  headers: new Headers(),
  text: async () => JSON.stringify(url.endsWith('/rest-auth/user/') ? onServer : []),
}));

const left = 'searched by the last member';
beforeEach(() => {
  store.dispatch(storeProfileData(member(1)));
  store.dispatch(addWorkoutSearchHistory(left));
});

test.each([
  ['the same member keeps what she left', member(1), [left]],
  ['another member finds none of it, and neither do calls with her credential', member(2), []],
])('%s', async (_case, user, found) => {
  onServer = { ...user, first_name: 'As on the server' };
  let atCredential: string[] | undefined;
  jest.mocked(initApi).mockImplementationOnce(async () => {
    atCredential = offlineData().exploreSearchData;
  });

  await startSession('token', user);
  expect(atCredential).toEqual(found);
  expect(offlineData()).toMatchObject({ profileData: onServer, exploreSearchData: found });
});

test('the credential of a link may belong to somebody else than the last member', async () => {
  onServer = member(3);
  await startSession('token', member(1));
  expect(offlineData()).toMatchObject({ profileData: onServer, exploreSearchData: [] });
  expect(initApi).toHaveBeenLastCalledWith('token', onServer, false);
});

test.each([
  ['Dashboard', member(1), {}],
  ['AllSignedUp', member(1), { launch_onboarding: true }],
])('the session starts on %s', async (route, user, fields) => {
  const navigate = jest.spyOn(NavigationService, 'navigate');
  onServer = { ...user, ...fields };
  await startSession('token');
  expect(navigate.mock.lastCall?.[0]).toBe(route);
});

test('a running workout is led to its end before the end of the session leads her out, once', async () => {
  const tell = jest.spyOn(alerts, 'alert').mockImplementation();
  const reset = jest.spyOn(NavigationService, 'resetToRoute').mockImplementation();
  const link = jest.fn();
  let isTraining = true;
  linkGate.setRule(() => isTraining);
  await startSession('token', member(1));

  endRefusedSession();
  endRefusedSession();
  linkGate.pass(link);
  expect(tell).not.toHaveBeenCalled();

  isTraining = false;
  linkGate.release();
  linkGate.release();
  await new Promise((done) => setTimeout(done, 50));
  expect(tell.mock.calls).toEqual([['Error', 'Session expired']]);
  expect(reset.mock.calls).toEqual([['Landing', { timestamp: expect.any(String) }]]);
  expect(link).not.toHaveBeenCalled();
});
