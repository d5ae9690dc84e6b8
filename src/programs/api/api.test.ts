/*
 * Runs the calls for programs, guide challenges, trainers and tutorial videos against a local
 * backend, and checks what they send, return and leave in the store. Nearly all tests share one
 * store, whose state outlives a test, while the backend is reset before each; a test therefore
 * loads first what it relies on. `backend.answer` prepares the answer to one coming request, and
 * `asked` reads back the requests that arrived. Some work goes on after the awaited call has
 * ended, and tests poll the store or the backend until it is done.
 */
import { addDays } from 'date-fns/addDays';
import { getISODay } from 'date-fns/getISODay';
import { dayText, toDate } from '@/helpers/dates';
import { loadPlannerWeek } from '@/planner/api/loadPlannerWeek';
import { alert } from '@/platform/alert';
import { keyValueStore } from '@/platform/keyValueStore';
import { messagingService } from '@/platform/messagingService';
import { saveAuthToken } from '@/services/api/tokens';
import { onAppConnectivityChange } from '@/store/general';
import { createStore, store } from '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { userGuideLoaded } from '../state/userGuide';
import type { Guide, GuideChallenge, UserGuide } from '../types';
import {
  findGuideChallengeGroups,
  findRunningPlans,
  getPlannedChallenges,
  getUserGuideChallenge,
  getUserGuideChallengeWorkouts,
  quitUserGuideChallenge,
  registerToGuideChallenge,
} from './guideChallenges';
import { findGuidePhases, getGuides } from './guides';
import { findGuideWeeks } from './guideWeeks';
import { findGuideWorkouts, getCompletedWorkoutsForGuide, getGuideWorkouts } from './guideWorkouts';
import { getTrainerWorkouts } from './trainers';
import { getGuideTutorialVideosWatched, guideTutorialVideoWatched } from './tutorialVideos';
import { getUserGuide, refreshUserGuide, setUserGuide, shiftUserGuideForward } from './userGuide';

// With the alert mocked, a test can count how often one was raised.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const { dispatch, getState } = store;
/**
 * The cast hides that there may be no program, so call this only after one has been loaded or set.
 */
const hers = () => getState().userGuide.userGuide as UserGuide;

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
});
beforeEach(async () => {
  // What the test before has asked for would take the answers of this one.
  while (getState().weeklyPlanner.isLoading)
    await new Promise<void>((done) => setTimeout(done, 10));
  await backend.reset();
  // The expectations below belong to this member's data in the local backend: she follows program
  // 11 and has challenge 31 running.
  await saveAuthToken('web-member');
});
// Puts the spied methods of `messagingService` back, so that a test does not count the calls of
// the one before.
afterEach(() => jest.restoreAllMocks());
afterAll(() => backend.close());

/**
 * Taken once when the file loads, so that all tests reckon from the same day.
 */
const today = dayText(Date.now());
/**
 * Counts in calendar days, and backwards with a negative number: 2 from 2030-03-10 gives
 * 2030-03-12.
 */
const inDays = (days: number, from = today) => dayText(addDays(toDate(from), days));
/**
 * Matches the whole path but not the method, so loading and setting her program count together
 * under `/users/guide/`.
 */
const asked = async (path: string) => (await backend.requests()).filter((one) => one.path === path);

