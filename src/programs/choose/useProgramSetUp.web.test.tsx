import { act } from 'react';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { findGuidePhases } from '../api/guides';
import { setUserGuide } from '../api/userGuide';
import { userGuideLoaded } from '../state/userGuide';
import type { Guide, GuidePhase } from '../types';
import { useProgramSetUp } from './useProgramSetUp';

jest.mock('../api/guides');
jest.mock('../api/userGuide');

const guide = { id: 7, name: 'Everywhere Fit', trainer: {} } as Guide;
const phases = ['BEGINNER', 'ADVANCED'].map(
  (difficulty) => ({ difficulty, workout_frequency: 'THREE_TIMES_PER_WEEK' }) as GuidePhase,
);

let setUp: ReturnType<typeof useProgramSetUp>;
function Page({ navigation, route }: ScreenProps<'ChooseProgram'>) {
  setUp = useProgramSetUp(navigation, guide, route.params);
  return null;
}

test.each([
  ['leads home', true, [['Dashboard', {}]]],
  ['leaves her where she has gone meanwhile', false, []],
])('a first program that is set %s', async (_what, isThere, moves) => {
  store.dispatch(userGuideLoaded(null));
  jest.mocked(findGuidePhases).mockReturnValue(async () => phases);
  let answer = () => {};
  const request = new Promise<void>((resolve) => {
    answer = resolve;
  });
  jest.mocked(setUserGuide).mockReturnValue(() => request as never);
  const { navigation } = await showScreen<'ChooseProgram'>(Page, { guide });
  await act(() => setUp.begin());
  const customised = {
    difficulty: 'BEGINNER',
    frequency: 'THREE_TIMES_PER_WEEK',
    startDay: new Date(),
  };
  await act(async () => void setUp.onCustomised(customised));
  navigation.isFocused = () => isThere;
  await act(async () => answer());
  expect(navigation.navigate.mock.calls).toEqual(moves);
});
