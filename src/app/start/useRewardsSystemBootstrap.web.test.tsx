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

test('the badges of a member who leaves are not shown to the next one', async () => {
  const root = createRoot(document.createElement('div'));
  await act(async () => root.render(<Start />));
  const badge: Badge = { id: 'a', title: 'A' };
  const leave = () => act(async () => tokenStore.endSession([]));

  jest.mocked(perfromRewardsCheck).mockResolvedValueOnce([badge]);
  await act(async () => rewards.checkRewards());
  expect(rewards.rewardsModalBadges).toEqual([badge]);
  await leave();
  expect(rewards.rewardsModalBadges).toEqual([]);

  let answer = (_badges: Badge[]) => {};
  jest.mocked(perfromRewardsCheck).mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await act(async () => void rewards.checkRewards());
  await leave();
  await act(async () => answer([badge]));
  expect(rewards.rewardsModalBadges).toEqual([]);
  await act(async () => root.unmount());
});