describe('her program', () => {
  /** Asks for it, and gives the answer that will come late: her program as it is now. */
  const askSlowly = async () => {
    // The count from before is what shows, in the loop below, that the new request has arrived.
    const before = (await asked('/users/guide/')).length;
    // `hers()` is read now, not when the answer goes out. The late answer thus holds the program
    // from before the change that the test makes meanwhile.
    await backend.answer({ path: '/users/guide/', method: 'GET' }, { delayMs: 500, body: hers() });
    const answer = dispatch(getUserGuide());
    // Going on earlier would let a later request take the slow answer that is meant for this one.
    while ((await asked('/users/guide/')).length === before)
      await new Promise<void>((done) => setTimeout(done, 10));
    // The promise is wrapped in an object because an async function waits for a promise that it
    // returns. Returned bare, the caller would get control only after the slow answer had come.
    return { answer };
  };

  test('is loaded once where the store may answer, and her trainer is reported once', async () => {
    const report = jest.spyOn(messagingService, 'setAttribute');
    // Cleared so that a report remembered from earlier cannot keep the first call from reporting
    // her trainer.
    await keyValueStore.removeItem('TRAINERS_SET_FOR_USERS');
    await dispatch(getUserGuide('member@example.com'));
    await dispatch(getUserGuide('member@example.com'));
    await dispatch(getUserGuide(null, true));
    // Three calls make two requests: the third passes true and is answered from the store.
    expect(await asked('/users/guide/')).toHaveLength(2);
    expect(hers()).toMatchObject({ guide: { id: 11 }, max_week_number: 8 });
    expect(report.mock.calls).toEqual([['Trainer Name', 'Derud Corvel']]);
  });

  // The last column is what the store holds afterwards. Her program is cleared only when status
  // and detail both say that she has none: a 404 with another detail keeps it, and so does a 500
  // with the very same detail.
  test.each([
    ['she has none', 404, 'User has no guide.', null],
    ['something else is not found', 404, 'Not found.', { id: 1 }],
    ['the server fails', 500, 'User has no guide.', { id: 1 }],
    ['the answer holds no program', 200, 'Back soon', { id: 1 }],
  ])('when %s', async (_what, status, detail, left) => {
    dispatch(userGuideLoaded({ id: 1 } as UserGuide));
    await backend.answer({ path: '/users/guide/' }, { status, body: { detail } });
    // None of the four cases rejects; the caller gets undefined and has to look into the store for
    // what is left.
    expect(await dispatch(getUserGuide())).toBeUndefined();
    expect(getState().userGuide).toMatchObject({ userGuide: left, isFetching: false });
  });

  test('a new one begins with the workout that she has chosen, in whichever phase it lies', async () => {
    const event = jest.spyOn(messagingService, 'logCustomEvent');
    const attribute = jest.spyOn(messagingService, 'setAttribute');
    // Loads the program that she leaves, whose name the event below has to carry.
    await dispatch(getUserGuide());
    const phases = await dispatch(findGuidePhases(17));
    const workouts = await dispatch(findGuideWorkouts(phases));
    // Index 1 is the second workout of the fifth week. The first of its four is skipped, which is
    // why three of that week are planned below.
    const first = workouts.filter(({ parent }) => parent.name === 'Week 5')[1];

    // A Sunday is 7 as an ISO weekday, and that is the start of the week expected at the end.
    const sunday = '2030-03-10';
    await dispatch(
      setUserGuide({
        guide: 17,
        start_date: sunday,
        next_workout: first?.id,
        workout_frequency: phases[1]?.workout_frequency,
        set_optional_phase: false,
      }),
    );
    const planned = hers().user_workouts ?? [];
    expect(planned[0]).toMatchObject({ date: sunday, workout: { id: first?.id } });
    // Three workouts of the fifth week, three more weeks with four, and four with five.
    expect(planned).toHaveLength(3 + 3 * 4 + 4 * 5);
    expect(event).toHaveBeenCalledWith('New Guide Selected', {
      'New Guide Name': 'Three, Four, Five',
      'Old Guide Name': 'Strong From Start',
    });
    expect(attribute).toHaveBeenCalledWith('Trainer Name', 'Nevra Temba');
    const startDay = () => getState().offlineData.profileData.week_start_day;
    // The first day of her week is stored apart from the awaited change, so it has to be polled
    // for.
    while (startDay() === undefined) await new Promise<void>((done) => setTimeout(done, 10));
    expect(startDay()).toBe(7);
  });

  test('a refused one, or a server in trouble, leaves her what she has', async () => {
    await dispatch(getUserGuide());
    // A status of 200 is not enough: a body that holds no program has to reject just like a 500,
    // or the page of text would end up as her program.
    for (const answer of [{ status: 500 }, { status: 200, body: '<html>Back soon</html>' }]) {
      await backend.answer({ path: '/users/guide/', method: 'POST' }, answer);
      const change = dispatch(setUserGuide({ guide: 12, start_date: today }));
      await expect(change).rejects.toBeDefined();
    }
    await backend.answer({ path: '/users/guide/' }, { body: '<html>Back soon</html>' });
    await dispatch(getUserGuide());
    expect(hers().guide.id).toBe(11);
  });

  test('is the one that she has set last, whatever comes late after that', async () => {
    await dispatch(getUserGuide());
    const { answer } = await askSlowly();
    // Fills the planner with workouts of the old program, so that there is something the change
    // must throw away.
    await dispatch(loadPlannerWeek({ weekStartDate: today, weekEndDate: inDays(6) }));
    const planned = () => Object.values(getState().weeklyPlanner.weeks).flat();
    await dispatch(setUserGuide({ guide: 12, start_date: today }));
    expect(hers().guide.id).toBe(12);
    // She may look at her planner meanwhile.
    expect(planned()).toEqual([]);
    // The planner was emptied by the change and loads its week again on its own; this waits for
    // the entries to come back.
    while (!planned().length) await new Promise<void>((done) => setTimeout(done, 10));
    const ids = hers().user_workouts?.map(({ id }) => id);
    const ofProgram = planned().filter((entry) => entry.is_guide_workout);
    expect(ofProgram).not.toEqual([]);
    // The program workouts in the planner must be among those of program 12. Entries left from the
    // old one would have other ids.
    expect(ids).toEqual(expect.arrayContaining(ofProgram.map(({ id }) => id)));
    // The slow request resolves to the very object in the store, not to the old program in its own
    // body.
    expect(await answer).toBe(hers());
    expect(getState().userGuide).toMatchObject({
      isFetching: false,
      userGuide: { guide: { id: 12 } },
    });
  });

  test('gets its next weeks, or none after a failure', async () => {
    await dispatch(getUserGuide());
    // The first attempt fails on purpose: the error reaches the caller with its status, and no
    // alert is raised.
    await backend.answer({ path: '/users/guide/refresh-guide/' }, { status: 400 });
    await expect(dispatch(refreshUserGuide())).rejects.toMatchObject({ status: 400 });
    expect(alert).not.toHaveBeenCalled();
    const last = hers().user_workouts?.at(-1);

    const { answer } = await askSlowly();
    // Asks for the seven days right after her last workout, a stretch that the program does not
    // reach yet.
    await dispatch(
      loadPlannerWeek({ weekStartDate: inDays(1, last?.date), weekEndDate: inDays(7, last?.date) }),
    );
    // Not flattened, unlike in the test before: a week that is loaded but empty must be told apart
    // from no week at all.
    const planned = () => Object.values(getState().weeklyPlanner.weeks);
    expect(planned()).toContainEqual([]);
    await dispatch(refreshUserGuide());
    while (!planned().length) await new Promise<void>((done) => setTimeout(done, 10));
    expect(planned()).toEqual([expect.objectContaining({ length: 4 })]);
    // Only after the old answer has come in can the checks below show that it did not put the
    // program back to 8 weeks.
    await answer;
    expect(alert).toHaveBeenCalledTimes(1);
    expect(hers()).toMatchObject({ max_week_number: 12 });
    const added = hers().user_workouts?.find(({ week_number }) => week_number === 9);
    // The last workout of a week with four comes two days before the next week.
    expect(added?.date).toBe(inDays(2, last?.date));
  });

  test.each([
    ['is set', '/users/guide/', () => dispatch(setUserGuide({ guide: 12, start_date: today }))],
    ['gets its next weeks', '/users/guide/refresh-guide/', () => dispatch(refreshUserGuide())],
  ])('%s although the answer was lost', async (_what, path, change) => {
    await dispatch(getUserGuide());
    const { id, max_week_number } = hers();
    // The change is made on the backend, but the app does not get to hear of it.
    await backend.answer({ method: 'POST', path }, { lose: true });
    await change();
    // The negated match passes as soon as one of the two values differs, so one check serves both
    // rows. Added weeks, for instance, raise `max_week_number` from 8 to 12.
    expect(hers()).not.toMatchObject({ id, max_week_number });
  });

  test('moves to today although the answer was lost', async () => {
    await dispatch(getUserGuide());
    const missed = hers().user_workouts?.find(({ completed }) => !completed);
    await backend.answer({ path: '/users/guide/reset-workouts-to-date/' }, { lose: true });
    // The result is a pair that begins with the error, so null there means that the move counts as
    // done.
    expect((await dispatch(shiftUserGuideForward(missed?.id ?? 0)))[0]).toBeNull();
  });
});

