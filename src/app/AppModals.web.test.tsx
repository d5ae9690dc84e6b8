import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { AppModals } from './AppModals';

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
