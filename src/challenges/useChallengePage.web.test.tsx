import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { sendGraphql } from '@/services/api/sendGraphql';
import { ChallengeModalContext } from '@/shell/contexts/ChallengeModalContext';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { store } from '@/store/store';
import { useChallengePage } from './useChallengePage';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/services/api/sendGraphql');

const navigation = { navigate: () => {} } as unknown as Navigation;

function Page() {
  useChallengePage(navigation, { selectedChallenge: 7 }, 'Failed');
  return null;
}

test('a page that looks for its competition passes on what the server tells only once', async () => {
  const completedChallenges = [{ challengeId: 'spring', challengeName: 'Spring' }];
  jest
    .mocked(sendGraphql)
    .mockResolvedValue([
      null,
      { data: { Challenges: { challenges: { challenges: [], completedChallenges } } } },
    ] as never);
  const openCompletedChallengeModal = jest.fn();
  const root = createRoot(document.createElement('div'));
  await act(async () =>
    root.render(
      <Provider store={store}>
        <ChallengeModalContext value={{ isOpen: false, openCompletedChallengeModal }}>
          <Page />
        </ChallengeModalContext>
      </Provider>,
    ),
  );
  expect(openCompletedChallengeModal.mock.calls).toEqual([[['spring']]]);
  await act(async () => root.unmount());
});
