import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { AppModals } from './AppModals';
import { useChallengeModalBootstrap } from './start/useChallengeModalBootstrap';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/challenges/completed/CompleteChallengeModal', () => ({
  CompleteChallengeModal: () => 'I did it!',
}));
jest.mock('@/challenges/rewards/RewardsModal', () => ({ RewardsModal: () => 'Collect badge' }));

test('a finished challenge and a new badge are celebrated one after the other', async () => {
  const page = document.createElement('div');
  const root = createRoot(page);
  const celebrate = async (challengeIds: string[], badges: string[]) => {
    await act(async () =>
      root.render(
        <AppModals
          challenges={{ challengeIds, onCloseClick: () => {} }}
          rewards={{
            badges: badges.map((id) => ({ id, title: id })),
            onCloseClick: () => {},
          }}
        />,
      ),
    );
    return page.textContent;
  };

  expect(await celebrate(['spring'], [])).toBe('I did it!');
  expect(await celebrate(['spring'], ['a'])).toBe('I did it!');
  expect(await celebrate([], ['a'])).toBe('Collect badge');
  expect(await celebrate(['spring'], ['a'])).toBe('Collect badge');
  expect(await celebrate(['spring'], [])).toBe('I did it!');
  expect(await celebrate([], [])).toBe('');
  await act(async () => root.unmount());
});

function Finished() {
  const { completedChallengeIds, openCompletedChallengeModal } = useChallengeModalBootstrap();
  return (
    <button
      type="button"
      onClick={() =>
        openCompletedChallengeModal([completedChallengeIds.length ? 'summer' : 'spring'])
      }
    >
      {completedChallengeIds.join()}
    </button>
  );
}

test('a challenge that is finished while another one waits is celebrated with it', async () => {
  const page = document.createElement('div');
  const root = createRoot(page);
  await act(async () => root.render(<Finished />));
  for (const _ of [1, 2]) await act(async () => page.querySelector('button')?.click());
  expect(page.textContent).toBe('spring,summer');
  await act(async () => root.unmount());
});
