import { sendGraphql } from '@/services/api/sendGraphql';
import { getBadgeCategories, getEarnedBadges } from './badges';
import { perfromRewardsCheck } from './perfromRewardsCheck';

jest.mock('@/services/api/sendGraphql');

test('a badge that has gone leaves no gap', async () => {
  const badge = { id: 'first', title: 'First' };
  const badges = [null, badge];
  const Rewards = {
    earnedBadges: badges,
    checkRewards: badges,
    badgeCategories: [null, { id: 'a', name: 'One more', badges }],
  };
  jest.mocked(sendGraphql).mockResolvedValue([null, { data: { Rewards } }] as never);

  expect(await getEarnedBadges(3)).toEqual([badge]);
  expect(await perfromRewardsCheck()).toEqual([badge]);
  expect(await getBadgeCategories()).toEqual([{ id: 'a', name: 'One more', badges: [badge] }]);
});
