import type { OnboardingSurveyQuestion } from '../api/survey';

/** The answers chosen so far, by the place of their questions; a hole where a question was not answered. */
export type Selections = (string | undefined)[];

const NOT_DEFINED_ANSWER_ID = 'none';

/** An id for each question, as the server wants them: "none-2" where the second has no answer. */
export const answerIds = (questions: readonly unknown[], selections: Selections) =>
  questions.map((_question, place) => selections[place] ?? `${NOT_DEFINED_ANSWER_ID}-${place + 1}`);

export function select(selections: Selections = [], place: number, id: string): Selections {
  const selected = [...selections];
  selected[place] = id;
  return selected;
}

/** The questions without those that her answers, all of them, make pointless. */
export function withoutPointless(
  questions: readonly OnboardingSurveyQuestion[],
  selections: Selections,
) {
  const chosen = selections.filter((id) => id !== undefined);
  return questions.filter(({ skipSurveyQuestionForAnswers: skip }) => {
    const ids = skip?.map(({ id }) => id);
    return !ids || !chosen.every((id) => ids.includes(id));
  });
}
