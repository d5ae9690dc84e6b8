import { act, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import type { Badge } from '@/challenges/rewards/Badge';
import { perfromRewardsCheck } from '@/challenges/rewards/perfromRewardsCheck';
import { tokenStore } from '@/services/api/tokenStore';
import { useRewardsSystemBootstrap } from './useRewardsSystemBootstrap';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/challenges/rewards/perfromRewardsCheck');

let rewards = {} as ReturnType<typeof useRewardsSystemBootstrap>;
function Start() {
  const used = useRewardsSystemBootstrap();
  useEffect(() => {
    rewards = used;
  });
  return null;
}

/** The next check waits for its answer. */
function holdCheck() {
  let answer = (_badges: Badge[]) => {};
  jest.mocked(perfromRewardsCheck).mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  return (badges: Badge[]) => act(async () => answer(badges));
}

const badge: Badge = { id: 'a', title: 'A' };
const check = () => act(async () => void rewards.checkRewards());

test('the badges of a member who leaves are not shown to the next one', async () => {
  const root = createRoot(document.createElement('div'));
  await act(async () => root.render(<Start />));
  const leave = () => act(async () => tokenStore.endSession([]));

  jest.mocked(perfromRewardsCheck).mockResolvedValueOnce([badge]);
  await check();
  expect(rewards.rewardsModalBadges).toEqual([badge]);
  await leave();
  expect(rewards.rewardsModalBadges).toEqual([]);

  const answer = holdCheck();
  await check();
  await leave();
  await answer([badge]);
  expect(rewards.rewardsModalBadges).toEqual([]);
  await act(async () => root.unmount());
});

test('of two checks at once, the later answer neither replaces a badge nor brings it again', async () => {
  const root = createRoot(document.createElement('div'));
  await act(async () => root.render(<Start />));
  const answers = [holdCheck(), holdCheck(), holdCheck()];
  for (const _ of answers) await check();
  await answers[1]?.([badge]);
  await answers[0]?.([{ id: 'b', title: 'B' }]);
  expect(rewards.rewardsModalBadges).toEqual([badge]);
  await act(async () => rewards.closeRewardsModal());
  await answers[2]?.([badge]);
  expect(rewards.rewardsModalBadges).toEqual([]);
  await act(async () => root.unmount());
});