describe('the workouts of a program', () => {
  test('stand in the order of its phases, and one that fails leaves none', async () => {
    const phases = [{ id: 11002 }, { id: 11001 }];
    const path = '/workouts/phases/11002/workout-days';
    // Holds back the first phase so that the second one answers before it. The workouts must still
    // follow the list of phases, not the order of arrival.
    await backend.answer({ path }, { delayMs: 50 });
    const workouts = await dispatch(getGuideWorkouts(1, phases));
    // A Set keeps the order of first appearance, so this compares the order of the phases and not
    // just their presence.
    expect([...new Set(workouts.map(({ parent }) => parent.phaseId))]).toEqual([11002, 11001]);

    // One of two phases fails, and the workouts of the other are not kept either. Half a program
    // would otherwise pass for a whole one. Id 2 is used because the load above has already stored
    // something under 1.
    await backend.answer({ path }, { status: 500 });
    expect(await dispatch(getGuideWorkouts(2, phases))).toEqual([]);
    expect(getState().guides.guideWorkouts).not.toHaveProperty('2');
  });

  test('are asked for again only when one of the wanted phases lacks them', async () => {
    await dispatch(findGuideWorkouts([{ id: 11011 }]));
    await dispatch(findGuideWorkouts([{ id: 11011 }, { id: 11012 }]));
    // Without a connection only the store can answer, so the next call shows that both phases are
    // there.
    dispatch(onAppConnectivityChange(false));
    const both = await dispatch(findGuideWorkouts([{ id: 11011 }, { id: 11012 }]));
    dispatch(onAppConnectivityChange(true));
    // The first 16 are those of phase 11011, which stands first in the list; those of 11012 must
    // not come along.
    expect(await dispatch(findGuideWorkouts([{ id: 11011 }]))).toEqual(both.slice(0, 16));
    // The second call lacked 11012 and asked for both phases again, which makes two requests for
    // 11011. The two calls after it add none.
    expect(await asked('/workouts/phases/11011/workout-days')).toHaveLength(2);
  });

  test('cannot be loaded without a connection', async () => {
    dispatch(onAppConnectivityChange(false));
    const loading = dispatch(getGuideWorkouts(1, [{ id: 11001 }]));
    await expect(loading).rejects.toThrow('Not connected to internet');
    // The store is shared, so the connection has to be switched on again before the next test.
    dispatch(onAppConnectivityChange(true));
    expect(await backend.requests()).toEqual([]);
  });

  // What is left out of the choice does not narrow it: a level alone or a frequency alone finds
  // 11012, and an empty choice takes the first offer, 11011. The frequency matches although the
  // backend writes it in capitals.
  test.each([
    [{ difficulty: 'ADVANCED' }, 11012],
    [{ frequency: 'five_times_per_week' }, 11012],
    [{}, 11011],
  ])('are those of the first offer that fits half a choice: %j', async (choice, id) => {
    const body = [
      { id: 11011, difficulty: 'BEGINNER', workout_frequency: 'THREE_TIMES_PER_WEEK' },
      { id: 11012, difficulty: 'ADVANCED', workout_frequency: 'FIVE_TIMES_PER_WEEK' },
    ];
    await backend.answer({ path: '/workouts/guides/98/phases/' }, { body });
    const [, response] = await dispatch(findGuideWeeks({ id: 98 } as Guide, choice));
    expect(response?.data.phases).toMatchObject([{ id }]);
  });

  // The frequency is passed on purpose, to show that it does not narrow the phases once a
  // trimester is chosen.
  test('are those of her trimester alone, whatever their frequency', async () => {
    const phases = await dispatch(findGuidePhases(15));
    const [, response] = await dispatch(
      findGuideWeeks({ id: 15, is_multiple_frequency: true } as Guide, {
        phases,
        difficulty: 'TRIMESTER_2',
        frequency: 'five_times_per_week',
      }),
    );
    expect(response?.data.phases).toMatchObject([{ ppn_trimester: 'TRIMESTER_2' }]);
  });

  test('tell which of them she has done', async () => {
    const planned = (await dispatch(getUserGuide()))?.user_workouts ?? [];
    const done = planned.filter(({ completed }) => completed).map(({ workout }) => workout.id);
    // Guards the comparison below, which would prove nothing with an empty list.
    expect(done.length).toBeGreaterThan(12);
    expect(await getCompletedWorkoutsForGuide(11)).toEqual({ data: done });
    // For a program without an answer `data` is null, not an empty list, which would say that she
    // has done none.
    expect(await getCompletedWorkoutsForGuide(99)).toEqual({ data: null });
  });
});

