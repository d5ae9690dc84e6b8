import { createApp } from '../app';
import { firstData } from '../features';
import { completeUnplanned } from '../planner/completion';
import { newBadges } from './badges';

const MEMBER = 1204;
const BURPEE_MILE = 2602;

afterEach(() => jest.useRealTimers());

test.each(['2025-03-03', '2025-03-05', '2025-03-07', '2025-03-09'])(
  'on %s nothing waits for the member, and a few workouts more earn nothing by chance',
  (today) => {
    jest.useFakeTimers({ now: new Date(`${today}T12:00:00`) });
    const data = firstData();
    expect(newBadges(data, MEMBER)).toEqual([]);
    for (const id of [2001, 2002, 2101]) completeUnplanned(data, MEMBER, id);
    expect(newBadges(data, MEMBER)).toEqual([]);
  },
);

test('a finished workout earns badges, which are new until she has seen them', async () => {
  const app = createApp();
  const send = async (path: string, body: object, Authorization = '') => {
    const headers = { 'Content-Type': 'application/json', Authorization };
    const answer = await app.request(path, { method: 'POST', headers, body: JSON.stringify(body) });
    return answer.json();
  };
  const { authenticationResult } = await send('/fitness/api/v1/auth', {
    username: 'member@example.com',
    password: 'training1',
  });
  const token = `Bearer ${authenticationResult.idToken}`;
  const rewards = async (query: string) =>
    (await send('/fitness/graphql', { query }, token)).data.Rewards;

  const done = await send(`/api/workouts/${BURPEE_MILE}/complete_workout/`, {}, token);
  expect(done).toMatchObject({ check_rewards: true });
  const check = '{ Rewards { checkRewards { id dashboardReward } } }';
  expect(await rewards(check)).toEqual({
    checkRewards: [
      { id: 'extra-mile', dashboardReward: true },
      { id: 'burpee-mile', dashboardReward: false },
    ],
  });
  await rewards('mutation { Rewards { presentRewards(badgeIds: ["burpee-mile"]) { success } } }');
  expect((await rewards(check)).checkRewards).toHaveLength(1);
});
