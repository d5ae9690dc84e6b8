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

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('the programs show two seconds after a slow answer, unless she has left', async () => {
  const programs = [{ id: '1' }] as ProgramRecommendation[];
  jest
    .mocked(getProgramRecommendations)
    .mockImplementation(() => new Promise((answer) => setTimeout(answer, 5000, programs)));
  const params = { surveyAnswerIds: ['run'], fromSignup: true };
  const { navigation } = await showScreen(RecommendationsSetup, params);
  const other = await showScreen(RecommendationsSetup, params);
  await wait(6900);
  expect(navigation.replace).not.toHaveBeenCalled();
  other.leave();
  await wait(200);
  expect(navigation.replace.mock.calls).toEqual([
    ['RecommendedPrograms', { programs, fromSignup: true }],
  ]);
  expect(other.navigation.replace).not.toHaveBeenCalled();
});