describe('a guide challenge', () => {
  // Finds nothing until `getPlannedChallenges` has filled the store; the cast hides that.
  const challenge = (id: number) =>
    getState().guides.plannedChallenges.find((one) => one.id === id) as GuideChallenge;
  const groups = () => getState().guides.userGuideChallengeWorkouts ?? [];
  const loadWorkouts = async () => {
    const id = getState().guides.userGuideChallenge?.id ?? 0;
    await dispatch(getUserGuideChallengeWorkouts(id));
    return groups().flatMap(({ data }) => data);
  };

  test('takes the place of a running one, and her program waits until its end', async () => {
    await dispatch(getPlannedChallenges());
    expect(await dispatch(getUserGuideChallenge())).toMatchObject({
      guide_challenge: { id: 31 },
      current_week: 2,
    });
    expect((await loadWorkouts()).some(({ completed }) => completed)).toBe(true);
    const program = await dispatch(getUserGuide());
    // Days written as year, month, day can be compared as text. An entry without a date falls back
    // to an empty text, which sorts before any day, and is passed over.
    const next = program?.user_workouts?.find(({ date = '' }) => date >= today);

    await dispatch(
      registerToGuideChallenge(challenge(32), true, today, 'ADVANCED', 'five_times_per_week'),
    );
    // `toBe` asks for the same object as in the planned list, not for an equal copy.
    expect(getState().guides.userGuideChallenge?.guide_challenge).toBe(challenge(32));
    expect(await loadWorkouts()).toHaveLength(4 * 5);
    expect(groups()[1]).toMatchObject({ groupName: 'Week 2', data: { length: 5 } });

    // Her program is loaded again after the registration has returned, and its new dates are there
    // only when this has ended.
    while (getState().userGuide.isFetching)
      await new Promise<void>((resolve) => setTimeout(resolve, 20));
    const later = getState().userGuide.userGuide;
    const moved = later?.user_workouts?.find(({ id }) => id === next?.id);
    // The challenge lasts four weeks, so the workout moves by 28 days. It is looked up by id
    // because its date is what changes.
    expect(moved?.date).toBe(inDays(28, next?.date));
  });

  test('is joined only when it is known what it would replace', async () => {
    // A fresh store knows of no challenge or program, so both have to be asked for.
    const app = createStore().store;
    const path = '/workouts/guide-challenges/registrations/';
    await backend.answer({ path }, { status: 500 });
    await expect(app.dispatch(findRunningPlans())).rejects.toMatchObject({ status: 500 });
    // Now the challenge is found and the program fails. Either failure has to reject, since a
    // false `hasProgram` would hide that joining replaces something.
    await backend.answer({ path: '/users/guide/' }, { status: 500 });
    await expect(app.dispatch(findRunningPlans())).rejects.toThrow();
    expect(await app.dispatch(findRunningPlans())).toEqual({
      hasChallenge: true,
      hasProgram: true,
    });
  });

  test('has other workouts for each choice, also when an earlier answer comes last', async () => {
    // One of the two requests is held back by 200 ms, so the answers overlap; each caller must
    // still get the groups of its own frequency.
    await backend.answer({ path: '/workouts/guide-challenges/workouts/' }, { delayMs: 200 });
    const weeks = ['four_times_per_week', 'five_times_per_week'].map(async (frequency) => {
      const [, response] = await dispatch(findGuideChallengeGroups(32, 'ADVANCED', frequency));
      return response?.data.map(({ data }) => data.length);
    });
    expect(await Promise.all(weeks)).toEqual([
      [4, 4, 4, 4],
      [5, 5, 5, 5],
    ]);
  });

  test('is joined although the answer was lost', async () => {
    await dispatch(getPlannedChallenges());
    const path = '/workouts/guide-challenges/registrations/';
    // Id 700 occurs only in this prepared list. Finding it in the store shows that the app looked
    // up her registrations after the lost answer.
    const body = [{ id: 700, guide_challenge: challenge(33) }];
    await backend.answer({ method: 'POST', path }, { drop: true });
    await backend.answer({ method: 'GET', path }, { body });
    expect(await dispatch(registerToGuideChallenge(challenge(33), false))).toMatchObject([
      null,
      {},
    ]);
    expect(getState().guides.userGuideChallenge).toMatchObject({ id: 700 });
  });

  test('is joined without what was not chosen, and left for good', async () => {
    await dispatch(getPlannedChallenges());
    await dispatch(registerToGuideChallenge(challenge(33), false, '', null, undefined));
    const [request] = await asked('/workouts/guide-challenges/registrations/');
    // `toEqual` allows no further keys: date, level and frequency are left out of the request when
    // they were not chosen.
    expect(request?.body).toEqual({ guide_challenge: 33, to_move_user_guide_workouts: false });

    const id = getState().guides.userGuideChallenge?.id ?? 0;
    const path = `/workouts/guide-challenges/registrations/${id}/unregister/`;
    await backend.answer({ path }, { status: 500 });
    // After a failure the challenge stays in the store, so that she can try again; it goes only
    // once the backend has agreed.
    expect(await dispatch(quitUserGuideChallenge(id))).toMatchObject([{ status: 500 }]);
    expect(getState().guides.userGuideChallenge).not.toBeNull();
    expect(await dispatch(quitUserGuideChallenge(id))).toEqual([null]);
    expect(getState().guides.userGuideChallenge).toBeNull();
    expect(await dispatch(getUserGuideChallenge())).toBeNull();

    // As after she has left it on another device.
    for (const answer of [{ drop: true }, { status: 404 }]) {
      await backend.answer({ path }, answer);
      expect(await dispatch(quitUserGuideChallenge(id))).toEqual([null]);
    }
  });
});

