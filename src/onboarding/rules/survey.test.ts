import type { OnboardingSurveyQuestion } from '../api/survey';
import { answerIds, select, withoutPointless } from './survey';

const question = (id: string, skip: string[] | null = null) =>
  ({
    id,
    skipSurveyQuestionForAnswers: skip?.map((answer) => ({ id: answer })),
  }) as OnboardingSurveyQuestion;

test('the server gets an id for each question, also for those without an answer', () => {
  const questions = ['goal', 'level', 'place', 'time'].map((id) => question(id));
  expect(answerIds(questions, select(undefined, 0, 'run'))).toEqual([
    'run',
    'none-2',
    'none-3',
    'none-4',
  ]);
  expect(answerIds(questions, select([], 2, 'home'))).toEqual([
    'none-1',
    'none-2',
    'home',
    'none-4',
  ]);
});

test('a question goes when all answers so far make it pointless', () => {
  const questions = [
    question('asked of everybody'),
    question('pointless for runners', ['run', 'beginner']),
    question('pointless for beginners', ['beginner']),
    question('never pointless', []),
  ];
  const left = (...selections: (string | undefined)[]) =>
    withoutPointless(questions, selections).map(({ id }) => id);

  expect(left('run', undefined, 'beginner')).toEqual([
    'asked of everybody',
    'pointless for beginners',
    'never pointless',
  ]);
  expect(left('swim')).toHaveLength(4);
});
