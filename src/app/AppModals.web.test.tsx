import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import type { Challenge } from '@/challenges/types';
import { AppModals } from './AppModals';
import { useChallengeModalBootstrap } from './start/useChallengeModalBootstrap';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/services/profile/useProfileData', () => ({
  useProfileData: () => ({ email: 'member@example.com', id: 1 }),
}));
jest.mock('@/challenges/api/challenges', () => ({
  getChallenges: async () => ({ challenges: [{ id: 'spring' }, { id: 'summer' }] }),
}));
let mockClose: () => void;
jest.mock('@/challenges/completed/CompletedChallengePopup', () => ({
  CompletedChallengePopup: (props: { challenge: Challenge; onCloseClick: () => void }) => {
    mockClose = props.onCloseClick;
    return `${props.challenge.id} `;
  },
}));
jest.mock('@/challenges/rewards/RewardsModal', () => ({ RewardsModal: () => 'Collect badge' }));

let page: HTMLElement;
let root: Root;
beforeEach(() => {
  page = document.createElement('div');
  root = createRoot(page);
});
afterEach(() => act(async () => root.unmount()));

test('a finished challenge and a new badge are celebrated one after the other', async () => {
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

  expect(await celebrate(['spring'], [])).toBe('spring ');
  expect(await celebrate(['spring'], ['a'])).toBe('spring ');
  expect(await celebrate([], ['a'])).toBe('Collect badge');
  expect(await celebrate(['spring'], ['a'])).toBe('Collect badge');
  expect(await celebrate(['spring'], [])).toBe('spring ');
  expect(await celebrate([], [])).toBe('');
});

let finish: (ids: string[]) => void;
function Congratulations() {
  const modal = useChallengeModalBootstrap();
  finish = modal.openCompletedChallengeModal;
  return (
    <AppModals
      challenges={{
        challengeIds: modal.completedChallengeIds,
        onCloseClick: modal.closeCompletedChallengeModal,
      }}
      rewards={{ badges: [], onCloseClick: () => {} }}
    />
  );
}

test('challenges that she finishes while she is congratulated wait until she has closed that', async () => {
  await act(async () => root.render(<Congratulations />));
  const after = async (run: () => void) => {
    await act(async () => run());
    return page.textContent;
  };

  expect(await after(() => finish(['spring']))).toBe('spring ');
  expect(await after(() => finish(['spring', 'summer']))).toBe('spring ');
  expect(await after(() => mockClose())).toBe('summer ');
  expect(await after(() => finish(['unknown']))).toBe('summer ');
  expect(await after(() => mockClose())).toBe('');
  expect(await after(() => finish(['spring', 'summer']))).toBe('spring summer ');
  expect(await after(() => mockClose())).toBe('');
});
