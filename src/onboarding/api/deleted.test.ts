import { sendGraphql } from '@/services/api/sendGraphql';
import { getProgramRecommendations } from './programRecommendations';
import { getSurveys } from './survey';

jest.mock('@/services/api/sendGraphql');

test('what editors have deleted costs her none of the rest', async () => {
  const answers = [{ id: 'often' }];
  const question = { id: 'level', answers, skipSurveyQuestionForAnswers: answers };
  const program = { id: '1', data: { name: 'Everywhere Fit' } };
  const Content = {
    onboardingSurveys: [
      null,
      { id: 'no answers', answers: [null] },
      {
        ...question,
        answers: [null, ...answers],
        skipSurveyQuestionForAnswers: [null, ...answers],
      },
    ],
    programRecommendations: [null, { id: '2', data: null }, program],
  };
  jest.mocked(sendGraphql).mockResolvedValue([null, { data: { Content } }] as never);
  expect(await getSurveys()).toEqual([question]);
  expect(await getProgramRecommendations(['often'])).toEqual([program]);
});
