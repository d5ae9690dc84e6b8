import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import type { Challenge } from '@/challenges/types';
import { AppModals } from './AppModals';
import { useIsOccupied } from './navigation/useIsOccupied';
import { useChallengeModalBootstrap } from './start/useChallengeModalBootstrap';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('./navigation/useIsOccupied');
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

const challenge = (id: string) => ({ id }) as Challenge;

test('a finished challenge and a new badge are celebrated one after the other, and not during a workout', async () => {
  const celebrate = async (challenges: string[], badges: string[]) => {
    await act(async () =>
      root.render(
        <AppModals
          challenges={{ challenges: challenges.map(challenge), onCloseClick: () => {} }}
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

  jest.mocked(useIsOccupied).mockReturnValue(true);
  expect(await celebrate([], ['a'])).toBe('');
  jest.mocked(useIsOccupied).mockReturnValue(false);
  expect(await celebrate([], ['a'])).toBe('Collect badge');
});

let finish: (challenges: Challenge[]) => void;
function Congratulations() {
  const modal = useChallengeModalBootstrap();
  finish = modal.openCompletedChallengeModal;
  return (
    <AppModals
      challenges={{
        challenges: modal.completedChallenges,
        onCloseClick: modal.closeCompletedChallengeModal,
      }}
      rewards={{ badges: [], onCloseClick: () => {} }}
    />
  );
}

test('what she finishes while she is congratulated waits until she has closed that; what she has not closed comes again', async () => {
  const start = () => act(async () => root.render(<Congratulations />));
  await start();
  const after = async (run: () => void) => {
    await act(async () => run());
    return page.textContent;
  };

  expect(await after(() => finish([challenge('spring')]))).toBe('spring ');
  expect(await after(() => finish([challenge('summer')]))).toBe('spring ');
  expect(await after(() => mockClose())).toBe('summer ');

  await act(async () => root.unmount());
  root = createRoot(page);
  await start();
  expect(page.textContent).toBe('');
  expect(await after(() => finish([]))).toBe('summer ');
  expect(await after(() => mockClose())).toBe('');
  expect(await after(() => finish([]))).toBe('');
});
