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

describe('the day on which a challenge begins', () => {
  const today = Date.now();
  const tomorrow = today + 24 * 60 * 60_000;
  let page: HTMLElement;
  const day = (date: number) => find(`startDate-${dayText(date)}`, page);
  const choose = async (date: number, now = date) => {
    await until(() => day(date)?.closest('[style*="translateY(0px)"]'));
    await press(day(date));
    jest.spyOn(Date, 'now').mockReturnValue(now);
    await press(button('Choose', page));
  };
  beforeEach(async () => {
    ({ page, leave } = await showScreen(GuideChallengeWorkoutsOverviewScreen, { id: 32 }));
    await press(button('Join Challenge', page));
  });

  test('counts for nothing when she closes its sheet before her plans are known', async () => {
    let answer = () => {};
    const answered = new Promise<void>((resolve) => {
      answer = resolve;
    });
    jest.mocked(findRunningPlans).mockReturnValue(() => answered.then(hasPlans(false, false)));
    await choose(today);
    await press(find('sheetBackdrop', page));
    await until(() => day(today)?.closest('[aria-hidden=true]'));
    await act(async () => answer());
    expect(registerToGuideChallenge).not.toHaveBeenCalled();
  });

  test('cannot be one that has passed while its sheet was open', async () => {
    await choose(today, tomorrow);
    expect(findRunningPlans).not.toHaveBeenCalled();
    expect(day(today)).toBeNull();
  });

  test('is asked for again when it has passed before she answers', async () => {
    jest.mocked(findRunningPlans).mockReturnValueOnce(hasPlans(false, true));
    await choose(today);
    await until(() => button('No'));
    jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
    await press(button('No'));
    expect(registerToGuideChallenge).not.toHaveBeenCalled();
    expect(day(today)).toBeNull();

    jest.mocked(findRunningPlans).mockReturnValueOnce(hasPlans(false, false));
    await choose(tomorrow);
    expect(jest.mocked(registerToGuideChallenge).mock.calls).toEqual([
      [challenge, false, dayText(tomorrow), undefined, undefined],
    ]);
  });
});
