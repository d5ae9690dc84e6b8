import { Errors } from '@/constants/texts';
import { storeWeeklyPlanner } from '@/planner/state/weeklyPlanner';
import { alert } from '@/platform/alert';
import { initApi } from '@/services/session/initApi';
import { loginAuth } from '@/services/session/signIn';
import { createStore } from '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { updateCompletedWorkout } from '@/workout/state/userWorkouts';
import { getChallenge } from '../api/challenges';
import {
  getCompetitionChallengeRegistration,
  getCompetitionChallengeWorkouts,
} from '../api/registrations';
import { competitionProgress } from '../rules/competitionWorkouts';
import type { Challenge } from '../types';
import { quitCompetition } from './quitCompetition';
import { submitCompetitionJoin } from './submitCompetitionJoin';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const REGISTRATIONS = '/workouts/competition-challenges/registrations/';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
let app: ReturnType<typeof createStore>['store'];
let summit: Challenge;
beforeAll(async () => {
  backend = await startLocalBackend();
});
beforeEach(async () => {
  jest.clearAllMocks();
  await backend.reset();
  app = createStore().store;
});
afterAll(() => backend.close());

async function signIn(member: 'member' | 'second') {
  const signedIn = await loginAuth(`${member}@example.com`, 'training1');
  if ('key' in signedIn) await initApi(signedIn.key, signedIn.user, true);
  summit = (await getChallenge('summit-season')) as Challenge;
}

const join = (isSwitch = false) => {
  const subChallenge = summit.subChallenges?.[1];
  if (!subChallenge) throw new Error('The competition has no parts');
  return app.dispatch(
    submitCompetitionJoin({
      competition: summit,
      subChallenge,
      difficulty: 'ADVANCED',
      answers: { optional_workout_type: 'YOGA' },
      isSwitch,
      email: 'member@example.com',
    }),
  );
};
const sent = async () =>
  (await backend.requests())
    .filter(({ method, path }) => method !== 'GET' && path.startsWith(REGISTRATIONS))
    .map(({ method }) => method);
const isSubscribed = async (id = 'summit-season') => (await getChallenge(id))?.status?.isSubscribed;

test('a new member joins with her answers', async () => {
  await signIn('second');
  expect(await join()).toBe('joined');
  const [, response] = await getCompetitionChallengeRegistration();
  expect(response?.data).toMatchObject([
    { competition_challenge: { id: 4202 }, difficulty: 'ADVANCED', optional_workout_type: 'YOGA' },
  ]);
  expect(await isSubscribed()).toBe(true);
  expect(app.getState().offlineData.competitionChallengeTrackingInfo).toMatchObject({
    'Competition Challenge Trainer Name': 'Derud Corvel',
    'Competition Challenge Optional Workout': 'YOGA',
  });
});

test('a registration for a former competition moves to the new one', async () => {
  await signIn('member');
  expect(await join()).toBe('joined');
  expect(await sent()).toEqual(['POST', 'PATCH']);
  expect(await isSubscribed()).toBe(true);
  expect(await isSubscribed('new-year-strong')).toBe(false);
});

test('whatever else is refused changes nothing', async () => {
  await signIn('second');
  await backend.answer({ method: 'POST', path: REGISTRATIONS }, { status: 500 });
  expect(await join()).toBe('refused');
  await backend.answer({ method: 'GET', path: REGISTRATIONS }, { status: 500 });
  expect(await join(true)).toBe('switch refused');
  expect(await isSubscribed()).toBe(false);
});

test('her planner and her program follow what she leaves and joins', async () => {
  await signIn('member');
  const weeks = () => app.getState().weeklyPlanner.weeks;
  const openPlanner = () => app.dispatch(storeWeeklyPlanner('2025-03-03', '2025-03-09', [], false));
  openPlanner();
  await quit('new-year-strong');
  expect(weeks()).toEqual({});

  openPlanner();
  const before = (await backend.requests()).length;
  await join();
  expect(weeks()).toEqual({});
  const asked = (await backend.requests()).slice(before);
  expect(asked.filter(({ path }) => path === '/users/guide/')).toHaveLength(1);
});

test('a registration without its challenge is said', async () => {
  await signIn('second');
  await backend.answer({ operation: 'joinChallenge' }, { status: 500 });
  expect(await join()).toBe('joined');
  expect(alert).toHaveBeenCalledWith(Errors.ERROR, Errors.JOIN_CHALLENGE_ERROR);
});

const quit = async (id: string) => {
  const competition = (await getChallenge(id)) as Challenge;
  return app.dispatch(quitCompetition(competition, 'member@example.com', () => {}));
};
const registered = async () => (await getCompetitionChallengeRegistration())[1]?.data.length;
const tracked = () => app.getState().offlineData.competitionChallengeTrackingInfo;

test('she leaves a competition with its workouts, or not at all', async () => {
  await signIn('member');
  await backend.answer({ method: 'GET', path: REGISTRATIONS }, { status: 500, times: 1 });
  expect(await quit('new-year-strong')).toBe(false);
  expect(await isSubscribed('new-year-strong')).toBe(true);
  backend.loseAnswer('/unregister/');
  expect(await quit('new-year-strong')).toBe(true);
  expect(await registered()).toBe(0);
});

test('leaving a former competition keeps all that belongs to the new one', async () => {
  await signIn('member');
  await join();
  expect(await quit('new-year-strong')).toBe(true);
  expect(await registered()).toBe(1);
  expect(tracked()).not.toBeNull();
  expect(await quit('summit-season')).toBe(true);
  expect(await registered()).toBe(0);
  expect(tracked()).toBeNull();
});

test('her workouts come in groups, and a finished one counts at once', async () => {
  await signIn('member');
  const challenge = await getChallenge('new-year-strong');
  const [, response] = await getCompetitionChallengeRegistration();
  const [registration] = response?.data ?? [];
  const part = challenge?.subChallenges?.find(
    ({ id }) => id === registration?.competition_challenge.id,
  );
  if (!registration || !part) throw new Error('She takes part in no competition');

  await app.dispatch(getCompetitionChallengeWorkouts(registration.id, part));
  const groups = () => app.getState().competitionChallenge.competitionChallengeWorkouts;
  expect(groups().map(({ rowData }) => rowData.map(({ locked }) => locked))).toEqual([
    [false, false, false, false],
    [false, false, false, false],
    [true, true, true, true],
    [true, true, true, true],
  ]);
  expect(competitionProgress(groups()).fillStep).toBe(5);

  app.dispatch(updateCompletedWorkout(groups()[1]?.rowData[2]?.userWorkout.id ?? 0));
  expect(competitionProgress(groups()).fillStep).toBe(7);
});
