import { sendGraphql } from '@/services/api/sendGraphql';
import { showScreen } from '@/testing/showScreen';
import { Achievements } from './Achievements';

jest.mock('@/services/api/sendGraphql');

test('a badge that is collected while the page is open is highlighted there', async () => {
  const badgeCategories = [
    { id: 'a', name: 'One more', badges: [{ id: 'first', title: 'First' }] },
  ];
  jest
    .mocked(sendGraphql)
    .mockResolvedValue([null, { data: { Rewards: { badgeCategories } } }] as never);
  const { page, change, leave } = await showScreen(Achievements, undefined);
  const hasTint = () => page.querySelector('[data-testid="achievementsTint"]') !== null;

  expect(hasTint()).toBe(false);
  await change({ highlights: ['first'] });
  expect(hasTint()).toBe(true);
  leave();
});
