/*
 * Checks how intervals become time bounds, and how the answers to the two event queries are read.
 * The bounds are tested with a given `now`, without a server. The queries run against a local back
 * end, which gives either an answer set up by the test or its own.
 */
import { STATS_INTERVAL } from '@/constants/enums';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import {
  convertIntervalsIntoPeriods,
  fetchEventsByTypesAndPeriods,
  fetchEventsCountsByTypesAndPeriods,
} from './activityCounts';

const { Week, Month, Year, All } = STATS_INTERVAL;

// Months count from 0, so these are 10 March and 31 December 2024. The second checks that a
// month's last day doesn't run over into the next year.
test.each([
  [new Date(2024, 2, 10, 18), new Date(2024, 2, 31, 23, 59, 59, 999)],
  [new Date(2024, 11, 31, 18), new Date(2024, 11, 31, 23, 59, 59, 999)],
])('on %s the year ends with the month, and the week with its last day', (now, monthEnd) => {
  // Bounds are text in milliseconds and are turned into dates for comparison; the open ones stay
  // null. The week comes from the two given days, so it is the same in both cases.
  const bounds = convertIntervalsIntoPeriods(
    [Week, Month, Year, All],
    '2024-03-04',
    '2024-03-10',
    now.getTime(),
  ).map(({ startDateTime, endDateTime }) =>
    [startDateTime, endDateTime].map((bound) => bound && new Date(Number(bound))),
  );
  expect(bounds).toEqual([
    [new Date(2024, 2, 4), new Date(2024, 2, 10, 23, 59, 59, 999)],
    [new Date(2024, now.getMonth(), 1), monthEnd],
    [new Date(2024, 0, 1), monthEnd],
    [null, null],
  ]);
});

describe('with a back end', () => {
  let backend: Awaited<ReturnType<typeof startLocalBackend>>;
  beforeAll(async () => {
    backend = await startLocalBackend();
    await signInMember();
  });
  afterAll(() => backend.close());
  const answer = (body: object) => backend.answer({ path: '/graphql' }, { body, times: 1 });

  test('only what was asked for is counted, and what the answer lacks is nothing', async () => {
    // The answer lacks `reward_earned`, which was asked for and so becomes two zeros.
    // `workoutCompleteCount` is undefined as its type wasn't asked for, and `toEqual` passes over
    // that.
    await answer({ data: { Events: { eventCountsByTypeAndPeriod: { star_earned: [1, 2] } } } });
    expect(
      await fetchEventsCountsByTypesAndPeriods(
        '1204',
        ['star_earned', 'reward_earned'],
        [Month, All],
      ),
    ).toEqual({ starsEarnedCount: [1, 2], rewardEarnedCount: [0, 0] });

    // Missing `Events` means that nothing could be had, which must differ from counts of zero.
    await answer({ data: { Events: null } });
    expect(await fetchEventsCountsByTypesAndPeriods('1204')).toBeNull();
  });

  test('events can be had themselves', async () => {
    const events = await fetchEventsByTypesAndPeriods('1204', undefined, [All]);
    expect(events?.personalBest).toHaveLength(6);
    expect(events?.personalBest[0]).toMatchObject({ metadata: { exerciseId: 103 } });
  });
});