test('a record with a gap costs her none of the others', async () => {
  const week = { weekStartDate: '2025-03-03', weekEndDate: '2025-03-09' };
  // Three kinds of entry: none at all, one without a workout, and a whole one. Only the last, id
  // 2, may come through, in the planner as well as in her program.
  const entries = [null, { id: 1 }, { id: 2, workout: { id: 2001 } }];
  const answers = {
    '/workouts/guide-challenges/registrations/': [
      { id: 1, guide_challenge: null },
      { id: 2, guide_challenge: { id: 33, description: null }, difficulties: null },
    ],
    '/workouts/guide-challenges/': [null, { id: 33, name: 'Core Club', trainers: null }],
    '/users/workouts/': entries,
    '/users/guide/': { id: 1, guide: { id: 11, trainer: { id: 1 } }, user_workouts: entries },
  };
  for (const [path, body] of Object.entries(answers)) await backend.answer({ path }, { body });

  // A registration without its challenge is dropped. In the one that is kept, a null text becomes
  // an empty text and a null list an empty list.
  expect(await dispatch(getUserGuideChallenge())).toMatchObject({
    id: 2,
    guide_challenge: { description: '' },
    difficulties: [],
  });
  await dispatch(getPlannedChallenges());
  expect(getState().guides.plannedChallenges).toMatchObject([{ id: 33, trainers: [] }]);
  await dispatch(loadPlannerWeek(week));
  expect(Object.values(getState().weeklyPlanner.weeks)).toMatchObject([[{ id: 2 }]]);
  await dispatch(getUserGuide());
  expect(hers().user_workouts).toMatchObject([{ id: 2 }]);
});

