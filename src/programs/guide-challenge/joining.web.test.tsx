import { act } from 'react';
import { dayText } from '@/helpers/dates';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen';
import {
  findGuideChallengeGroups,
  findRunningPlans,
  registerToGuideChallenge,
} from '../api/guideChallenges';
import { storePlannedChallenges } from '../state/guides';
import type { GuideChallenge } from '../types';
import { CustomiseChallengeGuide } from './CustomiseChallengeGuide';
import { GuideChallengeWorkoutsOverviewScreen } from './GuideChallengeWorkoutsOverviewScreen';

jest.mock('../api/guideChallenges');

const challenge = {
  id: 32,
  name: 'Run the Month',
  description: '',
  trainers: [],
  difficulties: ['ADVANCED'],
  frequencies: ['five_times_per_week'],
} as unknown as GuideChallenge;

const find = (id: string, page: ParentNode) =>
  page.querySelector<HTMLElement>(`[data-testid="${id}"]`);
const button = (name: string, page: ParentNode = document) =>
  [...page.querySelectorAll<HTMLElement>('[role=button], button')].find(
    (one) => (one.getAttribute('aria-label') ?? one.textContent) === name,
  );
const press = (target?: HTMLElement | null) => act(async () => target?.click());
/** What the screen learns meanwhile shows after each step. */
const until = async (isSo: () => unknown) => {
  while (!isSo()) await act(() => new Promise((next) => setTimeout(next, 20)));
};
const hasPlans = (hasChallenge: boolean, hasProgram: boolean) => async () => ({
  hasChallenge,
  hasProgram,
});

let leave: () => void;
beforeAll(() => {
  store.dispatch(storePlannedChallenges([challenge]));
});
beforeEach(() => {
  jest.mocked(findGuideChallengeGroups).mockReturnValue(async () => [null, { data: [] }] as const);
  jest.mocked(registerToGuideChallenge).mockReturnValue(async () => [null, {}] as never);
});
afterEach(() => {
  leave();
  jest.restoreAllMocks();
  jest.resetAllMocks();
});

test.each([
  ['has a challenge', hasPlans(true, false)],
  ['has a program', hasPlans(false, true)],
  ['may have either', () => Promise.reject(new Error('Not connected'))],
])('a link to the way from sign-up joins nobody at once who %s', async (_what, plans) => {
  jest.mocked(findRunningPlans).mockReturnValue(plans);
  const screen = await showScreen(CustomiseChallengeGuide, { id: 32, fromSignup: true });
  const { page, navigation } = screen;
  leave = screen.leave;
  const today = new Date().toLocaleDateString('en', { weekday: 'long' });
  await press(button(today, page));
  await press(button('Finalise Program', page));
  expect(registerToGuideChallenge).not.toHaveBeenCalled();
  expect(navigation.navigate).toHaveBeenCalledWith(
    'GuideChallengeWorkoutsOverviewScreen',
    expect.objectContaining({ id: 32, difficulty: 'ADVANCED', frequency: 'five_times_per_week' }),
  );
});

test('a challenge is not joined when she closes the sheet for its first day before her plans are known', async () => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  jest.mocked(findRunningPlans).mockReturnValue(() => answered.then(hasPlans(false, false)));
  const screen = await showScreen(GuideChallengeWorkoutsOverviewScreen, { id: 32 });
  const { page } = screen;
  leave = screen.leave;
  const day = () => find(`startDate-${dayText(Date.now())}`, page);
  await press(button('Join Challenge', page));
  await until(() => day()?.closest('[style*="translateY(0px)"]'));
  await press(day());
  await press(button('Choose', page));
  await press(find('sheetBackdrop', page));
  await until(() => day()?.closest('[aria-hidden=true]'));
  await act(async () => answer());
  expect(registerToGuideChallenge).not.toHaveBeenCalled();
});
