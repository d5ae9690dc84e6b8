import { act } from 'react';
import { loadUserGuideChallenge } from '@/programs/api/guideChallenges';
import { findUserGuide } from '@/programs/api/userGuide';
import { storeUserGuideChallenge } from '@/programs/state/guides';
import { userGuideLoaded } from '@/programs/state/userGuide';
import { onAppConnectivityChange } from '@/store/general';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { ProgramChallengeSection } from './ProgramChallengeSection';

jest.mock('@/programs/api/guideChallenges');
jest.mock('@/programs/api/userGuide');

const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
  act(async () => void store.dispatch(action));

test('only the server says that she has no program; until then she can ask again', async () => {
  jest.mocked(loadUserGuideChallenge).mockReturnValue(async (store) => {
    store(storeUserGuideChallenge(null));
    return [null, { data: [] }] as never;
  });
  jest.mocked(findUserGuide).mockReturnValue(async () => [new Error('No answer'), null]);
  const { page } = await showScreen<'Dashboard'>(ProgramChallengeSection, undefined);
  expect(page.textContent).not.toContain('program yet');
  expect(page.querySelector('[aria-label="Try again"]')).not.toBeNull();

  jest.mocked(findUserGuide).mockReturnValue(async (store) => {
    store(userGuideLoaded(null));
    return [null, { data: null }];
  });
  await dispatch(onAppConnectivityChange(false));
  await dispatch(onAppConnectivityChange(true));
  expect(page.textContent).toContain('program yet');
});