test('what was to begin yesterday begins today', async () => {
  const yesterday = inDays(-1);
  await dispatch(setUserGuide({ guide: 12, start_date: yesterday }));
  const changes = async () => (await asked('/rest-auth/user/')).map(({ body }) => body);
  while (!(await changes()).length) await new Promise<void>((done) => setTimeout(done, 10));
  // One change and no more, with the weekday of today: the start was moved before the weekday was
  // taken from it.
  expect(await changes()).toEqual([{ week_start_day: getISODay(toDate(today)) }]);

  await dispatch(registerToGuideChallenge({ id: 33 } as GuideChallenge, false, yesterday));
  const requests = [
    ...(await asked('/users/guide/')),
    ...(await asked('/workouts/guide-challenges/registrations/')),
  ];
  // Matching a list also checks its length, so exactly one request has gone to each of the two
  // paths.
  expect(requests.map(({ body }) => body)).toMatchObject([
    { guide: 12, start_date: today },
    { guide_challenge: 33, start_date: today },
  ]);
});

test('an answer that is no list is a failure, and nothing is stored', async () => {
  await backend.answer({ path: '/workouts/guides/' }, { body: {} });
  const before = getState().guides;
  expect(await dispatch(getGuides())).toEqual([new Error('No list'), null]);
  // The same object as before means that no part of this state was touched.
  expect(getState().guides).toBe(before);
});

test('the tutorials that she has watched', async () => {
  await dispatch(guideTutorialVideoWatched(12));
  const body = [
    { guide: 4, watched: true },
    { guide: 5, watched: false },
    { guide: null, watched: true },
  ];
  await dispatch(getGuideTutorialVideosWatched());
  // The watched video comes back from the backend as a map from guide id to true.
  expect(getState().guides.guideTutorialVideosWatched).toEqual({ 12: true });
  await backend.answer({ path: '/users/guide-tutorial-videos' }, { body });
  await dispatch(getGuideTutorialVideosWatched());
  // The new list replaces the old one, so 12 is gone. Guide 5 was not watched and the last record
  // names no guide, which leaves 4.
  expect(getState().guides.guideTutorialVideosWatched).toEqual({ 4: true });
});

test("a trainer's workouts come page by page, and a failure is no page", async () => {
  const first = await getTrainerWorkouts(1);
  expect(first).toHaveProperty('data.results.0.trainer.id', 1);
  await backend.answer({ path: '/people/trainers/1/workouts/' }, { status: 500, body: {} });
  // The failed request has a body too, yet the result has no `data`, so a caller cannot take it
  // for an empty last page.
  expect(await getTrainerWorkouts(1)).not.toHaveProperty('data');
});
