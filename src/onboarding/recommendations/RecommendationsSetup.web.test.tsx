import { act } from 'react';
import { showScreen } from '@/testing/showScreen.web';
import {
  getProgramRecommendations,
  type ProgramRecommendation,
} from '../api/programRecommendations';
import { RecommendationsSetup } from './RecommendationsSetup';

jest.mock('../api/programRecommendations');
jest.mock('@/platform/VectorAnimation', () => ({ VectorAnimation: () => null }));
jest.useFakeTimers();

const params = { surveyAnswerIds: ['run'], fromSignup: true };
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('the programs show two seconds after a slow answer, unless she has left', async () => {
  const programs = [{ id: '1' }] as ProgramRecommendation[];
  jest
    .mocked(getProgramRecommendations)
    .mockImplementation(() => new Promise((answer) => setTimeout(answer, 5000, programs)));
  const { navigation } = await showScreen(RecommendationsSetup, params);
  const other = await showScreen(RecommendationsSetup, params);
  await wait(5000);
  await wait(1900);
  expect(navigation.replace).not.toHaveBeenCalled();
  other.leave();
  await wait(200);
  expect(navigation.replace.mock.calls).toEqual([
    ['RecommendedPrograms', { programs, fromSignup: true }],
  ]);
  expect(other.navigation.replace).not.toHaveBeenCalled();
});

test('without an answer nobody says that no program suits her, and she can try again', async () => {
  jest.mocked(getProgramRecommendations).mockResolvedValueOnce(null).mockResolvedValueOnce([]);
  const { page, navigation } = await showScreen(RecommendationsSetup, params);
  await wait(3000);
  expect(navigation.replace).not.toHaveBeenCalled();
  await act(async () => page.querySelector<HTMLElement>('[aria-label="Try again"]')?.click());
  await wait(2100);
  expect(navigation.replace).toHaveBeenCalledTimes(1);
});
