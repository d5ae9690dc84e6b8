/*
 * Renders the hook inside a small component, with the real store and a mocked `sendGraphql`, and
 * reads the outcome from the page's text and from the modal's mock. The tests cover what she has
 * completed, which is told once, and a challenge that starts while its page stays open.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { sendGraphql } from '@/services/api/sendGraphql';
import { ChallengeModalContext } from '@/shell/contexts/ChallengeModalContext';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { store } from '@/store/store';
import type { Challenge } from './types';
import { useChallengePage } from './useChallengePage';

// React warns about `act` in an environment that doesn't set this flag.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/services/api/sendGraphql');

const openCompletedChallengeModal = jest.fn();

type Named = Parameters<typeof useChallengePage>[1];

const navigation = { navigate: () => {} } as unknown as Navigation;

/**
 * Empty until a challenge has loaded, since `state` is undefined until then.
 */
function Page({ named }: { named: Named }) {
  const { state } = useChallengePage(navigation, named, 'Failed');
  return state && (state.hasStarted ? 'runs' : 'is to come');
}

async function showPage(answer: object, named: Named) {
  jest.mocked(sendGraphql).mockResolvedValue([null, { data: { Challenges: answer } }] as never);
  const page = document.createElement('div');
  const root = createRoot(page);
  await act(async () =>
    root.render(
      <Provider store={store}>
        <ChallengeModalContext value={{ isOpen: false, openCompletedChallengeModal }}>
          <Page named={named} />
        </ChallengeModalContext>
      </Provider>,
    ),
  );
  return { page, leave: () => act(() => root.unmount()) };
}

const turnApp = (visibilityState: string) =>
  act(async () => {
    // An own property hides the getter that `document` inherits. It has to be configurable, or the
    // second call couldn't define it again.
    Object.defineProperty(document, 'visibilityState', {
      configurable: true,
      value: visibilityState,
    });
    document.dispatchEvent(new Event('visibilitychange'));
  });

test('a page that looks for its competition passes on what the server tells only once', async () => {
  const completedChallenges = [{ challengeId: 'spring', challengeName: 'Spring' }];
  const spring = { id: 'spring' };
  const { leave } = await showPage(
    { challenges: { challenges: [spring, { id: 'summer' }], completedChallenges } },
    { selectedChallenge: 7 },
  );
  // From the outside in: the calls, the arguments of the one call, and the list it was given. That
  // list holds the record from `challenges`, not the entry from `completedChallenges`.
  expect(openCompletedChallengeModal.mock.calls).toEqual([[[spring]]]);
  leave();
});

test('a page that stays open while its challenge starts knows it when she is back', async () => {
  // Two hours before the start. The later value, 06:00 on 3 March, is six hours after it.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2025-03-02T22:00:00Z'));
  const challenge: Partial<Challenge> = {
    isEnabled: true,
    registrationStartDate: '2025-02-20T00:00:00Z',
    startDate: '2025-03-03T00:00:00Z',
  };
  const { page, leave } = await showPage({ challenge }, { challengeId: 'spring' });
  expect(page.textContent).toBe('is to come');
  await turnApp('hidden');
  clock.mockReturnValue(Date.parse('2025-03-03T06:00:00Z'));
  await turnApp('visible');
  expect(page.textContent).toBe('runs');
  leave();
});
