import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { api } from '@/services/api/clients';
import { RewardsContext } from '@/shell/contexts/RewardsContext';
import { useRewardsInterceptorBootstrap } from './useRewardsInterceptorBootstrap';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const checkRewards = jest.fn(async () => {});

function Start() {
  useRewardsInterceptorBootstrap();
  return null;
}

async function startApp() {
  const root = createRoot(document.createElement('div'));
  await act(async () =>
    root.render(
      <RewardsContext
        value={{ checkRewards, isChecking: false, isOpen: false, openRewardsModal: () => {} }}
      >
        <Start />
      </RewardsContext>,
    ),
  );
  await act(async () => root.unmount());
}

test('one hint of the server causes one check, however often the app has started', async () => {
  await startApp();
  await startApp();
  const hintsOf = async (body: unknown) => {
    checkRewards.mockClear();
    globalThis.fetch = jest.fn().mockResolvedValue({
      status: 200,
      headers: new Map(),
      text: async () => JSON.stringify(body),
    });
    const [, response] = await api.fetch('/users/workouts/1/', { anonymous: true });
    expect(response?.data).toEqual(body);
    return checkRewards.mock.calls.length;
  };

  expect(await hintsOf({ id: 1, check_rewards: true })).toBe(1);
  expect(await hintsOf({ id: 1, check_rewards: false })).toBe(0);
  expect(await hintsOf([{ check_rewards: true }])).toBe(0);
  expect(await hintsOf(null)).toBe(0);
});
